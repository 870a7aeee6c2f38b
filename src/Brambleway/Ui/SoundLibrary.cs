using Engine;
using Sound;

namespace Brambleway;

/// <summary>Every sound as a clip of the engine. They are made once for the process, when they are first needed.</summary>
public static class SoundLibrary
{
    public static readonly IReadOnlyDictionary<string, SoundPlayer.Effect> Effects =
        Sound.Effects.All.ToDictionary(effect => effect.Id, ToEffect);

    public static readonly SoundPlayer.PlayListElement[] PlayList =
        [.. Tunes.All.Select(tune => new SoundPlayer.PlayListElement(tune.Name, new(tune.Name, () => Samples(tune.Render()))))];

    /// <summary>Makes all effects ahead, after the music. Half the workers stay free for pictures.</summary>
    public static void Prepare(AudioClip music)
    {
        var clips = Effects.Values.SelectMany(effect => effect.Clip);
        var options = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        music.Prepare();
        Task.Run(() => Parallel.ForEach(clips, options, clip => _ = clip.Samples));
    }

    private static SoundPlayer.Effect ToEffect(Effect effect) => new(
        effect.Id,
        [.. Enumerable.Range(0, effect.Takes).Select(take => new AudioClip(effect.Id, () => Samples(effect.Make((uint)take))))],
        effect.Rises);

    /// <summary>Left and right in turn.</summary>
    private static short[] Samples(Clip clip)
    {
        var samples = new short[2 * clip.Left.Length];
        for (var i = 0; i < clip.Left.Length; i++)
        {
            samples[2 * i] = (short)(clip.Left[i] * short.MaxValue);
            samples[2 * i + 1] = (short)(clip.Right[i] * short.MaxValue);
        }
        return samples;
    }
}
