/*
 * Shows a heart and a percentage that rise and fade over the ice cream. Build makes the hidden
 * container and the component with its follower; a caller then chooses the topping with SetTopping
 * and calls Play, which restarts the animation even if one is running.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Effect;
using Vesk.Util;

namespace Brambleway;

/// <summary>Rises from a bonus topping and shows the chance of bonus hearts that its pieces give.</summary>
public sealed class AdsToppingEffect(Element container, Label percent) : Component
{
    private const float Rise = .75f;

    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private readonly Follower follower = new();
    /// <summary>
    /// Null until SetTopping is called, which must happen before the first Play.
    /// </summary>
    private BonusTopping topping = null!;

    public bool IsShowing => container.Active;

    public static Element Build()
    {
        var percent = new Label("Percent", size: 64) { Wraps = false, Color = Theme.Paper, Rim = Theme.Love.Line() };
        var container = new Row("Container")
        {
            Active = false,
            Wide = false,
            Tall = false,
            Gap = Gaps.S,
            Children = [new Icon(LuckyHeart, 76), percent],
        };
        var effect = new AdsToppingEffect(container, percent);
        return new("AdsToppingEffect") { Components = [effect, effect.follower], Children = [container] };
    }

    /// <param name="carrier">The chance moves with it.</param>
    public void Play(Vector2 to, int addedAmount, float duration, SceneObject carrier)
    {
        // With the default tuning 1 piece gives 40 + 20 = 60%, 2 give 80% and 3 give 100%.
        percent.Text = $"{topping.ChanceOf(addedAmount)}%";
        soundPlayer.PlayOneShotEffect(SoundId.ToppingBonus);
        // Ends the tweens of an earlier run before the state is reset, so that they do not go on
        // moving and fading the container.
        container.StopTweens();
        container.Active = true;
        container.Scale = Vector2.One;
        container.Opacity = 0;
        container.Punch(.05f, duration * .16f);
        Object.WorldPosition = to;
        container.Position = default;
        follower.Join(carrier);
        // The container's position is local to Object, so the target is converted from world
        // space, and only after Object has been moved to its start.
        container.MoveTo(Object.FromWorld(to + new Vector2(0, Rise)), duration);
        container.FadeTo(1, duration).By(Fading.InAndOut).OnEnd(() => container.Active = false);
    }

    public void Stop()
    {
        container.StopTweens();
        container.Active = false;
    }

    public AdsToppingEffect SetTopping(BonusTopping value)
    {
        topping = value;
        return this;
    }

    private static void LuckyHeart(Pen pen)
    {
        Icons.Heart(pen);
        pen.At(28, 26, 12, .5f, () => Currency.Clover(pen));
    }
}
