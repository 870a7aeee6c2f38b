using Art;
using Engine;

namespace Brambleway;

/// <summary>An animation that a pet may play on any furniture.</summary>
public sealed class NormalPetAnimation(Pose pose) : PetAnimation(pose)
{
    [Inject] private readonly Season season = null!;

    /// <summary>Where a pet watches a butterfly, it watches a snowflake in winter.</summary>
    protected override void Updated(float seconds) =>
        View.Actor.Prop = season.IsWinter && View.Actor.Pose == Pose.Back ? Prop.Snowflake : Prop.Usual;
}
