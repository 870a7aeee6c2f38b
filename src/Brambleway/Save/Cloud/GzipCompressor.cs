using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Brambleway;

/// <summary>Packs a text as Base64 of its length in UTF-8 bytes (32 bits, little-endian) and one gzip member.</summary>
public static class GzipCompressor
{
    /// <summary>The longest text that is unpacked, in bytes.</summary>
    public const int MostBytes = 128 << 20;

    private const int HeaderBytes = sizeof(int);

    public static string Compress(string source)
    {
        var text = Encoding.UTF8.GetBytes(source);
        Span<byte> header = stackalloc byte[HeaderBytes];
        BinaryPrimitives.WriteInt32LittleEndian(header, text.Length);
        using var blob = new MemoryStream();
        blob.Write(header);
        using (var gzip = new GZipStream(blob, CompressionLevel.Optimal, leaveOpen: true))
            gzip.Write(text);
        return Convert.ToBase64String(blob.ToArray());
    }

    /// <summary>Returns an empty text for invalid input.</summary>
    public static string Decompress(string source)
    {
        try
        {
            var blob = Convert.FromBase64String(source);
            return BinaryPrimitives.TryReadInt32LittleEndian(blob, out var length) && length is > 0 and <= MostBytes
                ? Inflate(blob, length)
                : "";
        }
        catch (Exception exception) when (exception is FormatException or InvalidDataException or IOException)
        {
            return "";
        }
    }

    /// <summary>The buffer grows with the actual data, not with the claimed length.</summary>
    private static string Inflate(byte[] blob, int length)
    {
        using var gzip = new GZipStream(new MemoryStream(blob, HeaderBytes, blob.Length - HeaderBytes), CompressionMode.Decompress);
        using var text = new MemoryStream();
        var piece = new byte[1 << 16];
        while (text.Length < length)
        {
            var count = gzip.Read(piece, 0, Math.Min(piece.Length, length - (int)text.Length));
            if (count == 0)
                return "";
            text.Write(piece, 0, count);
        }
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, length);
    }
}
