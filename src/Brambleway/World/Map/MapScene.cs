using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The map as the player sees it: paths lead from the park to the places of the wild animals.</summary>
public static class MapScene
{
    public const float Height = 800;

    private const string Unknown = "???";

    /// <summary>Seen from the middle of the map, with y downwards.</summary>
    private static readonly Spot[] Spots =
    [
        new(Areas.Id.WindBlowBench, Language.Id.AreaWindBlowBench.Text(), Art.Wildlife.WindBlowBench, -400, -190),
        new(Areas.Id.Fountain, Language.Id.AreaFountain.Text(), Art.Wildlife.Fountain, -140, -240),
        new(Areas.Id.Gazebo, Language.Id.AreaGazebo.Text(), Art.Wildlife.Gazebo, 140, -240),
        new(Areas.Id.DogStatue, Language.Id.AreaDogStatue.Text(), Art.Wildlife.DogStatue, 400, -190),
        new(Areas.Id.Pond, Language.Id.AreaPond.Text(), Art.Wildlife.Pond, -405, 50),
        new(Areas.Id.Busking, Language.Id.AreaBusking.Text(), Art.Wildlife.Busking, 405, 50),
        new(Areas.Id.NomadCatArea1, Unknown, Furnishings.All["Tent"], -290, 270),
        new(Areas.Id.Lake, Language.Id.AreaLake.Text(), Art.Wildlife.BigLake, 0, 290),
        new(Areas.Id.NomadDogArea1, Unknown, Furnishings.All["WoodenWagon"], 290, 270),
    ];

    /// <summary>What grows between the places, from back to front.</summary>
    private static readonly (string Name, float X, float Y)[] Growth =
    [
        ("Birch", -268, -300), ("AppleTree", 268, -290), ("Tulips", -10, -330), ("RoseBush", -530, -60), ("Bush", 525, -70),
        ("CherryTree", -230, -70), ("LemonTree", 225, -70), ("Lavender", -520, 180), ("Daisies", 520, 190),
        ("Fir", -480, 230), ("Bush", -150, 190), ("Daisies", 150, 190), ("Fir", 470, 240), ("Fir", 520, 280),
    ];

    public static Element Build() => new Layers("Map")
    {
        Pin = new(.5f, 0),
        Wide = true,
        Height = Height,
        Components = [new Map()],
        Children =
        [
            new Drawing("MapGround", Paint)
            {
                Name = "Container",
                Components = [new HitArea()],
                Children =
                [
                    .. Spots.Select(Place),
                    new MapPlace("HomeFastTravelButton", Language.Id.AreaMy.Text(), Stands.Green, 290)
                    {
                        Pin = new(.5f, .5f, 0, 10),
                        Components = [new FastTravelButton(Areas.Id.My)],
                    },
                ],
            },
        ],
    };

    private static MapPlace Place(Spot spot) => new($"{spot.Id}", spot.Words, spot.Drawing, 210, spot.Words == Unknown)
    {
        Pin = new(.5f, .5f, spot.X, -spot.Y),
        Components = [new FastTravelButton(spot.Id)],
    };

    private static void Paint(Pen pen, SKRect box)
    {
        // The lower corners lie below the screen.
        using var land = Bodies.Round(box with { Bottom = box.Bottom + 80 }, 64);
        pen.Shadow(land, .3f, 10);
        pen.Fill(land, Tone.Leaf.Light(.55f), Tone.Leaf.Light(.3f));
        pen.Inside(land, () => pen.At(box.MidX, box.MidY, 0, 1, () =>
        {
            foreach (var spot in Spots)
                DrawPath(pen, spot, Tone.Sand.Shade(.25f), 42);
            foreach (var spot in Spots)
                DrawPath(pen, spot, Theme.Page, 32);
            foreach (var spot in Spots)
                DrawClearing(pen, spot.X, spot.Y + 14, 112);
            DrawClearing(pen, 0, 40, 130);
            foreach (var (name, x, y) in Growth)
                DrawPlant(pen, name, x, y);
        }));
        pen.Line(land, Theme.Paper, 16);
        pen.Line(land, Theme.Page.Line(), 4);
    }

    private static void DrawPath(Pen pen, Spot spot, SKColor color, float width) =>
        pen.Stroke(color, width, 0, 40, spot.X * .5f + spot.Y * .08f, spot.Y * .55f + 20, spot.X, spot.Y + 40);

    /// <summary>The ground on which a place lies, where the path ends.</summary>
    private static void DrawClearing(Pen pen, float x, float y, float radius)
    {
        pen.Oval(x, y + 5, radius, radius * Grid.Flatness, Tone.Leaf.Shade(.2f));
        pen.Oval(x, y, radius, radius * Grid.Flatness, Theme.Lawn.Light(.3f));
    }

    private static void DrawPlant(Pen pen, string name, float x, float y)
    {
        using var plant = new Recording(Scenery.All[name]);
        pen.At(x, y, 0, .5f, () =>
        {
            plant.DrawShadow(pen.Canvas);
            plant.DrawBody(pen.Canvas);
        });
    }

    private sealed record Spot(Areas.Id Id, string Words, Item Drawing, float X, float Y);
}
