using SkiaSharp;

namespace Engine;

/// <summary>
/// Has each picture painted only once, and keeps it in a file: its smaller copies are made from that, and all of them again when their page
/// in the atlas has been freed.
/// </summary>
internal sealed class PackedPictures : IDisposable
{
    /// <summary>Three times what a large park takes in both seasons.</summary>
    private const int MostBytes = 192 << 20;

    private readonly Lock guard = new();
    private TemporaryFile? file;

    public bool IsFull => file?.Length > MostBytes;

    /// <summary>The picture of a version of a sprite; on a worker.</summary>
    public (SKImage Image, SKPoint Pivot) Get(Sprite version, float scale)
    {
        var original = version.Original;
        if (version != original)
            return HalfSize.Of(Get(original, scale / HalfSize.Share), version);

        // Two workers may need it at once, for two of its versions.
        lock (original.Guard)
        {
            if (original.Packed is { } packed && packed.Scale == scale && TryUnpack(packed) is { } unpacked)
                return unpacked;
            var picture = original.Share < 1 ? HalfSize.Of(original.Painting(scale / HalfSize.Share), original) : original.Painting(scale);
            original.Packed = TryPack(picture.Image, picture.Pivot, scale);
            return picture;
        }
    }

    /// <summary>Begins a new file. The old one is closed when no picture refers to it any more.</summary>
    public void StartAgain()
    {
        lock (guard)
            file = null;
    }

    public void Dispose() => file?.Dispose();

    /// <summary>If the disk is full, the picture will be painted again, and the player's saves get the space of all others.</summary>
    private PackedPicture? TryPack(SKImage image, SKPoint pivot, float scale)
    {
        TemporaryFile? target = null;
        try
        {
            lock (guard)
                target = file ??= new();
            return new(target, image, pivot, scale);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            target?.Empty();
            StartAgain();
            return null;
        }
    }

    private static (SKImage Image, SKPoint Pivot)? TryUnpack(PackedPicture packed)
    {
        try
        {
            return packed.Unpack();
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            return null;
        }
    }
}
