using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Polls the window's events, and passes the active text field's position to the system.</summary>
public sealed unsafe class WindowInput
{
    private readonly DesktopWindow window;
    private readonly Stage stage;
    private readonly InputEvents events;
    private readonly SDL_Cursor* hand = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER);
    private Area? field;
    private bool showsHand;

    public WindowInput(DesktopWindow window, Stage stage)
    {
        this.window = window;
        this.stage = stage;
        events = new InputEvents(stage);
        events.FullScreenToggled += () => window.IsFullScreen = !window.IsFullScreen;

        // Otherwise a finger would also click as a mouse, and a pen, which counts as a mouse, as a finger.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0"u8);

        // The click that brings the window back to the front counts.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
    }

    public bool IsMinimized => events.IsMinimized;

    /// <summary>Returns false when the player closes the window. SDL reports that by two events, which count as one request.</summary>
    public bool Handle()
    {
        events.Density = window.Density;
        var isOpen = true;
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
        {
            if (happened.Type is SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED)
                isOpen = false;
            else
                events.Handle(happened);
        }
        FollowTextField();
        ChooseCursor();
        return isOpen;
    }

    private void ChooseCursor()
    {
        if (showsHand == stage.Input.IsOverClickable)
            return;
        showsHand = !showsHand;
        SDL_SetCursor(showsHand ? hand : SDL_GetDefaultCursor());
    }

    /// <summary>Enables the IME only while a text field is active, and places its candidate list there.</summary>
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
}
