using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Touch;

namespace Brambleway;

/// <summary>Builds the objects that offer a yard for sale in the editor. Positions are relative to the yard's back corner.</summary>
public sealed class SaleScene(SpriteCache spriteCache)
{
    /// <summary>The plants of lots for sale, which are drawn again over the lines.</summary>
    public const int PlantOrder = LineOrder + 10;

    /// <summary>Above everything that stands in the yards, so that no tree hides the price.</summary>
    private const int SignOrder = 9500;

    private const int LineOrder = 800;

    /// <summary>Larger than the board, so that it is easy to tap.</summary>
    private static readonly Vector2[] TouchShape = [new(-1.2f, -.9f), new(1.2f, -.9f), new(1.2f, 1), new(-1.2f, 1)];

    private readonly ItemLook look = new(spriteCache, "SaleSign", Art.SaleSign.Item);

    public SceneObject Sign(Yard yard)
    {
        var corner = Art.SaleSign.PlaceOn(((int)yard.Slot.X, (int)yard.Slot.Y), yard.Ring);
        var (board, shadow) = (new Picture(look.Body) { Order = SignOrder }, new Picture(look.Shadow) { Order = SignOrder });
        var amount = new Label("Amount", size: 34) { Wraps = false, Inset = 0 };
        var price = Price(amount);
        var white = spriteCache.Get("SaleSign/InSnow", Art.SaleSign.Item.RenderInSnow, ItemLook.Unit, Layer.World);
        var snow = SettledSnow.Build(() => white, SignOrder + 1);
        return new("SaleSign")
        {
            Active = false,
            Position = Land.InWorld(corner.X, corner.Y),
            Components = [new SaleSign(board, snow.Get<Picture>(), shadow, price, amount, isBeforeYard: yard.Slot.X + yard.Slot.Y < 0)],
            Children =
            [
                new("Shadow") { Components = [shadow] },
                new("Board") { Components = [board, new HitArea(TouchShape), new TouchSelectable()], Children = [snow, price] },
            ],
        };
    }

    /// <summary>What moves on a lot, shown only while its ring is for sale. Plants are part of the lot's picture.</summary>
    public SceneObject Props(Yard yard) => new("Props")
    {
        Position = Land.InWorld(Yard.Size / 2f, Yard.Size / 2f),
        Children =
        [
            Butterfly.Build(spriteCache, (int)yard.Id, default),
            .. GardenThings.On(yard, spriteCache),
            .. NeighbourScene.On(yard, spriteCache),
        ],
    };

    /// <summary>Shows how large the land is: a low rope on pegs, inside the stones of its edge and below the plants.</summary>
    public SceneObject GuideLines(SceneObject plants)
    {
        const float near = Lots.HalfPath + .8f, far = Yard.Size - near, round = 1.5f;
        const int spans = 5;
        ((float X, float Y) From, (float X, float Y) To)[] sides =
        [
            ((near + round, near), (far - round, near)),
            ((far, near + round), (far, far - round)),
            ((far - round, far), (near + round, far)),
            ((near, far - round), (near, near + round)),
        ];
        Vector2[] feet = [.. sides.SelectMany(side => Enumerable.Range(0, spans + 1).Select(i =>
            Vector2.Lerp(Land.InWorld(side.From.X, side.From.Y), Land.InWorld(side.To.X, side.To.Y), (float)i / spans)))];
        var ropes = feet.Select((foot, i) => Rope(foot, feet[(i + 1) % feet.Length])).GroupBy(static rope => rope.Way, static rope => rope.Foot);
        return new("GuideLines")
        {
            Active = false,
            Components =
            [
                .. ropes.Select(rope => new SaleFence(RopeSprite(rope.Key), [.. rope]) { Order = LineOrder }),
                new SaleFence(SignSprites.InPark(spriteCache, Art.SaleSign.Peg, cells: 1.25f), feet) { Order = LineOrder + 1 },
            ],
            Children = [plants],
        };
    }

    /// <summary>
    /// The peg at which a piece of rope begins, and the way to the next in pixels of the drawing: to the right or straight down, so that
    /// opposite sides of a yard show the same picture.
    /// </summary>
    private static (Vector2 Foot, (int X, int Y) Way) Rope(Vector2 foot, Vector2 next)
    {
        var way = (next - foot) / Land.Unit;
        var (x, y) = ((int)MathF.Round(way.X), (int)MathF.Round(-way.Y));
        return x < 0 || (x == 0 && y < 0) ? (next, (-x, -y)) : (foot, (x, y));
    }

    private Sprite RopeSprite((int X, int Y) way) => spriteCache.Get(
        $"SaleRope {way}", scale => Art.SaleSign.Rope(new(way.X, way.Y), scale), Land.Unit, Layer.World);

    private static Layers Price(Label amount)
    {
        var room = Art.SaleSign.Price;
        return new("Price")
        {
            Position = new Vector2(room.MidX, -room.MidY) * Land.Unit,
            Scale = new(Land.Unit),
            Width = room.Width,
            Height = room.Height,
            Components = [new Canvas { Order = SignOrder + 2 }],
            Children =
            [
                amount,
                new Label("Title", Language.Id.ForSale.Text(), 32)
                {
                    Wraps = false,
                    Color = Theme.Paper,
                    Width = 160,
                    Height = 40,
                    Pin = new(.5f, 1, -room.MidX, 42),
                },
            ],
        };
    }
}
