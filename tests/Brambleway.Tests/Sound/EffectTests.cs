using Sound;
using Sounds;

namespace Brambleway.Tests;

public sealed class EffectTests
{
    /// <summary>Checks all effects, and lists every fault.</summary>
    [Fact]
    public void Every_effect_is_clean_and_none_is_like_another()
    {
        var all = Effects.All.AsParallel().AsOrdered()
            .Select(effect => Enumerable.Range(0, effect.Takes).Select(take => Measure(effect, take)).ToList())
            .ToList();

        Assert.Empty(all.SelectMany(takes => takes).SelectMany(Faults));
        Assert.Empty(
            from one in all
            from other in all
            where string.CompareOrdinal(one[0].Name, other[0].Name) < 0 && one[0].Distance(other[0]) < .12f
            select $"{one[0].Name} sounds like {other[0].Name}");
    }

    private static Facts Measure(Effect effect, int take) => Facts.Of(effect.Id, effect.Make((uint)take));

    private static IEnumerable<string> Faults(Facts sound)
    {
        var loops = sound.Name == "icecream_machine_extract";
        if (!loops && sound.Edge > .001f)
            yield return $"{sound.Name} clicks at its edge ({sound.Edge:0.000})";
        if (sound.Peak > .71f)
            yield return $"{sound.Name} peaks at {sound.Peak:0.00}";
        if (sound.Loudness is < -27 or > -13.5f)
            yield return $"{sound.Name} has {sound.Loudness:0.0} LUFS";
        if (sound.Lost > 6)
            yield return $"{sound.Name} loses {sound.Lost:0.0} dB on a laptop";
        if (sound.Seconds > 3)
            yield return $"{sound.Name} takes {sound.Seconds:0.0} s";
        if (sound.Pure > .8f && sound.Flat > .4f)
            yield return $"{sound.Name} beeps";
    }
}
