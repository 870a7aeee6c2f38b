/*
 * Creates a texture with all its mipmap levels in OpenGL, fills it from bitmaps or with rows of
 * another texture, and wraps it as an image that Skia draws. Storage is created on first need,
 * whichever of writing, copying or wrapping comes first. OpenGL calls made behind Skia's back
 * change bindings that Skia caches, so these paths end by telling its context what to look up
 * again. Disposal frees the texture directly, or through Skia's release callback once it has been
 * wrapped; with the software renderer, the deletion is queued for a worker.
 */
using Engine;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>A texture that is written with OpenGL directly, since Skia can only upload whole images.</summary>
internal sealed unsafe class GlTexture(GRContext context, SoftwareRenderer? softwareRenderer, int width, int height, int levels) : ITexture
{
    private const uint Texture2D = 0x0DE1;
    private const uint Rgba = 0x1908;
    private const uint UnsignedByte = 0x1401;
    private const uint UnpackRowLength = 0x0CF2;
    private const uint RedSource = 0x8E42;
    private const int Zero = 0;
    private const uint ReadFramebuffer = 0x8CA8;
    private const uint ColorAttachment = 0x8CE0;

    /// <summary>
    /// The entry points are looked up once and shared by all textures, so an OpenGL context has to
    /// exist before the first use.
    /// </summary>
    private static readonly delegate* unmanaged<int, uint*, void> GenTextures =
        (delegate* unmanaged<int, uint*, void>)SDL_GL_GetProcAddress("glGenTextures");

    private static readonly delegate* unmanaged<int, uint*, void> DeleteTextures =
        (delegate* unmanaged<int, uint*, void>)SDL_GL_GetProcAddress("glDeleteTextures");

    private static readonly delegate* unmanaged<uint, uint, void> BindTexture =
        (delegate* unmanaged<uint, uint, void>)SDL_GL_GetProcAddress("glBindTexture");

    private static readonly delegate* unmanaged<uint, uint, int, void> TexParameter =
        (delegate* unmanaged<uint, uint, int, void>)SDL_GL_GetProcAddress("glTexParameteri");

    private static readonly delegate* unmanaged<uint, int, void> PixelStore =
        (delegate* unmanaged<uint, int, void>)SDL_GL_GetProcAddress("glPixelStorei");

    private static readonly delegate* unmanaged<uint, int, uint, int, int, void> TexStorage =
        (delegate* unmanaged<uint, int, uint, int, int, void>)SDL_GL_GetProcAddress("glTexStorage2D");

    private static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, nint, void> TexSubImage =
        (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, nint, void>)SDL_GL_GetProcAddress("glTexSubImage2D");

    private static readonly delegate* unmanaged<int, uint*, void> GenFramebuffers =
        (delegate* unmanaged<int, uint*, void>)SDL_GL_GetProcAddress("glGenFramebuffers");

    private static readonly delegate* unmanaged<int, uint*, void> DeleteFramebuffers =
        (delegate* unmanaged<int, uint*, void>)SDL_GL_GetProcAddress("glDeleteFramebuffers");

    private static readonly delegate* unmanaged<uint, uint, void> BindFramebuffer =
        (delegate* unmanaged<uint, uint, void>)SDL_GL_GetProcAddress("glBindFramebuffer");

    private static readonly delegate* unmanaged<uint, uint, uint, int, void> FramebufferTexture =
        (delegate* unmanaged<uint, uint, uint, int, void>)SDL_GL_GetProcAddress("glFramebufferTexture");

    private static readonly delegate* unmanaged<uint, int, int, int, int, int, int, int, void> CopyTexSubImage =
        (delegate* unmanaged<uint, int, int, int, int, int, int, int, void>)SDL_GL_GetProcAddress("glCopyTexSubImage2D");

    /// <summary>
    /// 0 until Allocate has run: OpenGL never hands out 0 as a name, so Allocate and Release use it
    /// to mean "no storage".
    /// </summary>
    private uint id;
    private SKImage? image;

    public SKImage Image => image ??= Wrap();

