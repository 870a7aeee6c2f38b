using System.Numerics;
using System.Runtime.InteropServices;
using Desktop;
using Engine;
using Player;
using R3;
using SDL;
using Vesk.UI;
using static SDL.SDL_EventType;

namespace Brambleway.Tests;

/// <summary>Mouse, touch and keyboard events from the system, in a window of 540 x 960 pixels.</summary>
public sealed unsafe class InputEventsTests : IDisposable
{
    private readonly ScenePlayer play = new();
    private readonly InputEvents events;
    private readonly List<string> told = [];
    private bool hasMissedRelease;
    private ulong time;

    /// <summary>In nanoseconds, between the events of the mouse button.</summary>
    private ulong sinceLast = 50_000_000;

    public InputEventsTests()
    {
        events = new InputEvents(play.Stage) { HasMissedRelease = () => hasMissedRelease };
        var input = play.Stage.Input;
        input.Pressed.Subscribe(finger => told.Add($"down {finger.Position.X:0} {finger.Position.Y:0}"));
        input.Released.Subscribe(_ => told.Add("up"));
        input.Tapped.Subscribe(finger => told.Add($"tap {finger.TapCount}"));
        input.Pinched.Subscribe(pinch => told.Add($"pinch {pinch.Middle.X:0} {pinch.Ratio:0.0#}"));
        events.FullScreenToggled += () => told.Add("full screen");
        input.BackPressed.Subscribe(_ => told.Add("back"));
    }

    private string Told => string.Join(", ", told);

    [Fact]
    public void The_mouse_is_a_finger_and_its_wheel_a_pinch()
    {
        events.Density = 2;
        Mouse(SDL_EVENT_MOUSE_BUTTON_DOWN, 100, 200);
        Mouse(SDL_EVENT_MOUSE_BUTTON_UP, 100, 200);
        Mouse(SDL_EVENT_MOUSE_BUTTON_DOWN, 100, 200);
        Mouse(SDL_EVENT_MOUSE_BUTTON_UP, 100, 200);
        Handle(new() { wheel = new() { type = SDL_EVENT_MOUSE_WHEEL, y = 1, mouse_x = 50, mouse_y = 50 } });
        Assert.Equal("down 200 400, up, tap 1, down 200 400, up, tap 2, pinch 100 1.1", Told);
    }

    /// <summary>By a touch pad or a wheel that tilts. A swipe is never quite level.</summary>
    [Fact]
    public void A_sideways_swipe_turns_pages_in_its_direction_and_does_nothing_else()
    {
        var pages = new UIXScrollView();
        var list = new Column("List") { Scrolls = true, Children = [new Element("Long") { Height = 9000 }] };
        Swipe(1);
        play.Show(list);
        play.Step();
        Swipe(1);
        play.Show(UIXScrollView.Build("Pages", pages, gap: 40, Page("A"), Page("B"), Page("C")));
        play.Step();
        var seen = new List<string?>();
        foreach (var way in (int[])[1, 1, -1])
        {
            Swipe(way);
            play.Wait(seconds: .4);
            seen.Add(pages.Focus?.Name);
        }
        Assert.Equal((0, ""), (list.Scroller!.Offset, Told));
        Assert.Equal(["B", "C", "B"], seen);

        void Swipe(float way) =>
            Handle(new() { wheel = new() { type = SDL_EVENT_MOUSE_WHEEL, x = way, y = .2f, mouse_x = 270, mouse_y = 480 } });

        static Element Page(string name) => new(name) { Width = 800, Height = 600 };
    }

    /// <summary>Otherwise the machine would keep pouring, or an Alt+Tab would buy something.</summary>
    [Fact]
    public void Losing_the_focus_lifts_the_finger_and_clicks_nothing()
    {
        play.Show(new Touchable("Buy") { Inset = 0, Clicked = () => told.Add("bought") });
        Mouse(SDL_EVENT_MOUSE_BUTTON_DOWN, 100, 200);
        Mouse(SDL_EVENT_WINDOW_FOCUS_LOST, 100, 200);
        Mouse(SDL_EVENT_MOUSE_BUTTON_UP, 100, 200);
        Assert.Equal("down 100 200, up", Told);
    }

