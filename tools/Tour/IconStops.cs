using System.Buffers.Binary;
using Art;
using SkiaSharp;

namespace Tour;

/// <summary>
/// The icon files of the published game. Copy them from artifacts/tour to src/Desktop/Publishing when the icon's drawing changes.
/// </summary>
public sealed class IconStops : Stops
{
    /// <summary>The types of the pictures in an Apple icon file, by their size in pixels.</summary>
    private static readonly (int Size, string Type)[] AppleTypes = [(128, "ic07"), (256, "ic08"), (512, "ic09")];

    private static readonly int[] WindowsSizes = [16, 32, 48, 256];

    public override Shape[] Shapes => [Shape.Phone];

    protected override void Visit()
    {
        File.WriteAllBytes(Path.Combine(Folder, "brambleway.ico"), WindowsIcon());
        File.WriteAllBytes(Path.Combine(Folder, "brambleway.icns"), AppleIcon());
    }

    private static byte[] WindowsIcon()
    {
        const int headerSize = 6;
        const int entrySize = 16;
        var pictures = WindowsSizes.Select(Png).ToArray();
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write([0, 0, 1, 0, (byte)pictures.Length, 0]);
        var start = headerSize + entrySize * pictures.Length;
        foreach (var (size, picture) in WindowsSizes.Zip(pictures))
        {
            // A side of 256 pixels is written as 0. One colour plane, 32 bits a pixel.
            writer.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]);
            writer.Write(picture.Length);
            writer.Write(start);
            start += picture.Length;
        }
        foreach (var picture in pictures)
            writer.Write(picture);
        return file.ToArray();
    }

    private static byte[] AppleIcon()
    {
        var blocks = AppleTypes.SelectMany(type => Block(type.Type, Png(type.Size))).ToArray();
        return Block("icns", blocks);
    }

    /// <summary>A name, the length of the whole block, and its contents.</summary>
    private static byte[] Block(string name, byte[] contents)
    {
        const int headerSize = 8;
        var block = new byte[headerSize + contents.Length];
        for (var i = 0; i < name.Length; i++)
            block[i] = (byte)name[i];
        BinaryPrimitives.WriteInt32BigEndian(block.AsSpan(name.Length), block.Length);
        contents.CopyTo(block, headerSize);
        return block;
    }

    private static byte[] Png(int size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        using var icon = AppIcon.Render(size);
        surface.Canvas.DrawImage(icon, (size - icon.Width) / 2, (size - icon.Height) / 2, SKSamplingOptions.Default);
        using var picture = surface.Snapshot();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
