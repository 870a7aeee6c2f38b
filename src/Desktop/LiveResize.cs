using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// Runs frames while the player drags an edge of the window. Windows and macOS handle no other events until the edge is let go,
/// and the game would stand still.
/// </summary>
internal sealed unsafe class LiveResize : IDisposable
{
    private readonly Action runFrame;
    private GCHandle self;

    public LiveResize(Action runFrame)
    {
        this.runFrame = runFrame;
        self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&OnEvent, GCHandle.ToIntPtr(self));
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(&OnEvent, GCHandle.ToIntPtr(self));
        self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool OnEvent(nint watcher, SDL_Event* happened)
    {
        if (happened->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED)
            ((LiveResize)GCHandle.FromIntPtr(watcher).Target!).runFrame();
        return true;
    }
}