    /// <summary>With some window managers, SDL reports it twice.</summary>
    [Fact]
    public void A_very_short_click_counts_once_and_the_next_one_too()
    {
        foreach (var next in (ulong[])[100_000_000, 200_000, 100_000_000])
        {
            sinceLast = next;
            Mouse(SDL_EVENT_MOUSE_BUTTON_DOWN, 100, 200);
            sinceLast = 100_000;
            Mouse(SDL_EVENT_MOUSE_BUTTON_UP, 100, 200);
        }
        Assert.Equal("down 100 200, up, tap 1, down 100 200, up, tap 2", Told);
    }

    /// <summary>SDL sends no event for the press of the first click then.</summary>
    [Fact]
    public void The_first_click_counts_after_the_button_was_released_over_a_minimised_window()
    {
        play.Show(new Touchable("Buy") { Inset = 0, Clicked = () => told.Add("bought") });
        hasMissedRelease = true;
        Mouse(SDL_EVENT_MOUSE_BUTTON_DOWN, 100, 200);
        Mouse(SDL_EVENT_WINDOW_FOCUS_LOST, 100, 200);
        Mouse(SDL_EVENT_WINDOW_FOCUS_GAINED, 100, 200);
        Mouse(SDL_EVENT_MOUSE_BUTTON_UP, 120, 220);
        Mouse(SDL_EVENT_MOUSE_BUTTON_UP, 120, 220);
        Assert.Equal("down 100 200, up, down 120 220, bought, up", Told);
    }

