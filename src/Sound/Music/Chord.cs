/*
 * Reads chord names into pitch classes and finds four-note voicings for a progression. Read looks
 * up the tones in Kinds. The static Voice walks through the chords in order and hands each result
 * to the next search as the notes to move from, so the order of the chords matters. The search
 * tries each rising set of four chord tones in the range and keeps the one that Cost rates lowest.
 */
namespace Sound;

/// <summary>A chord that starts at a beat. Its tones are pitch classes; C is 0.</summary>
internal sealed record Chord(float Beat, int Root, int Bass, int[] Tones)
{
    /// <summary>
    /// Semitones above the root, by the text after the root's name; an unknown kind makes Read
    /// throw.
    /// </summary>
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["sus"] = [0, 5, 7, 10],
        ["add9"] = [0, 2, 4, 7],
        ["dim"] = [0, 3, 6, 9],
        ["m7b5"] = [0, 3, 6, 10],
    };

    /// <summary>Reads "F", "Bbm6" or "F/C".</summary>
    public static Chord Read(string text, float beat)
    {
        var parts = text.Split('/');
        // "Bbm6" has the root 10 and the kind "m6", so its tones are 10, 1, 5 and 7.
        var nameLength = parts[0].Length > 1 && parts[0][1] is 'b' or '#' ? 2 : 1;
        var root = Step(parts[0][..nameLength]);
        var tones = Kinds[parts[0][nameLength..]].Select(step => (root + step) % 12);
        // The bass after the slash is only stored; it is not added to the tones.
        return new(beat, root, parts.Length > 1 ? Step(parts[1]) : root, [.. tones]);
    }

    /// <summary>Four notes for each chord, chosen so that every voice moves as little as it can.</summary>
    public static Dictionary<Chord, int[]> Voice(IEnumerable<Chord> chords, int low, int high)
    {
        var voices = new Dictionary<Chord, int[]>();
        // The first chord has no predecessor, so it is measured from evenly spread notes near the
        // low end.
        int[] before = [low + 2, low + 6, low + 10, low + 14];
        foreach (var chord in chords)
            voices[chord] = before = chord.Voice(before, low, high);
        return voices;
    }

    /// <summary>
    /// Octave 0 adds 12, so that even "Cb" stays positive: 11, not -1.
    /// </summary>
    private static int Step(string name) => Pitch.Number(name + "0") % 12;

    /// <summary>
    /// The range must hold at least four chord tones. Otherwise the result is empty, and Cost fails
    /// when it measures the next chord against it.
    /// </summary>
    private int[] Voice(int[] before, int low, int high)
    {
        var notes = Enumerable.Range(low, high - low + 1).Where(note => Tones.Contains(note % 12)).ToArray();
        int[] best = [];
        var least = int.MaxValue;
        for (var a = 0; a < notes.Length; a++)
        {
            for (var b = a + 1; b < notes.Length; b++)
            {
                for (var c = b + 1; c < notes.Length; c++)
                {
                    for (var d = c + 1; d < notes.Length; d++)
                    {
                        var cost = Cost([notes[a], notes[b], notes[c], notes[d]], before);
                        // On a tie the earlier set stays, which is the one with the lower first
                        // differing note.
                        if (cost >= least)
                            continue;
                        least = cost;
                        best = [notes[a], notes[b], notes[c], notes[d]];
                    }
                }
            }
        }
        return best;
    }

    /// <summary>A missing tone or a dissonant pair costs more than a leap.</summary>
    private int Cost(ReadOnlySpan<int> voices, int[] before)
    {
        var sounding = 0;
        var cost = 0;
        for (var i = 0; i < voices.Length; i++)
        {
            // One bit for each pitch class that sounds, so doubled notes count once.
            sounding |= 1 << voices[i] % 12;
            cost += Math.Abs(voices[i] - before[i]);
            // The voices rise, so this catches neighbours a semitone apart, such as B and C.
            if (i > 0 && voices[i] - voices[i - 1] < 2)
                cost += 12;
        }
        foreach (var tone in Tones)
            cost += (sounding >> tone & 1) == 0 ? 9 : 0;
        return cost;
    }
}
