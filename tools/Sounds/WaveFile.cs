/*
 * Writes a clip as a stereo WAV file with 16-bit samples: a header of 44 bytes, then left and
 * right in turn.
 */
using Sound;

namespace Sounds;

internal static class WaveFile
{
    public static void Write(string path, Clip clip)
    {
        using var file = new BinaryWriter(File.Create(path));
        var size = clip.Left.Length * 2 * sizeof(short);
        file.Write("RIFF"u8);
        // Counts the bytes after this field: 4 for WAVE, 24 for the format chunk, 8 for the data
        // chunk's head, then the samples.
        file.Write(36 + size);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(Wave.Rate);
        file.Write(Wave.Rate * 2 * sizeof(short));
        file.Write((short)(2 * sizeof(short)));
        file.Write((short)(8 * sizeof(short)));
        file.Write("data"u8);
        file.Write(size);
        for (var i = 0; i < clip.Left.Length; i++)
        {
            // Full scale 1 becomes 32767; the cast drops the fraction, so -.5 becomes -16383.
            file.Write((short)(clip.Left[i] * short.MaxValue));
            file.Write((short)(clip.Right[i] * short.MaxValue));
        }
    }
}
