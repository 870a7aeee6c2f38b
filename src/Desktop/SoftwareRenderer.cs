using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// What the window does only for Mesa's software renderer, which clears and frees a texture's memory at once: for a large one, that takes up to
/// 90 ms. So workers create and delete textures, with an OpenGL context of their own.
/// </summary>
internal sealed unsafe class SoftwareRenderer : IDisposable
{
    private const uint RendererName = 0x1F01;

    /// <summary>The driver may still be drawing the last frame.</summary>
    private const int FramesInWork = 1;

    /// <summary>Into how many surfaces a frame draws: the window, and the layers of the tutorials' light.</summary>
    private const int MostPasses = 28;

    private readonly Lock guard = new();
    private readonly ConcurrentQueue<(long Frame, GlTexture Texture)> released = new();
    private readonly SDL_Window* hidden;
    private SDL_GLContextState* context;
    private SKSurface[]? emptyPasses;
    private long frame;

    private SoftwareRenderer(SDL_Window* hidden, SDL_GLContextState* context)
    {
        this.hidden = hidden;
        this.context = context;
    }

    /// <summary>Returns null with any other driver. To be called while the window's own context is current.</summary>
    public static SoftwareRenderer? Find(SDL_Window* window, SDL_GLContextState* windowContext)
    {
        var getString = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        if (Marshal.PtrToStringUTF8(getString(RendererName))?.Contains("llvmpipe", StringComparison.Ordinal) != true)
            return null;
        var hidden = SDL_CreateWindow("", 1, 1, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 1);
        var context = hidden == null ? null : SDL_GL_CreateContext(hidden);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 0);
        SDL_GL_MakeCurrent(window, windowContext);
        if (context != null)
            return new(hidden, context);
        SDL_DestroyWindow(hidden);
        return null;
    }

    /// <summary>Does nothing on a thread that has a context of its own.</summary>
    public void Run(Action calls)
    {
        lock (guard)
        {
            if (context == null || SDL_GL_GetCurrentContext() != null || !SDL_GL_MakeCurrent(hidden, context))
                return;
            calls();
            SDL_GL_MakeCurrent(hidden, null);
        }
    }

    /// <summary>Deletes a texture on a worker once no frame uses it any more.</summary>
    public void DeleteLater(GlTexture texture) => released.Enqueue((Volatile.Read(ref frame), texture));

    /// <summary>To be called before each frame, when the driver has drawn the last one.</summary>
    public void BeginFrame(GRContext skia, SKSurface surface)
    {
        frame++;
        var hasForgotten = false;
        while (released.TryPeek(out var next) && next.Frame + FramesInWork < frame)
        {
            if (!hasForgotten)
                ForgetTextures(skia, surface);
            hasForgotten = true;
            released.TryDequeue(out _);
            next.Texture.ReleaseView();
            Task.Run(() => Run(next.Texture.Delete));
        }
    }

    /// <summary>To be called before Skia's context is disposed of, to which the passes belong.</summary>
    public void Dispose()
    {
        Array.ForEach(emptyPasses ?? [], static pass => pass.Dispose());
        lock (guard)
        {
            SDL_GL_DestroyContext(context);
            SDL_DestroyWindow(hidden);
            context = null;
        }
    }

    /// <summary>
    /// The driver holds the textures of each pass until it reuses the pass. Until a frame has many layers, which may take minutes, pages of the
    /// atlas that were freed would take 150 MB. So this uses all passes. The first one is made slow, since the driver reuses a pass that has
    /// ended: the others then wait behind it, each in a place of its own. The frame is drawn over it, and waits for it: in the same queue, both
    /// would need twice as many passes.
    /// </summary>
    private void ForgetTextures(GRContext skia, SKSurface surface)
    {
        using var paint = new SKPaint { Color = SKColors.Black.WithAlpha(128) };
        for (var i = 0; i < 2; i++)
            surface.Canvas.DrawPaint(paint);
        surface.Flush();
        emptyPasses ??= [.. Enumerable.Range(0, MostPasses).Select(_ => SKSurface.Create(skia, budgeted: true, new SKImageInfo(1, 1)))];
        foreach (var pass in emptyPasses)
        {
            pass.Canvas.Clear();
            pass.Flush();
        }
        skia.Submit(synchronous: true);
    }
}
