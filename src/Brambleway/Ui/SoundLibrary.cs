using Engine;
using Sound;

namespace Brambleway;

/// <summary>Every sound as a clip of the engine. They are made once for the process, when they are first needed.</summary>
public static class SoundLibrary
{
    public static readonly IReadOnlyDictionary<string, SoundPlayer.Effect> Effects =
        Sound.Effects.All.ToDictionary(effect => effect.Id, ToEffect);

    public static readonly SoundPlayer.PlayListElement[] PlayList =
        [.. Tunes.All.Select(tune => new SoundPlayer.PlayListElement(tune.Name, new AudioClip(tune.Name, () => Samples(tune.Render()))))];

    private static SoundPlayer.Effect ToEffect(Effect effect) => new(
        effect.Id,
        [.. Enumerable.Range(0, effect.Takes).Select(take => new AudioClip(effect.Id, () => Samples(effect.Make((uint)take))))],
        effect.Rises);

    private static (float[] Left, float[] Right) Samples(Clip clip) => (clip.Left, clip.Right);
}
