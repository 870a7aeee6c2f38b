using System.Numerics;
using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Hands the stage what mouse, fingers and keys do in the window.</summary>
public sealed unsafe class WindowInput
{
    private readonly DesktopWindow window;
    private readonly Stage stage;
    private Area? field;

    public WindowInput(DesktopWindow window, Stage stage)
    {
        (this.window, this.stage) = (window, stage);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
    }

    public bool IsMinimized { get; private set; }

    /// <summary>Returns false when the window was closed.</summary>
    public bool Handle()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
        {
            if (happened.Type == SDL_EventType.SDL_EVENT_QUIT)
                return false;
            HandleWindow(happened.Type);
            HandleMouse(happened);
            HandleFingers(happened);
            HandleKeys(happened);
        }
        FollowTextField();
        return true;
    }

    /// <summary>Whoever looks away lets go: else the machine in the kitchen would pour on.</summary>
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
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                stage.Input.ReleaseAll();
                break;
        }
    }

    private void HandleMouse(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                stage.Input.Press(Pixel(happened.button.x, happened.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                stage.Input.Release();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                MoveMouse(Pixel(happened.motion.x, happened.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                stage.Input.Wheel(Pixel(happened.wheel.mouse_x, happened.wheel.mouse_y), happened.wheel.y);
                break;
        }
    }

    /// <summary>With its button down the mouse is followed beyond the window, where nobody can hold anything.</summary>
    private void MoveMouse(Vector2 pixel)
    {
        stage.Input.Move(pixel);
        if (pixel.X < 0 || pixel.Y < 0 || pixel.X >= window.Size.Width || pixel.Y >= window.Size.Height)
            stage.Input.Release();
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
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                stage.Input.Release(IdOf(happened.tfinger));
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
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Press(happened.key.key, happened.key.mod);
                break;
        }
    }

    private void Press(SDL_Keycode key, SDL_Keymod held)
    {
        const SDL_Keymod command = SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI;
        if (key is SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK)
            stage.Input.PressBack();
        else if (key == SDL_Keycode.SDLK_V && (held & command) != 0 && SDL_HasClipboardText())
            stage.Keyboard.Type(SDL_GetClipboardText() ?? "");
        else if (EditKeyOf(key) is { } edit)
            stage.Keyboard.Press(edit);
    }

    private static EditKey? EditKeyOf(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => EditKey.Enter,
        SDL_Keycode.SDLK_BACKSPACE => EditKey.Backspace,
        SDL_Keycode.SDLK_DELETE => EditKey.Delete,
        SDL_Keycode.SDLK_LEFT => EditKey.Left,
        SDL_Keycode.SDLK_RIGHT => EditKey.Right,
        SDL_Keycode.SDLK_HOME => EditKey.Home,
        SDL_Keycode.SDLK_END => EditKey.End,
        _ => null,
    };

    /// <summary>The system composes text only while somebody wants some, and shows its candidates there.</summary>
    private void FollowTextField()
    {
        if (field == stage.Keyboard.Field)
            return;
        field = stage.Keyboard.Field;
        if (field is not { } place)
        {
            SDL_StopTextInput(window.Handle);
            return;
        }
        var points = 1 / window.Density;
        var area = new SDL_Rect
        {
            x = (int)(place.Left * points),
            y = (int)(place.Bottom * points),
            w = (int)(place.Width * points),
            h = (int)(place.Height * points),
        };
        SDL_SetTextInputArea(window.Handle, &area, 0);
        SDL_StartTextInput(window.Handle);
    }

    private Vector2 Pixel(float x, float y) => new Vector2(x, y) * window.Density;

    private Vector2 PixelOf(SDL_TouchFingerEvent finger) =>
        new(finger.x * window.Size.Width, finger.y * window.Size.Height);

    /// <summary>Below 0: the mouse is finger 0.</summary>
    private static int IdOf(SDL_TouchFingerEvent finger) => -1 - (int)((ulong)finger.fingerID & int.MaxValue);
}
