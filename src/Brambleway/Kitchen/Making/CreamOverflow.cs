/*
 * Lets one or more drips run down from the cone's rim over a given stretch. OverflowRandomly needs
 * the drip sprite set through Sprite beforehand, and the drips stay visible until Reset stops and
 * hides them.
 */
using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>The drips that run over the rim of the cone.</summary>
public sealed class CreamOverflow : Component
{
    private const float MinFromToDistance = .2f;

    /// <summary>Drips further out would hang beside the cone.</summary>
    private const float Reach = 1.3f;

    private static readonly Vector2 Heights = new(.48f, .9f);
    private static readonly Vector2 Scales = new(.8f, 1);

    [Inject] private readonly Random random = null!;

    public Sprite Sprite
    {
        set
        {
            foreach (var drip in Object.Children)
                drip.Get<Picture>().Sprite = value;
        }
    }

    public void Reset()
    {
        foreach (var drip in Object.Children)
        {
            drip.StopTweens();
            drip.Active = false;
        }
    }

    /// <summary>Between two points of the world.</summary>
    public void OverflowRandomly(Vector2 from, Vector2 to)
    {
        var across = new Vector2(Object.FromWorld(from).X, Object.FromWorld(to).X);
        // A stretch of .2 or less in local units gets no drips.
        if (MathF.Abs(across.Y - across.X) <= MinFromToDistance)
            return;
        // Next(3) gives 0 to 2, so three children yield one to three drips.
        foreach (var drip in Object.Children.Take(random.Next(Object.Children.Count) + 1))
        {
            var x = Math.Clamp(random.Within(across), -Reach, Reach);
            var scale = random.Within(Scales);
            drip.Active = true;
            // The parabola follows the rim: 0 in the middle, .169 higher at 1.3.
            drip.Position = new(x, x * x * .1f);
            drip.Scale = new(scale, 0);
            // Growth starts from zero height.
            drip.ScaleYTo(scale * random.Within(Heights) * 100 / Swirl.DripLength, 1.2f);
        }
    }
}
