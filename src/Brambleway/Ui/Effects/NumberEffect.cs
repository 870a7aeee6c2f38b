/*
 * Shows a number that rises .75 world units from a point while it fades, then hides it. Build
 * hangs this component and its follower on one element, which Play needs as its Object. Play ends
 * the former run, then sets text, sound, place and carrier before it starts the tweens; the end of
 * the fade deactivates the container, as Stop does at once.
 */
using System.Numerics;
using Art;
using Brambleway;
using Engine;
using Vesk.Util;

namespace Vesk.Effect;

/// <summary>A rising number.</summary>
public sealed class NumberEffect : Component
{
    private const int Highest = 99;
    private const float Rise = .75f;

    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private readonly Label digits = new("Number", size: 110) { Wraps = false, Color = Theme.Paper, Rim = Theme.Free.Line() };
    private readonly Row container = new("Container") { Wide = false, Tall = false, Gap = Gaps.S };
    private readonly Follower follower = new();

    public Element Build()
    {
        container.Add(digits);
        return new("NumberEffect") { Components = [this, follower], Children = [container] };
    }

    /// <param name="carrier">The number moves with it, if there is one.</param>
    public void Play(Vector2 to, int number, float duration = 1.4f, SceneObject? carrier = null)
    {
        Stop();
        // 150 is shown as 99, and -3 as 0.
        digits.Text = $"{Math.Clamp(number, 0, Highest)}";
        soundPlayer.PlayOneShotEffect(SoundId.NumberShow);
        container.Active = true;
        container.Scale = Vector2.One;
        container.Punch(.08f, .16f * duration);
        Object.WorldPosition = to;
        container.Position = default;
        follower.Join(carrier);
        // The tween moves the container within its parent, so the world target is converted, and
        // only after the object has been placed.
        container.MoveTo(Object.FromWorld(to + new Vector2(0, Rise)), duration);
        container.Opacity = 0;
        container.FadeTo(1, duration).By(Fading.InAndOut).OnEnd(() => container.Active = false);
    }

    public void Stop()
    {
        container.StopTweens();
        container.Active = false;
    }

    protected override void Created() => container.Active = false;
}
