using System.Drawing;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Moves the window to full screen and back, and notes where the player leaves it.</summary>
internal sealed unsafe class WindowPlacement(SDL_Window* window, WindowMemory? memory)
{
    private static readonly Rectangle UsualScreen = new(0, 0, 1920, 1080);

    /// <summary>
    /// Set while the window covers the screen because full-screen mode has not come. With a slow window manager, it may still come later.
    /// </summary>
    private Rectangle? placeBeforeCovering;

    public bool IsFullScreen
    {
        get => HasFullScreenMode || placeBeforeCovering != null;
        set
        {
            if (value != IsFullScreen)
                ToggleFullScreen();
        }
    }

    private bool HasFullScreenMode => SDL_GetWindowFlags(window).HasFlag(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);

    private Rectangle Place
    {
        get
        {
            int x, y, width, height;
            SDL_GetWindowPosition(window, &x, &y);
            SDL_GetWindowSize(window, &width, &height);
            return new(x, y, width, height);
        }
    }

    /// <summary>Where to open the window: where the player left it, or so many points high; 0 fits it to the screen.</summary>
    public static WindowPlace Find(WindowMemory? memory, int height)
    {
        var screens = FindScreens();
        return (height <= 0 ? memory?.Recall(screens) : null) ?? WindowPlace.In(screens[0], height);
    }

    /// <summary>To be called every frame.</summary>
    public void Follow()
    {
        if (memory == null)
            return;
        memory.IsFullScreen = IsFullScreen;
        var flags = SDL_GetWindowFlags(window);
        if (memory.IsFullScreen || flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_MINIMIZED))
            return;
        var place = Place;
        memory.Follow(new(place.X, place.Y, place.Width, place.Height, flags.HasFlag(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED)));
    }

    public void Save() => memory?.Save();

    /// <summary>The parts of the screens that no panel covers; the primary screen is the first.</summary>
    private static List<Rectangle> FindScreens()
    {
        var screens = new List<Rectangle>();
        using var displays = SDL_GetDisplays();
        for (var i = 0; i < displays?.Count; i++)
        {
            SDL_Rect bounds;
            if (SDL_GetDisplayUsableBounds(displays[i], &bounds))
                screens.Insert(displays[i] == SDL_GetPrimaryDisplay() ? 0 : screens.Count, new(bounds.x, bounds.y, bounds.w, bounds.h));
        }
        return screens.Count > 0 ? screens : [UsualScreen];
    }

    private void ToggleFullScreen()
    {
        var place = Place;
        var wasFull = IsFullScreen;
        SDL_SetWindowFullscreen(window, !wasFull);
        SDL_SyncWindow(window);
        if (placeBeforeCovering is { } before)
        {
            placeBeforeCovering = null;
            SDL_SetWindowBordered(window, true);
            MoveTo(before);
        }
        else if (!wasFull && !HasFullScreenMode)
        {
            CoverScreen(place);
        }
    }

    /// <summary>Without a window manager, X11 has no full-screen mode: the window is only moved to the corner.</summary>
    private void CoverScreen(Rectangle before)
    {
        SDL_Rect screen;
        if (!SDL_GetDisplayBounds(SDL_GetDisplayForWindow(window), &screen))
            return;
        placeBeforeCovering = before;
        SDL_SetWindowBordered(window, false);
        MoveTo(new(screen.x, screen.y, screen.w, screen.h));
    }

    private void MoveTo(Rectangle place)
    {
        SDL_SetWindowSize(window, place.Width, place.Height);
        SDL_SetWindowPosition(window, place.X, place.Y);
        SDL_SyncWindow(window);
    }
}