    [Fact]
    public void What_the_mouse_rests_on_can_outlive_the_scene_that_showed_it()
    {
        Vector2[] corners = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)];
        var area = new HitArea(corners);
        play.Stage.Show(new Container(play.Application), new SceneObject("Bench") { Components = [area] });
        var view = play.Stage.Show(new Container(play.Application), new SceneObject("View") { Components = [new Camera(Layer.World)] });
        Mouse(SDL_EVENT_MOUSE_MOTION, 270, 480);
        play.Wait(1);
        Assert.Same(area, play.Stage.Input.Hovered);

        play.Stage.Close(view);
        play.Wait(1);
        Assert.Null(play.Stage.Input.Hovered);
    }

    [Fact]
    public void A_drag_goes_on_beyond_the_edge_of_the_window()
    {
        Mouse(SDL_EVENT_MOUSE_BUTTON_DOWN, 100, 200);
        Mouse(SDL_EVENT_WINDOW_MOUSE_LEAVE, 0, 200);
        Mouse(SDL_EVENT_MOUSE_MOTION, -30, 200);
        Assert.Equal("down 100 200", Told);
        Mouse(SDL_EVENT_MOUSE_BUTTON_UP, -30, 200);
        Assert.Equal("down 100 200, up", Told);
    }

    [Fact]
    public void Two_fingers_pinch_and_neither_of_them_taps()
    {
        Touch(SDL_EVENT_FINGER_DOWN, 7, .4f);
        Touch(SDL_EVENT_FINGER_DOWN, 9, .6f);
        Touch(SDL_EVENT_FINGER_MOTION, 7, .3f);
        Touch(SDL_EVENT_FINGER_MOTION, 9, .7f);
        Handle(new() { window = new() { type = SDL_EVENT_WINDOW_MOUSE_LEAVE } });
        Touch(SDL_EVENT_FINGER_UP, 7, .3f);
        Touch(SDL_EVENT_FINGER_CANCELED, 9, .7f);
        Assert.Equal("down 216 480, down 324 480, pinch 243 1.5, pinch 270 1.33, up, up", Told);
    }

    [Fact]
    public void A_quick_flick_is_no_tap()
    {
        Handle(new() { button = new() { type = SDL_EVENT_MOUSE_BUTTON_DOWN, button = 1, x = 100, y = 100 } }, frames: 0);
        Handle(new() { motion = new() { type = SDL_EVENT_MOUSE_MOTION, x = 300, y = 100 } }, frames: 0);
        Handle(new() { button = new() { type = SDL_EVENT_MOUSE_BUTTON_UP, button = 1, x = 300, y = 100 } });
        Assert.Equal("down 100 100, up", Told);
    }

    [Fact]
    public void A_name_is_composed_and_its_last_syllable_is_kept()
    {
        var name = new TextField("Name") { Width = 600, Height = 100, Ended = told.Add };
        play.Show(name);
        play.Tap("Name");
        told.Clear();
        foreach (var syllable in (string[])["ㅎ", "하", "한"])
            Write(SDL_EVENT_TEXT_EDITING, syllable);
        Write(SDL_EVENT_TEXT_EDITING, "");
        Write(SDL_EVENT_TEXT_INPUT, "한");
        Write(SDL_EVENT_TEXT_EDITING, "글");
        Assert.Equal("한", name.Text);
        Key(SDL_Keycode.SDLK_RETURN);
        Key(SDL_Keycode.SDLK_ESCAPE);
        Assert.Equal("한글, back", Told);
    }

    [Fact]
    public void The_back_key_cancels_typing_before_it_closes_anything()
    {
        var name = new TextField("Name", "Rex") { Width = 600, Height = 100, Ended = told.Add };
        play.Show(name);
        play.Tap("Name");
        told.Clear();
        Write(SDL_EVENT_TEXT_INPUT, "Max");
        Key(SDL_Keycode.SDLK_ESCAPE);
        Assert.Equal((false, "Rex", ""), (name.IsSelected, name.Text, Told));
        Key(SDL_Keycode.SDLK_ESCAPE);
        Assert.Equal("back", Told);
    }

    [Fact]
    public void Escape_goes_back_once_however_long_it_is_held()
    {
        Key(SDL_Keycode.SDLK_ESCAPE);
        Key(SDL_Keycode.SDLK_ESCAPE, repeats: true);
        Assert.Equal("back", Told);
    }

    [Fact]
    public void F11_and_Alt_Enter_toggle_full_screen_and_leave_the_text_alone()
    {
        var name = new TextField("Name") { Width = 600, Height = 100, Ended = told.Add };
        play.Show(name);
        play.Tap("Name");
        told.Clear();
        Key(SDL_Keycode.SDLK_F11);
        Key(SDL_Keycode.SDLK_RETURN, SDL_Keymod.SDL_KMOD_LALT);
        Assert.Equal((true, "full screen, full screen"), (name.IsSelected, Told));
    }

    /// <summary>Windows reports AltGr as Ctrl and Alt.</summary>
    [Theory]
    [InlineData(SDL_Keymod.SDL_KMOD_LCTRL, true)]
    [InlineData(SDL_Keymod.SDL_KMOD_LGUI, true)]
    [InlineData(SDL_Keymod.SDL_KMOD_LCTRL | SDL_Keymod.SDL_KMOD_RALT, false)]
    [InlineData(SDL_Keymod.SDL_KMOD_LCTRL | SDL_Keymod.SDL_KMOD_MODE, false)]
    public void Only_Ctrl_without_AltGr_marks_the_whole_text(SDL_Keymod held, bool isMarked)
    {
        var name = new TextField("Name", "Rex") { Width = 600, Height = 100 };
        play.Show(name);
        play.Tap("Name");
        Key(SDL_Keycode.SDLK_END);
        Key(SDL_Keycode.SDLK_A, held);
        Assert.Equal(isMarked, name.IsMarked);
    }

    [Fact]
    public void A_hidden_window_pauses_until_it_is_shown_again()
    {
        foreach (var (happened, expected) in (ReadOnlySpan<(SDL_EventType, bool)>)
            [(SDL_EVENT_WINDOW_FOCUS_LOST, false), (SDL_EVENT_WINDOW_MINIMIZED, true), (SDL_EVENT_WINDOW_RESTORED, false)])
        {
            Handle(new() { window = new() { type = happened } });
            Assert.Equal(expected, events.IsMinimized);
        }
    }

    public void Dispose() => play.Dispose();

    private void Mouse(SDL_EventType type, float x, float y) => Handle(type == SDL_EVENT_MOUSE_MOTION
        ? new() { motion = new() { type = type, x = x, y = y } }
        : new() { button = new() { type = type, timestamp = time += sinceLast, button = 1, x = x, y = y } });

    private void Touch(SDL_EventType type, ulong finger, float x) =>
        Handle(new() { tfinger = new() { type = type, fingerID = (SDL_FingerID)finger, x = x, y = .5f } });

    private void Key(SDL_Keycode key, SDL_Keymod held = default, bool repeats = false) =>
        Handle(new() { key = new() { type = SDL_EVENT_KEY_DOWN, key = key, mod = held, repeat = repeats } });

    private void Write(SDL_EventType type, string text)
    {
        var bytes = (byte*)Marshal.StringToCoTaskMemUTF8(text);
        Handle(type == SDL_EVENT_TEXT_INPUT
            ? new() { text = new() { type = type, text = bytes } }
            : new() { edit = new() { type = type, text = bytes } });
        Marshal.FreeCoTaskMem((nint)bytes);
    }

    private void Handle(in SDL_Event happened, int frames = 1)
    {
        events.Handle(happened);
        play.Step(frames);
    }
}
