/*
 * Drives the controls of the interface through a simulated player and checks what they report. A
 * test shows a control with play, sends taps, drags, wheel turns or keys, lets time pass with Step
 * or Wait, and then compares the callbacks gathered in events with the expected list. Positions
 * given to the input are pixels of the window, while sizes and scroll offsets are in units of the
 * interface. xUnit makes a new instance for each test, so play and events start fresh, and Dispose
 * closes the player afterwards.
 */
using System.Numerics;
using Engine;
using Player;

namespace Brambleway.Tests;

public sealed class ControlsTests : IDisposable
{
    private readonly ScenePlayer play = new();
    /// <summary>
    /// Filled by the callbacks of the controls in the order in which they run, so one comparison
    /// checks both what was called and how often.
    /// </summary>
    private readonly List<string> events = [];

    [Fact]
    public void A_button_answers_to_taps_unless_it_is_off_or_covered()
    {
        var button = new Touchable("Buy") { Width = 300, Height = 100, Clicked = () => events.Add("bought") };
        play.Show(button);
        play.Tap("Buy");
        Assert.Equal(["bought"], events);

        // Tapping a button that is off is allowed and does nothing, whereas tapping one that is
        // covered throws. That is why only the second case expects an exception.
        button.IsInteractable = false;
        play.Tap("Buy");
        button.IsInteractable = true;
        play.Show(new Layers("Dimmer") { Components = [new HitArea()] });
        Assert.Throws<CoveredException>(() => play.Tap("Buy"));
        Assert.Equal(["bought"], events);
    }

    /// <summary>Signs in the park carry buttons too; they belong to the world, not to the interface.</summary>
    [Fact]
    public void A_button_in_the_world_answers_to_taps()
    {
        var camera = new Camera(Layer.World);
        var button = new Touchable("Buy") { Width = 300, Height = 100, Clicked = () => events.Add("bought") };
        // The scale turns the button of 300 x 100 units into one of 3 x 1 units of the world, so
        // that it fits the view of the camera.
        var sign = new Element("Sign") { Scale = new(.01f), Components = [new Canvas()], Children = [button] };
        play.Stage.Show(
            new Container(play.Application),
            new SceneObject("Park") { Children = [new SceneObject("Eye") { Components = [camera] }, sign] });
        play.Tap("Buy");
        Assert.Equal(["bought"], events);
        // The button lies at this pixel and has just answered, yet the place must not count as
        // interface.
        Assert.False(play.Stage.Input.IsOverInterface(new(270, 480)));
    }

    [Fact]
    public void A_button_stays_down_only_while_the_finger_is_on_it()
    {
        var button = new Touchable("Buy") { Width = 300, Height = 100, Clicked = () => events.Add("bought") };
        play.Show(button);
        play.Stage.Input.Press(new(270, 480));
        Assert.True(button.IsPressed);
        // The button is 100 units high around the middle, so this is far below it. The wait lets
        // frames pass in which the button notices that the finger has left.
        play.Stage.Input.Move(new(270, 900));
        play.Wait(.1);
        Assert.False(button.IsPressed);
        play.Stage.Input.Release();
        Assert.Empty(events);
    }

    [Fact]
    public void A_finger_is_lifted_though_the_scene_under_it_is_gone()
    {
        play.Show(new Touchable("Next") { Inset = 0, Clicked = () => events.Add("clicked") });
        play.Stage.Input.Press(new(270, 480));
        // The scene goes while the finger is still down on its button. Moving, stepping and
        // releasing must then cope with a target that no longer exists, and Down must not keep the
        // finger.
        play.Stage.Close(play.Stage.Scenes[^1]);
        play.Stage.Input.Move(new(270, 500));
        play.Step();
        play.Stage.Input.Release();
        Assert.Empty(play.Stage.Input.Down);
        Assert.Empty(events);
    }

