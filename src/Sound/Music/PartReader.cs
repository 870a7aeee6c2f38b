/*
 * Turns the text of one musician into notes with a beat, a length, a number and a force. Read
 * splits the text into bars and tokens; each token is a rest, a hold, a roll, a chord symbol or,
 * failing those, a melody note. The octave, the last bass note and the notes so far carry over
 * from token to token, so tokens must be read in order. Tune keeps one reader for each musician
 * and calls it once per text.
 */
namespace Sound;

/// <summary>Parses one musician's notation in one section; <see cref="Section"/> explains the symbols.</summary>
internal sealed class PartReader(string name, Musician musician, IReadOnlyList<Chord> chords, int beatsInBar)
{
    private readonly List<Note> notes = [];
    /// <summary>
    /// Worked out on first use and then kept, so drums and pure melodies never voice the chords.
    /// </summary>
    private readonly Lazy<Dictionary<Chord, int[]>> voices = new(() => Chord.Voice(chords, musician.Low, musician.High));
    private int octave;
    /// <summary>
    /// The last bass note played, from which the next one is chosen; it starts in the middle of the
    /// range.
    /// </summary>
    private int bass;

    public IEnumerable<Note> Read(string text, int firstBar, int bars)
    {
        // The returned list is this same one, so the caller must copy it before the next Read, as
        // Tune.Notes does with AddRange.
        notes.Clear();
        octave = 4;
        bass = (musician.Low + musician.High) / 2;
        var lines = text.Split('|');
        for (var bar = 0; bar < bars; bar++)
        {
            var tokens = lines[bar % lines.Length].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // Eight tokens in a bar of four beats last .5 each, four tokens 1 each.
            var length = beatsInBar / (float)tokens.Length;
            for (var i = 0; i < tokens.Length; i++)
                Read(tokens[i], (firstBar + bar) * beatsInBar + i * length, length);
        }
        return notes;
    }

    private void Read(string token, float beat, float length)
    {
        if (token == ".")
            return;
        if (token == "-")
        {
            Hold(beat, length);
            return;
        }
        var force = Accent(beat);
        // Signs are taken off from the end, so a note with several must have them in the order
        // ~?!.
        if (Ends(ref token, '!'))
            force *= 1.2f;
        if (Ends(ref token, '?'))
            force *= .72f;
        if (Ends(ref token, '~'))
            Roll(ReadNote(token), beat, length, force);
        else if (!TryChord(token, beat, length, force))
            ReadMelody(token, beat, length, force);
    }

    private static bool Ends(ref string token, char sign)
    {
        if (token[^1] != sign)
            return false;
        token = token[..^1];
        return true;
    }

    /// <summary>Accents the first beat, and adds a swell over every four bars.</summary>
    private float Accent(float beat)
    {
        var inBar = beat % beatsInBar;
        var weight = inBar switch
        {
            0 => .70f,
            2 => .66f,
            _ => inBar % 1 == 0 ? .62f : .55f,
        };
        // Runs from 0 to 1 over four bars; the factor below rises from .94 to 1.04 in the middle
        // and falls again.
        var phrase = beat % (4 * beatsInBar) / (4 * beatsInBar);
        return weight * (.94f + .10f * MathF.Sin(MathF.PI * phrase));
    }

    /// <summary>Lengthens the last note, even across a bar line.</summary>
    private void Hold(float beat, float length)
    {
        // Notes of one chord end together, so all of them grow; the loop stops at the first that
        // ends elsewhere. After a rest nothing matches and the dash is silent.
        for (var i = notes.Count - 1; i >= 0 && Math.Abs(notes[i].Beat + notes[i].Beats - beat) < .01f; i--)
            notes[i] = notes[i] with { Beats = notes[i].Beats + length };
    }

    private void Add(int number, float beat, float length, float force, float strum = 0, bool isBound = false) =>
        notes.Add(new(name, beat, length, number, Math.Min(1, force), strum, isBound));

