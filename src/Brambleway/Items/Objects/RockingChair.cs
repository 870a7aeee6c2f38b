using Engine;

namespace Brambleway;

/// <summary>Rocks as long as somebody sits on it.</summary>
public sealed class RockingChair : AttachableFurnitureGameObject
{
    private const float Lean = 4;
    private const float SwingSeconds = 1.1f;

    private Tween? swing;

    private SceneObject Rocker => Sprites.Group;

    public override void OnSpawned()
    {
        base.OnSpawned();
        Rest();
    }

    protected override void OnAttach()
    {
        base.OnAttach();
        Rest();
        Rocker.Rotation = -Lean;
        swing = Rocker.RotateTo(Lean, SwingSeconds).By(Easing.InOutSine).Loop(swings: true);
    }

    protected override void OnDetach()
    {
        base.OnDetach();
        Rest();
    }

    /// <summary>The chair may still be sinking to the ground.</summary>
    private void Rest()
    {
        swing?.Stop();
        Rocker.Rotation = 0;
    }
}
