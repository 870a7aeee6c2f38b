using Engine;

namespace Vesk.Effect;

/// <summary>The failure effect: a heart breaks, tilted to a different side each time.</summary>
public sealed class TextAndBrokenHeartEffect(string soundId) : TextAndIconEffect(soundId)
{
    private const int Lean = 25;

    [Inject] private readonly Random random = null!;

    public override void Play()
    {
        base.Play();
        var heart = Container.Find("BrokenHeart");
        heart.Rotation = 0;
        heart.TurnTo((random.NextSingle() * 2 - 1) * Lean, .5f);
    }
}
