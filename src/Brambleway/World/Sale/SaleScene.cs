using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Touch;

namespace Brambleway;

/// <summary>Builds the objects that offer a yard for sale in the editor. Positions are relative to the yard's back corner.</summary>
public sealed class SaleScene(SpriteCache spriteCache)
{
    /// <summary>The sorting orders below and above everything that stands in the yards.</summary>
    private const int OrderBehind = 980;
    private const int OrderBefore = 9500;

    private const int LineOrder = 800;

    /// <summary>The first and the last cell in which the sign stands on the grass of a lot, behind the path.</summary>
    private const float First = 1.3f;
    private const float Last = Yard.Size - 2 - First;

    /// <summary>Larger than the board, so that it is easy to tap.</summary>
    private static readonly Vector2[] TouchShape = [new(-1.3f, -.8f), new(1.3f, -.8f), new(1.3f, 1.7f), new(-1.3f, 1.7f)];

    private readonly ItemLook look = new(spriteCache, "SaleSign", Art.SaleSign.Item);

    /// <summary>Stands at the edge towards the middle of the park, where the player sees it first.</summary>
    public SceneObject Sign(Yard yard)
    {
        var isBehind = yard.Slot.X + yard.Slot.Y > 0;
        var order = isBehind ? OrderBehind : OrderBefore;
        return new("SaleSign")
        {
            Active = false,
            Position = Land.InWorld(Towards(yard.Slot.Y, yard.Ring, isBehind), Towards(yard.Slot.X, yard.Ring, isBehind)),
            Components = [new SaleSign()],
            Children =
            [
                new("Shadow") { Components = [new Picture(look.Shadow) { Order = order }] },
                new("Board")
                {
                    Components = [new Picture(look.Body) { Order = order }, new HitArea(TouchShape), new TouchSelectable()],
                    Children = [Price(order + 1)],
                },
            ],
        };
    }

    /// <summary>Props shown only while the lot's ring is for sale. Plants are part of the lot's picture.</summary>
    public SceneObject Props(Yard yard) => new("Props")
    {
        Position = Land.InWorld(Yard.Size / 2f, Yard.Size / 2f),
        Children = [Butterfly.Build(spriteCache, (int)yard.Id, default)],
    };

    /// <summary>Shows how large the land is.</summary>
    public static SceneObject GuideLines()
    {
        const float near = Lots.Path + .1f, far = Yard.Size - near, round = 1.2f;
        (float X, float Y)[] cells =
        [
            (near, near + round), (near + round * .3f, near + round * .3f), (near + round, near),
            (far - round, near), (far - round * .3f, near + round * .3f), (far, near + round),
            (far, far - round), (far - round * .3f, far - round * .3f), (far - round, far),
            (near + round, far), (near + round * .3f, far - round * .3f), (near, far - round),
        ];
        Vector2[] corners = [.. cells.Select(cell => Land.InWorld(cell.X, cell.Y))];
        return new("GuideLines")
        {
            Active = false,
            Components = [new Line([.. corners, corners[0]]) { Order = LineOrder, Width = .17f, Tint = Tone.Sun }],
        };
    }

    /// <summary>The cell along one side: at the end towards the middle of the park, or where the stand and the buttons leave it in sight.</summary>
    private static float Towards(float slot, int ring, bool isBehind) =>
        slot == ring ? Last : slot == -ring ? First : isBehind ? 4.6f : 15;

    private static Layers Price(int order)
    {
        var room = Art.SaleSign.Price;
        return new("Price")
        {
            Position = new Vector2(room.MidX, -room.MidY) * Land.Unit,
            Scale = new(Land.Unit),
            Width = room.Width,
            Height = room.Height,
            Components = [new Canvas { Order = order }],
            Children =
            [
                new Label("Amount", size: 34) { Wraps = false, Inset = 0 },
                new Label("Title", Language.Id.ForSale.Text(), 32)
                {
                    Wraps = false,
                    Color = Theme.Paper,
                    Width = 160,
                    Height = 40,
                    Pin = new(.5f, 1, -room.MidX, 46),
                },
            ],
        };
    }
}