    /// <summary>With the context that is current on the calling thread.</summary>
    public void Allocate()
    {
        if (id != 0)
            return;
        uint created;
        GenTextures(1, &created);
        BindTexture(Texture2D, id = created);
        // Fixes the size of all levels at once, each half the one before: 1024 × 512 with 3 levels
        // gives 1024 × 512, 512 × 256 and 256 × 128.
        TexStorage(Texture2D, levels, DesktopWindow.Rgba8, width, height);
        BindTexture(Texture2D, 0);
    }

    /// <summary>
    /// The position counts in pixels of the given level, not of level 0. The pixels have to be
    /// premultiplied RGBA with four bytes each, as Wrap declares them to Skia.
    /// </summary>
    public void Write(int level, int x, int y, SKBitmap pixels)
    {
        Allocate();
        BindTexture(Texture2D, id);
        // 0 means that rows follow each other without gaps. Skia may have left another length,
        // which would skew the upload.
        PixelStore(UnpackRowLength, 0);
        TexSubImage(Texture2D, level, x, y, pixels.Width, pixels.Height, Rgba, UnsignedByte, pixels.GetPixels());
        context.ResetContext(GRGlBackendState.TextureBinding);
    }

    public void CopyRows(ITexture lower, int top, int count)
    {
        // Reading Image also allocates the lower texture, so its id is valid below. This has to
        // come before the bindings, which it may change.
        var size = lower.Image.Info.Size;
        // With a height of 1000, a top of 960 and a count of 64, 40 rows remain. The top must not
        // exceed the height, or the count turns negative.
        count = Math.Min(count, size.Height - top);
        uint framebuffer;
        GenFramebuffers(1, &framebuffer);
        BindFramebuffer(ReadFramebuffer, framebuffer);
        Allocate();
        BindTexture(Texture2D, id);
        for (var level = 0; level < levels; level++)
        {
            FramebufferTexture(ReadFramebuffer, ColorAttachment, ((GlTexture)lower).id, level);
            // On level 2, top 64 and count 32 become 16 and 8. Shifting rounds down, so only
            // multiples of 1 << (levels - 1) match exactly on every level.
            CopyTexSubImage(Texture2D, level, 0, top >> level, 0, top >> level, size.Width >> level, count >> level);
        }
        // Deleting the bound framebuffer resets the binding to 0, so Skia has to bind its render
        // target again.
        DeleteFramebuffers(1, &framebuffer);
        context.ResetContext(GRGlBackendState.TextureBinding | GRGlBackendState.RenderTarget);
    }

    /// <summary>
    /// The window's context keeps a view of each texture that it has drawn, and would free the memory with it. The driver drops the view when
    /// one of the texture's parameters changes. The texture can't be drawn afterwards.
    /// </summary>
    public void ReleaseView()
    {
        BindTexture(Texture2D, id);
        TexParameter(Texture2D, RedSource, Zero);
        BindTexture(Texture2D, 0);
        context.ResetContext(GRGlBackendState.TextureBinding);
    }

    /// <summary>
    /// Leaves Skia's context alone, so that a worker can run it with a context of its own.
    /// </summary>
    public void Delete()
    {
        var deleted = id;
        DeleteTextures(1, &deleted);
    }

    /// <summary>Skia releases a texture that it has drawn once no pending draw uses it.</summary>
    public void Dispose()
    {
        // Disposing of the image leads to Release through the callback given in Wrap; calling it
        // here as well would delete the texture twice.
        if (image != null)
            image.Dispose();
        else
            Release();
    }

    /// <summary>The software driver returns the memory at once, which takes up to 10 ms for a large texture.</summary>
    private void Release()
    {
        if (id == 0)
            return;
        if (softwareRenderer != null)
            softwareRenderer.DeleteLater(this);
        else
            Delete();
    }

    /// <summary>Skia assumes a complete mipmap chain; OpenGL uses the last level for everything smaller.</summary>
    private SKImage Wrap()
    {
        Allocate();
        context.ResetContext(GRGlBackendState.TextureBinding);
        using var backend = new GRBackendTexture(width, height, true, new GRGlTextureInfo(Texture2D, id, DesktopWindow.Rgba8));
        return SKImage.FromTexture(
            context, backend, GRSurfaceOrigin.TopLeft, SKColorType.Rgba8888, SKAlphaType.Premul, colorspace: null, _ => Release());
    }
}
