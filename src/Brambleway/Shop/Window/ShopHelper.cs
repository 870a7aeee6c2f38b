using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Penny leans over her desk below the tabs of a wide shop. A narrow one has no room for her.</summary>
public sealed class ShopHelper : Layers
{
    private const float PennyHeight = 400;

    public ShopHelper()
        : base(nameof(ShopHelper))
    {
        var penny = new Actor(Helpers.Penny, Pose.Peek) { Facing = Facing.Front, Costumes = Helpers.PennyUniform };
        Floats = true;
        Clips = true;
        IsTouchable = false;
        Pin = new(0, 0);
        Height = ShopDesk.Height + PennyHeight;
        Children =
        [
            Part(penny, AnimalPart.Behind),
            new Drawing(nameof(ShopDesk), ShopDesk.Draw),
            Part(penny, AnimalPart.Front),
            new Drawing("Register", 240, 200, static (pen, box) => pen.At(box.MidX, box.Bottom, 0, 1, () => ShopDesk.Register(pen)))
            {
                Pin = new(1, 0, -24, ShopDesk.Height - 14),
            },
        ];
    }

    protected override Vector2 Measure(float room) =>
        Sheet.RailIn(room) is var (_, right) ? new(right, 0) : default;

    private static AnimalImage Part(Actor penny, AnimalPart part) =>
        new(penny, PennyHeight, part) { Pin = new(.5f, 0, -90, ShopDesk.Height) };
}
