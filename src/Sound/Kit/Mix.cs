namespace Sound;

/// <summary>Assembles an effect from waves with start time, gain and pan (-1 left, 1 right).</summary>
public sealed class Mix
{
    private readonly List<Part> parts = [];

    public Mix Add(float at, float[] wave, float gain = 1, float pan = 0)
    {
        var (left, right) = Sides(pan);
        parts.Add(new(Wave.Samples(at), wave, gain * left, gain * right));
        return this;
    }

    /// <summary>Notes one after another, "F4 A4 C5", spread from one side to the other.</summary>
    public Mix AddRun(float at, float gap, string notes, Func<string, float[]> play, float gain = 1, float spread = 0)
    {
        var names = notes.Split(' ');
        for (var i = 0; i < names.Length; i++)
            Add(at + i * gap, play(names[i]), gain, names.Length > 1 ? spread * (2f * i / (names.Length - 1) - 1) : 0);
        return this;
    }

    /// <summary>Adds reverb, normalises the loudest moment to the given LUFS and trims trailing silence.</summary>
    public Clip Finish(float loudness, float room = .12f)
    {
        var length = parts.Max(part => part.At + part.Wave.Length) + Wave.Samples(.35f);
        float[] left = new float[length], right = new float[length];
        foreach (var part in parts)
            part.AddTo(left, right, offset: 0);
        AddRoom(left, right, room);
        Master.Polish(left, right);
        Master.Raise(left, right, loudness - Loudness.Peak(left, right));
        Master.Limit(left, right, loops: false);
        var end = Math.Max(LastHeard(left), LastHeard(right)) + 1;
        return new Clip(left[..end].FadeOut(.030f), right[..end].FadeOut(.030f));
    }

    /// <summary>The same for a loop: the tail wraps around to the start.</summary>
    public Clip FinishLoop(float seconds, float loudness)
    {
        var length = Wave.Samples(seconds);
        float[] left = new float[2 * length], right = new float[2 * length];
        foreach (var part in parts)
        {
            for (var round = -2; round < 2; round++)
                part.AddTo(left, right, round * length);
        }
        AddRoom(left, right, share: .08f);
        Master.Polish(left, right);
        // Keeps the second pass, which contains the reverb tail of the first.
        left = left[length..];
        right = right[length..];
        Master.Raise(left, right, loudness - Loudness.Peak(left, right));
        Master.Limit(left, right, loops: true);
        return new Clip(left, right);
    }

    internal static (float Left, float Right) Sides(float pan)
    {
        var (right, left) = MathF.SinCos((pan + 1) * MathF.PI / 4);
        return (left * MathF.Sqrt(2), right * MathF.Sqrt(2));
    }

    private static void AddRoom(float[] left, float[] right, float share)
    {
        if (share > 0)
            new Room().Run([.. left.Select(x => x * share)], [.. right.Select(x => x * share)], left, right);
    }

    private static int LastHeard(float[] wave) => Math.Max(480, Array.FindLastIndex(wave, x => Math.Abs(x) > .0006f));

    private readonly record struct Part(int At, float[] Wave, float Left, float Right)
    {
        public void AddTo(float[] left, float[] right, int offset)
        {
            var start = At + offset;
            for (var i = Math.Max(0, -start); i < Wave.Length && start + i < left.Length; i++)
            {
                left[start + i] += Wave[i] * Left;
                right[start + i] += Wave[i] * Right;
            }
        }
    }
}
