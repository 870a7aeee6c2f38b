using System.Runtime.InteropServices;
using Engine;
using Sound;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Every sound as a clip of the engine. They are made once for the process, when they are first needed.</summary>
public static class SoundLibrary
{
    public static readonly IReadOnlyDictionary<string, SoundPlayer.Effect> Effects =
        Sound.Effects.All.ToDictionary(effect => effect.Id, ToEffect);

    public static readonly SoundPlayer.PlayListElement[] PlayList = [.. Tunes.All.Select(ToTrack)];

    /// <summary>
    /// Renders the tune, and then one take of each effect; other takes are rendered on first use. Half the workers stay free for sprites.
    /// To be called before the park opens: a tune takes 70 MB while it is rendered, and the park takes more later.
    /// </summary>
    public static void Prepare(AudioClip tune)
    {
        var effects = Effects.Values.Select(effect => effect.Clip[0]).Where(clip => !clip.IsReady).ToArray();
        if (effects.Length > 0)
            Task.Run(() => Make(tune, effects));
    }

    /// <summary>
    /// Rendering a sound allocates ten times its size. Memory is collected as it goes, or it would grow to hundreds of megabytes.
    /// </summary>
    private static void Make(AudioClip tune, AudioClip[] effects)
    {
        const int atOnce = 16;
        var options = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        _ = tune.Length;
        foreach (var some in effects.Chunk(atOnce))
        {
            Parallel.ForEach(some, options, clip => _ = clip.Length);
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        }
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
    }

    private static SoundPlayer.PlayListElement ToTrack(Tune tune) =>
        new(Language.IdOf(tune.Name).Text(), new(tune.Name, () => Samples(tune.Render())) { Ring = Tune.Ring });

    private static SoundPlayer.Effect ToEffect(Effect effect) => new(
        effect.Id,
        [.. Enumerable.Range(0, effect.Takes).Select(take => new AudioClip(effect.Id, () => Samples(effect.Make((uint)take))))],
        effect.Rises);

    /// <summary>Interleaved stereo samples. They take the place of the left channel, or a tune would need another 20 MB.</summary>
    private static ReadOnlySpan<short> Samples(Clip clip)
    {
        var samples = MemoryMarshal.Cast<float, short>(clip.Left.AsSpan());
        for (var i = 0; i < clip.Left.Length; i++)
        {
            var (left, right) = (clip.Left[i], clip.Right[i]);
            samples[2 * i] = (short)(left * short.MaxValue);
            samples[2 * i + 1] = (short)(right * short.MaxValue);
        }
        return samples;
    }
}