    private bool TryChord(string token, float beat, float length, float force)
    {
        // The tolerance absorbs rounding where a token falls on a chord change.
        var chord = chords.Last(chord => chord.Beat <= beat + .01f);
        var begins = chord.Beat == beat;
        switch (token)
        {
            case "1" or "2" or "3" or "4":
                Add(voices.Value[chord][token[0] - '1'], beat, length, force);
                break;
            case "*":
                foreach (var number in voices.Value[chord])
                    Add(number, beat, length, force);
                break;
            case "D":
                for (var i = 0; i < 4; i++)
                    Add(voices.Value[chord][i], beat, length, force * (1 - .04f * i), strum: i * .013f);
                break;
            case "U":
                // An upstroke starts at the highest voice and leaves out the lowest.
                for (var i = 3; i > 0; i--)
                    Add(voices.Value[chord][i], beat, length, force * .72f, strum: (3 - i) * .010f);
                break;
            // A 5 where a new chord begins inside the bar plays that chord's bass note, so that
            // the change is heard.
            case "R" or "5" when token == "R" || begins && beat % beatsInBar != 0:
                bass = Nearest(chord.Bass);
                Add(bass, beat, length, force);
                break;
            case "5":
                // The fifth doesn't update bass, so later choices still start from the last bass
                // note.
                Add(Nearest(chord.Root + 7), beat, length, force);
                break;
            case ">":
                // After the last chord the step leads to the first, as the tune comes round again.
                Add(StepInto(chords.FirstOrDefault(next => next.Beat > beat + .01f) ?? chords[0]), beat, length, force * .85f);
                break;
            case "x" or "X":
                Add(60, beat, length, force * (token == "X" ? 1.25f : .8f));
                break;
            default:
                return false;
        }
        return true;
    }

    /// <summary>
    /// On a tie the lower note wins: from 40, in the range 34 to 46, a tone of 34 gives 34 and not
    /// 46. The range must hold all twelve tones, or MinBy throws.
    /// </summary>
    private int Nearest(int tone) =>
        Enumerable.Range(musician.Low, musician.High - musician.Low + 1)
            .Where(number => number % 12 == tone % 12)
            .MinBy(number => Math.Abs(number - bass));

    private int StepInto(Chord next)
    {
        // From 36 to a goal of 38 the step is 37, just below. From above it is two higher if the
        // next chord has that tone, else one.
        var goal = Nearest(next.Bass);
        if (goal > bass)
            return goal - 1;
        return next.Tones.Contains((goal + 2) % 12) ? goal + 2 : goal + 1;
    }

    private void ReadMelody(string token, float beat, float length, float force)
    {
        foreach (var together in token.Split('+'))
        {
            var graces = together.Split('/');
            // Graces come .11 of a beat early and are read first, so their octave carries over to
            // the main note.
            foreach (var grace in graces[..^1])
                Add(ReadNote(grace), beat - .11f, .12f, force * .7f);
            // Number 84 gets 1.08 times the force, 64 only .92.
            var number = ReadNote(graces[^1]);
            // Higher notes are played a little louder.
            Add(number, beat, length, force * (1 + (number - 74) * .008f), isBound: IsBound(number, beat));
        }
    }

    /// <summary>Small steps between the beats are played legato.</summary>
    private bool IsBound(int number, float beat) =>
        beat % 2 != 0
        && notes.Count > 0
        && Math.Abs(notes[^1].Beat + notes[^1].Beats - beat) < .01f
        && Math.Abs(notes[^1].Number - number) is > 0 and < 5;

    private int ReadNote(string text)
    {
        if (char.IsDigit(text[^1]))
        {
            // The digit stays in force for later notes: after "d5", a plain "c" is read as "c5".
            octave = text[^1] - '0';
            text = text[..^1];
        }
        return Pitch.Number($"{text}{octave}");
    }

    /// <summary>Quick soft strokes that swell and fade.</summary>
    private void Roll(int number, float beat, float length, float force)
    {
        const float stroke = .15f;
        Add(number, beat, stroke, force * .9f);
        // A token of half a beat gets strokes at 0, .15, .30 and .45.
        for (var at = stroke; at < length; at += stroke)
            Add(number, beat + at, stroke, force * (.34f + .22f * MathF.Sin(MathF.PI * at / length)));
    }
}
