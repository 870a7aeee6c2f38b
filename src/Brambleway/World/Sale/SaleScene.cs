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

    /// <summary>The length of a dash, and the gap after it.</summary>
    private static readonly Vector2 Dash = new(.55f, .5f);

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
        return new("SaleSign")
        {
            Active = false,
            Position = Land.InWorld(Towards(yard.Slot.Y, yard.Ring, isBehind), Towards(yard.Slot.X, yard.Ring, isBehind)),
            Components = [new SaleSign()],
            Children =
            [
                new("Shadow") { Components = [new Picture(look.Shadow) { Order = SignOrder }] },
                new("Board")
                {
                    Components = [new Picture(look.Body) { Order = SignOrder }, new HitArea(TouchShape), new TouchSelectable()],
                    Children = [Price()],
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

    /// <summary>Shows how large the land is: a dashed line on the grass, inside the stones of its edge and below the plants.</summary>
    public static SceneObject GuideLines(SceneObject plants)
    {
        const float near = Lots.Path + .8f, far = Yard.Size - near, round = 2;
        const int steps = 6;
        var corners = new[] { (far - round, far - round), (near + round, far - round), (near + round, near + round), (far - round, near + round) };
        Vector2[] points = [.. corners.SelectMany((corner, quarter) => Enumerable.Range(0, steps + 1).Select(step =>
        {
            var (sin, cos) = MathF.SinCos((quarter + (float)step / steps) * MathF.PI / 2);
            return Land.InWorld(corner.Item1 + cos * round, corner.Item2 + sin * round);
        }))];
        return new("GuideLines")
        {
            Active = false,
            Components =
            [
                new Line([.. points, points[0]]) { Order = LineOrder, Width = .24f, Dash = Dash, Tint = Tone.Pine.Opacity(.45f) },
                new Line([.. points, points[0]]) { Order = LineOrder + 1, Width = .14f, Dash = Dash, Tint = Tone.Sun.Light(.55f) },
            ],
            Children = [plants],
        };
    }

    /// <summary>The cell along one side: at the end towards the middle of the park, or where the stand and the buttons leave it in sight.</summary>
    private static float Towards(float slot, int ring, bool isBehind) =>
        slot == ring ? Last : slot == -ring ? First : isBehind ? 4.6f : 15;

    private static Layers Price()
    {
        var room = Art.SaleSign.Price;
        return new("Price")
        {
            Position = new Vector2(room.MidX, -room.MidY) * Land.Unit,
            Scale = new(Land.Unit),
            Width = room.Width,
            Height = room.Height,
            Components = [new Canvas { Order = SignOrder + 1 }],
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
