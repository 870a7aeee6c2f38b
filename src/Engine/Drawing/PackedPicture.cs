using System.Collections.Concurrent;
using System.IO.Compression;
using SkiaSharp;

namespace Engine;

/// <summary>A painted picture in a file. To unpack it takes a fiftieth of the time that painting it took.</summary>
internal sealed class PackedPicture
{
    /// <summary>Larger buffers are left to the garbage collector.</summary>
    private const int LargestBufferKept = 1 << 20;

    /// <summary>As many as there are workers at once. New ones for each picture would be much garbage.</summary>
    private static readonly ConcurrentBag<MemoryStream> Buffers = [];

    private readonly TemporaryFile file;
    private readonly long place;
    private readonly int length;
    private readonly SKImageInfo info;
    private readonly SKPoint pivot;

    public PackedPicture(TemporaryFile file, SKImage image, SKPoint pivot, float scale)
    {
        this.file = file;
        this.pivot = pivot;
        Scale = scale;
        using var pixels = image.PeekPixels();
        info = pixels.Info;
        var packed = TakeBuffer(0);
        using (var packer = new ZLibStream(packed, CompressionLevel.Fastest, leaveOpen: true))
        {
            for (var y = 0; y < info.Height; y++)
                packer.Write(pixels.GetPixelSpan().Slice(y * pixels.RowBytes, info.RowBytes));
        }
        length = (int)packed.Length;
        place = file.Add(packed.GetBuffer().AsSpan(0, length));
        Return(packed);
    }

    /// <summary>The scale at which it was painted.</summary>
    public float Scale { get; }

    public (SKImage Image, SKPoint Pivot) Unpack()
    {
        var packed = TakeBuffer(length);
        file.Read(place, packed.GetBuffer().AsSpan(0, length));
        using var bitmap = new SKBitmap(info);
        using (var unpacker = new ZLibStream(packed, CompressionMode.Decompress, leaveOpen: true))
            unpacker.ReadExactly(bitmap.GetPixelSpan());
        Return(packed);

        // Otherwise the image would be another copy of the pixels.
        bitmap.SetImmutable();
        return (SKImage.FromBitmap(bitmap), pivot);
    }

    private static MemoryStream TakeBuffer(int length)
    {
        if (!Buffers.TryTake(out var buffer))
            buffer = new();
        buffer.SetLength(length);
        buffer.Position = 0;
        return buffer;
    }

    private static void Return(MemoryStream buffer)
    {
        if (buffer.Capacity <= LargestBufferKept)
            Buffers.Add(buffer);
    }
}
