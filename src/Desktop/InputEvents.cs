using System.Numerics;
using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Forwards the window's mouse, touch and key events to the stage.</summary>
public sealed unsafe class InputEvents(Stage stage)
{
    /// <summary>
    /// With some window managers of X11, SDL reports a very short click, such as a tap on a touch pad, a second time within this time. Nobody
    /// clicks twice so quickly.
    /// </summary>
    private const ulong RepeatNanoseconds = 20_000_000;

    private ulong? lastPress;
    private bool isRepeat;

    /// <summary>SDL ignores the next press, because it has missed the release of the last one.</summary>
    private bool isPressIgnored;

    /// <summary>Pixels per point; the system reports mouse positions in points.</summary>
    public float Density { get; set; } = 1;

    public bool IsMinimized { get; private set; }

    /// <summary>
    /// Whether the left button is up, but counts as held for SDL: the player has released it while the window was minimised. Tests
    /// replace it.
    /// </summary>
    public Func<bool> HasMissedRelease { get; init; } = static () => IsHeld(SDL_GetMouseState(null, null)) && !IsHeld(SDL_GetGlobalMouseState(null, null));

    /// <summary>F11 or Alt+Enter was pressed.</summary>
    public event Action? FullScreenToggled;

    public void Handle(in SDL_Event happened)
    {
        HandleWindow(happened.Type);
        HandleMouse(happened);
        HandleFingers(happened);
        HandleKeys(happened);
    }

    /// <summary>Losing the focus lifts all fingers: the release would never arrive.</summary>
    private void HandleWindow(SDL_EventType type)
    {
        switch (type)
        {
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
            case SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
                IsMinimized = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
            case SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
                IsMinimized = false;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                stage.Input.CancelAll();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                isPressIgnored = HasMissedRelease();
                break;
        }
    }

    private void HandleMouse(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                isRepeat = happened.button.timestamp - lastPress < RepeatNanoseconds;
                lastPress = happened.button.timestamp;
                if (!isRepeat)
                    stage.Input.Press(Pixel(happened.button.x, happened.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT && !isRepeat:
                if (isPressIgnored)
                    stage.Input.Press(Pixel(happened.button.x, happened.button.y));
                isPressIgnored = false;
                stage.Input.Release();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                var pixel = Pixel(happened.motion.x, happened.motion.y);
                stage.Input.Move(pixel);
                if ((happened.motion.state & (SDL_MouseButtonFlags.SDL_BUTTON_RMASK | SDL_MouseButtonFlags.SDL_BUTTON_MMASK)) != 0)
                    stage.Input.Pan(pixel - new Vector2(happened.motion.xrel, happened.motion.yrel) * Density, pixel);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                TurnWheel(happened.wheel);
                break;
        }
    }

    /// <summary>A swipe over a touch pad is never quite level or upright: only its main direction counts.</summary>
    private void TurnWheel(SDL_MouseWheelEvent wheel)
    {
        var pixel = Pixel(wheel.mouse_x, wheel.mouse_y);
        if (MathF.Abs(wheel.x) > MathF.Abs(wheel.y))
            stage.Input.WheelSideways(pixel, wheel.x);
        else
            stage.Input.Wheel(pixel, wheel.y);
    }

    private void HandleFingers(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                stage.Input.Press(PixelOf(happened.tfinger), IdOf(happened.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                stage.Input.Move(PixelOf(happened.tfinger), IdOf(happened.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                stage.Input.Release(IdOf(happened.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                stage.Input.Cancel(IdOf(happened.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_PINCH_UPDATE when happened.pinch.scale > 0:
                float x, y;
                SDL_GetMouseState(&x, &y);
                stage.Input.Spread(Pixel(x, y), happened.pinch.scale);
                break;
        }
    }

    private void HandleKeys(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                stage.Keyboard.Type(happened.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                stage.Keyboard.Compose(happened.edit.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when TogglesFullScreen(happened.key):
                if (!happened.key.repeat)
                    FullScreenToggled?.Invoke();
                break;

            // Held down, it would close one window or speech after the other.
            case SDL_EventType.SDL_EVENT_KEY_DOWN when happened.key.repeat && (IsBack(happened.key.key) || GoesOn(happened.key.key)):
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Press(happened.key.key, happened.key.mod);
                break;
        }
    }

    private static bool IsHeld(SDL_MouseButtonFlags buttons) => (buttons & SDL_MouseButtonFlags.SDL_BUTTON_LMASK) != 0;

    private static bool IsBack(SDL_Keycode key) => key is SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK;

    private static bool GoesOn(SDL_Keycode key) => EditKeyOf(key) is EditKey.Enter or EditKey.Space;

    private void Press(SDL_Keycode key, SDL_Keymod held)
    {
        var isCommand = IsCommand(held);
        if (IsBack(key))
            PressBack();
        else if (key == SDL_Keycode.SDLK_V && isCommand && SDL_HasClipboardText())
            stage.Keyboard.Type(SDL_GetClipboardText() ?? "");
        else if (key == SDL_Keycode.SDLK_A && isCommand)
            stage.Keyboard.Press(EditKey.All);
        else if (key == SDL_Keycode.SDLK_Z && isCommand && (held & SDL_Keymod.SDL_KMOD_SHIFT) == 0)
            stage.Keyboard.Press(EditKey.Undo);
        else if (EditKeyOf(key) is { } edit)
            stage.Keyboard.Press(edit);
    }

    /// <summary>On Windows, AltGr counts as Ctrl and Alt, and types letters such as "ą".</summary>
    private static bool IsCommand(SDL_Keymod held) =>
        (held & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0
        && (held & (SDL_Keymod.SDL_KMOD_ALT | SDL_Keymod.SDL_KMOD_MODE)) == 0;

    /// <summary>Cancels typing before it closes anything.</summary>
    private void PressBack()
    {
        if (stage.Keyboard.Field != null)
            stage.Keyboard.Press(EditKey.Escape);
        else
            stage.Input.PressBack();
    }

    private static bool TogglesFullScreen(SDL_KeyboardEvent pressed) =>
        pressed.key == SDL_Keycode.SDLK_F11
        || (pressed.key is SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER && (pressed.mod & SDL_Keymod.SDL_KMOD_ALT) != 0);

    private static EditKey? EditKeyOf(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => EditKey.Enter,
        SDL_Keycode.SDLK_SPACE => EditKey.Space,
        SDL_Keycode.SDLK_BACKSPACE => EditKey.Backspace,
        SDL_Keycode.SDLK_DELETE => EditKey.Delete,
        SDL_Keycode.SDLK_LEFT => EditKey.Left,
        SDL_Keycode.SDLK_RIGHT => EditKey.Right,
        SDL_Keycode.SDLK_HOME => EditKey.Home,
        SDL_Keycode.SDLK_END => EditKey.End,
        _ => null,
    };

    private Vector2 Pixel(float x, float y) => new Vector2(x, y) * Density;

    private Vector2 PixelOf(SDL_TouchFingerEvent finger) =>
        new(finger.x * stage.View.WindowWidth, finger.y * stage.View.WindowHeight);

    /// <summary>Touch ids are negative: the mouse is finger 0.</summary>
    private static int IdOf(SDL_TouchFingerEvent finger) => -1 - (int)((ulong)finger.fingerID & int.MaxValue);
}
