using System.Numerics;
using Engine;
using Vesk.UX;

namespace Brambleway;

/// <summary>Holds the ice cream, also under the nozzle, and leaves the screen while a finger or the guest has it.</summary>
public sealed class PlayerHand(SceneObject body, Sprite onCone, Sprite onCup) : Component
{
    private const float SlideSeconds = .16f;

    /// <summary>The share of a cone's length that shows above the grip.</summary>
    private const float GripDepth = .62f;

    /// <summary>In the machine the hand covers the tip, which would hang below the tray.</summary>
    private const float GripDepthInMachine = .78f;

    /// <summary>From the middle of a cup to its side at the height of the grip.</summary>
    private const float CupEdge = 1.32f;

    private static readonly Vector2 HiddenPlace = new(0, -14);

    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly IceCreamDragger dragger = null!;
    [Inject] private readonly Paw paw = null!;
    [Inject] private readonly IceCreamMachineHolder holder = null!;
    [Inject] private readonly UserHandedUX hands = null!;

    private Vector2 grip;
    private float shown;
    private float inMachine;

    private bool IsHolding => maker.MakingCone != null && !dragger.IsDragged && !paw.IsTaking && body.Position.Y < .5f;

    protected override void Created() => dragger.AddGrip(Object.Get<HitArea>());

    /// <summary>The kitchen opens. The player can change hands only outside it.</summary>
    protected override void Enabled()
    {
        shown = 0;
        Object.Scale = new(hands.Side, 1);
    }

    protected override void LateUpdated(float seconds)
    {
        var picture = Object.Get<Picture>();
        inMachine = Math.Clamp(inMachine + (holder.IsHolding ? seconds : -seconds) / SlideSeconds, 0, 1);
        if (IsHolding && maker.MakingConeInfo is { Shape: { } shape } cone)
        {
            var isCup = cone.Type == ConeType.Cup;
            var depth = isCup ? .6f : float.Lerp(GripDepth, GripDepthInMachine, inMachine);
            var place = new Vector2(isCup ? Object.Scale.X * CupEdge : 0, -depth * shape.Length / 100);
            grip = Object.Parent!.FromWorld(Vector2.Transform(place - new Vector2(0, MakingScene.MouthDepth), body.ToWorld));
            picture.Sprite = isCup ? onCup : onCone;
        }
        shown = Math.Clamp(shown + (IsHolding ? seconds : -seconds) / SlideSeconds, 0, 1);
        Object.Position = Vector2.Lerp(HiddenPlace, grip, shown * (2 - shown));
        picture.On = shown > 0;
        Object.Get<HitArea>().On = IsHolding && dragger.IsDraggable;
    }
}
