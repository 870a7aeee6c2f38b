/*
 * Turns a note name into a semitone number, and that into an equal-tempered frequency.
 */
using System.Globalization;

namespace Sound;

/// <summary>Note names and frequencies: "F5", "Bb3", "C#4"; A4 is 440 Hz and number 69.</summary>
public static class Pitch
{
    public static int Number(string note)
    {
        // The index is the number of semitones above C; the spaces hold the places of the black
        // keys.
        var step = "c d ef g a b".IndexOf(char.ToLowerInvariant(note[0]));
        if (step < 0)
            throw new FormatException($"\"{note}\" is not a note.");
        var i = 1;
        while (i < note.Length && note[i] is 'b' or '#')
            step += note[i++] == 'b' ? -1 : 1;
        // Bb3 gives 11 - 1 + 12 * 4 = 58.
        return step + 12 * (int.Parse(note.AsSpan(i), CultureInfo.InvariantCulture) + 1);
    }

    public static float Hz(string note) => Hz(Number(note));

    public static float Hz(float number) => 440 * MathF.Pow(2, (number - 69) / 12);
}