    [Fact]
    public void A_list_follows_the_finger_runs_on_and_comes_back_from_its_ends()
    {
        var list = Rows(50);
        play.Show(list);
        play.Wait(.1);

        // The finger moves 200 pixels up, and the offset must grow by more than 300, as it is
        // counted in units and not in pixels.
        play.Drag(new(270, 600), new(270, 400));
        var dragged = list.Scroller!.Offset;
        Assert.True(dragged > 300, $"{dragged}");
        Assert.Empty(events);
        // Long enough for the momentum to die away, so that IsMoving is false again below.
        play.Wait(2);
        Assert.True(list.Scroller.Offset > dragged + 50, "It runs on.");
        Assert.False(list.Scroller.IsMoving);

        list.Scroller.GoTo(0, atOnce: true);
        // The list is at its start, so pulling it down by 400 pixels can only give a negative
        // offset, from which it has to return to exactly 0.
        play.Drag(new(270, 300), new(270, 700));
        Assert.True(list.Scroller.Offset < 0, "It yields beyond its end.");
        play.Wait(2);
        Assert.Equal(0, list.Scroller.Offset);

        // Five notches give 900 units, as much as five rows of 160 with their gaps of 20.
        play.Stage.Input.Wheel(new(270, 480), -5);
        play.Wait(1);
        Assert.Equal(900, list.Scroller.Offset);
        play.TapAt(new(270, 480));
        // The tap is the only event, so the second drag clicked no row either.
        Assert.Single(events);
    }

    /// <summary>At the end of the list the finger leaves the button, and finds it again on its way back.</summary>
    [Fact]
    public void A_button_on_which_a_list_was_dragged_stays_up()
    {
        var list = Rows(50);
        play.Show(list);
        play.Step();
        var button = (Touchable)list.Children[2];
        var start = play.PixelOf(button.Get<HitArea>());
        play.Stage.Input.Press(start);
        // The distances count from the start and not from each other: the finger goes down to 100
        // and 200 pixels, then back up to 40. A step after each move lets the list and the button
        // react to it.
        foreach (var way in new[] { 100, 200, 40 })
        {
            play.Stage.Input.Move(start + new Vector2(0, way));
            play.Step();
        }
        play.Stage.Input.Release();
        Assert.False(button.IsPressed);
        Assert.Empty(events);
    }

    [Fact]
    public void A_list_shows_an_element_in_its_middle_in_the_frame_in_which_it_opens()
    {
        var list = Rows(50);
        play.Show(list);
        // No step lies between showing and centring, so the scroller must know the places of its
        // rows before the first frame has passed.
        list.Scroller!.Centre((Element)list.Children[30], atOnce: true);
        play.Tap("Row30");
        Assert.Equal(["Row30"], events);
        list.Scroller.Centre((Element)list.Children[0], atOnce: true);
        // The first row cannot reach the middle without a negative offset, so the list stops at
        // its start.
        Assert.Equal(0, list.Scroller.Offset);
    }

    [Fact]
    public void A_paged_row_snaps_to_a_page_and_lets_an_outer_list_scroll()
    {
        var strip = new Row("Strip") { IsPaged = true, Tall = false, Children = [Page("One"), Page("Two"), Page("Three")] };
        var list = new Column("List") { Scrolls = true, Children = [strip, new Element("Rest") { Height = 4000 }] };
        play.Show(list);
        play.Wait(.1);

        // The finger moves 200 pixels sideways and only 10 down, so the strip takes the drag and
        // not the list around it.
        play.Drag(new(400, 100), new(200, 110), seconds: .1);
        play.Wait(1);
        // Pages count from 0, so this is the second one, and the offset has settled exactly on its
        // beginning.
        Assert.Equal((1, 1124), (strip.Scroller!.Page, strip.Scroller.Offset));

        // This drag starts on the strip too but runs straight up, so it must move the list and
        // leave the strip on its page.
        play.Drag(new(270, 150), new(270, 50));
        Assert.True(list.Scroller!.Offset > 100);
        Assert.Equal(1124, strip.Scroller.Offset);

        static Element Page(string name) => new(name) { Height = 500, Wide = true };
    }

    [Fact]
    public void Switches_report_what_the_player_does()
    {
        var toggle = new Togglable("Sound") { Width = 150, Height = 100, Changed = isOn => events.Add($"{isOn}") };
        play.Show(toggle);
        play.Tap("Sound");
        play.Tap("Sound");
        // Setting the value in code does not call Changed, so the events hold only the two taps.
        toggle.IsOn = true;
        Assert.Equal(["True", "False"], events);
    }

