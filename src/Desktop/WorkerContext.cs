using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// A second OpenGL context, with which workers create and delete textures. It exists only with Mesa's software renderer, which clears and
/// frees a texture's memory at once: for a large one that takes longer than a frame.
/// </summary>
internal sealed unsafe class WorkerContext : IDisposable
{
    private const uint Renderer = 0x1F01;

    /// <summary>The driver may still be drawing the last frame.</summary>
    private const int FramesInWork = 1;

    private readonly Lock guard = new();
    private readonly ConcurrentQueue<(long Frame, GlTexture Texture)> released = new();
    private readonly SDL_Window* hidden;
    private SDL_GLContextState* context;
    private long frame;

    /// <summary>To be created while the window's own context is current.</summary>
    public WorkerContext(SDL_Window* window, SDL_GLContextState* windowContext)
    {
        var getString = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        if (Marshal.PtrToStringUTF8(getString(Renderer))?.Contains("llvmpipe", StringComparison.Ordinal) != true)
            return;
        hidden = SDL_CreateWindow("", 1, 1, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 1);
        context = hidden == null ? null : SDL_GL_CreateContext(hidden);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 0);
        SDL_GL_MakeCurrent(window, windowContext);
    }

    public bool IsAvailable => context != null;

    /// <summary>Does nothing and returns false without the context, or on a thread that has a context of its own.</summary>
    public bool TryToRun(Action calls)
    {
        lock (guard)
        {
            if (context == null || SDL_GL_GetCurrentContext() != null || !SDL_GL_MakeCurrent(hidden, context))
                return false;
            calls();
            SDL_GL_MakeCurrent(hidden, null);
            return true;
        }
    }

    /// <summary>Deletes a texture on a worker once no frame uses it any more: otherwise the main thread would free its memory.</summary>
    public void DeleteLater(GlTexture texture) => released.Enqueue((Volatile.Read(ref frame), texture));

    /// <summary>To be called before each frame, with what makes the driver forget the textures of earlier ones.</summary>
    public void NextFrame(Action forgetTextures)
    {
        frame++;
        var hasForgotten = false;
        while (released.TryPeek(out var next) && next.Frame + FramesInWork < frame)
        {
            if (!hasForgotten)
                forgetTextures();
            hasForgotten = true;
            released.TryDequeue(out _);
            next.Texture.ReleaseView();
            Task.Run(() => TryToRun(next.Texture.Delete));
        }
    }

    public void Dispose()
    {
        lock (guard)
        {
            if (context != null)
                SDL_GL_DestroyContext(context);
            if (hidden != null)
                SDL_DestroyWindow(hidden);
            context = null;
        }
    }
}