    [Fact]
    public void A_field_takes_composed_text_and_ends_before_it_is_deselected()
    {
        var field = new TextField("Name", "Rex")
        {
            Width = 600,
            Height = 100,
            MostCharacters = 8,
            Ended = text => events.Add(text),
            Deselected = () => events.Add("deselected"),
        };
        play.Show(field);
        var keyboard = play.Stage.Keyboard;
        // No field is selected yet, so this text goes nowhere.
        keyboard.Type("lost");
        play.Tap("Name");
        Assert.NotNull(keyboard.Field);
        // The field opens with its text marked. End removes the mark, as the next letters would
        // otherwise replace the name.
        keyboard.Press(EditKey.End);
        keyboard.Compose("ㅎ");
        Assert.Equal("Rex", field.Text);
        keyboard.Compose("");
        // The line break is dropped, which leaves "Rex한". Left and Backspace then remove the x
        // before the last letter.
        keyboard.Type("한\n");
        keyboard.Press(EditKey.Left);
        keyboard.Press(EditKey.Backspace);
        // "Re한" has 3 of at most 8 characters, so only the first five, "<b> t", find room at the
        // caret. The tap outside then ends the field before it deselects it.
        keyboard.Type("<b> too long");
        play.TapAt(new(20, 20));
        Assert.Equal(["Re<b> t한", "deselected"], events);
        Assert.Null(keyboard.Field);
    }

    /// <summary>On macOS, the keys that edit a composition arrive here as well.</summary>
    [Fact]
    public void Keys_leave_the_finished_letters_alone_while_others_are_composed()
    {
        var field = new TextField("Name", "Rex") { Width = 600, Height = 100, Ended = events.Add };
        play.Show(field);
        play.Tap("Name");
        var keyboard = play.Stage.Keyboard;
        keyboard.Press(EditKey.End);
        keyboard.Compose("ㅎ");
        // While a letter is being composed, these keys belong to the composition. They must
        // neither move the caret from 3 nor delete the x.
        keyboard.Press(EditKey.Left);
        keyboard.Press(EditKey.Backspace);
        keyboard.Compose("");
        Assert.Equal((3, "Rex"), (field.Caret, field.Text));
        keyboard.Press(EditKey.Backspace);
        keyboard.Compose("한");
        // Enter takes over the letter that is still being composed before the field ends, hence
        // "Re한".
        keyboard.Press(EditKey.Enter);
        Assert.Equal(["Re한"], events);
    }

    [Fact]
    public void A_field_opens_with_its_text_marked_and_what_is_typed_replaces_that()
    {
        // The text already has the greatest length. Typing works only because the marked letters
        // are removed before the limit is applied.
        var field = new TextField("Name", "Scoops") { Width = 600, Height = 100, MostCharacters = 6, Ended = text => events.Add(text) };
        play.Show(field);
        var keyboard = play.Stage.Keyboard;
        play.Tap("Name");
        keyboard.Type("Rex");
        Assert.Equal("Rex", field.Text);
        keyboard.Press(EditKey.All);
        // Left removes the mark and puts the caret at the start, so the next character is added
        // there and replaces nothing.
        keyboard.Press(EditKey.Left);
        keyboard.Type("!");
        Assert.Equal("!Rex", field.Text);
        keyboard.Press(EditKey.All);
        keyboard.Type("Su");
        // The first input has used up the mark, so this letter is appended to "Su".
        keyboard.Type("n");
        Assert.Equal("Sun", field.Text);
        keyboard.Press(EditKey.All);
        keyboard.Press(EditKey.Delete);
        keyboard.Press(EditKey.Enter);
        Assert.Equal([""], events);
    }

    [Fact]
    public void A_double_click_marks_the_text_of_a_field_and_a_later_click_puts_the_caret_there()
    {
        var field = new TextField("Name", "Scoops") { Width = 600, Height = 100 };
        play.Show(field);
        play.Tap("Name");
        // It follows the first tap closely enough to count as a double click.
        play.Tap("Name");
        Assert.True(field.IsMarked);
        // Without this pause, the next tap could still count as part of the double click.
        play.Wait(seconds: 1);
        var text = (Label)field.Find("Text");
        // The middle of the third letter, moved one unit to the right. The nearest gap between
        // letters is then the one after it, so the caret must land at 3.
        var place = new Vector2((text.EndOf(2) + text.EndOf(3)) / 2 + 1, 0);
        play.TapAt(Canvas.Over(field)!.Camera!.WorldToWindow(Vector2.Transform(place, text.ToWorld)));
        Assert.Equal((false, 3), (field.IsMarked, field.Caret));
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Fifty rows are 50 x 160 + 49 x 20 = 8980 units high, far more than the window, so there is
    /// room to scroll.
    /// </summary>
    private Column Rows(int count) => new("List")
    {
        Scrolls = true,
        Gap = 20,
        Children = [.. Enumerable.Range(0, count).Select(i => Row($"Row{i}"))],
    };

    /// <summary>
    /// The name is also the text that a click reports, so the events tell which row was hit.
    /// </summary>
    private Touchable Row(string name) => new(name) { Height = 160, Clicked = () => events.Add(name) };
}
