using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>
/// Builds the actors, props and texts of commercials. Positions are in drawing units from the centre, with y downwards.
/// </summary>
public static class AdCast
{
    /// <summary>An animal standing at the given position.</summary>
    public static Element Star(Actor actor, float size, AnimalPart part = AnimalPart.Whole) =>
        new AnimalImage(actor, size, part) { Pivot = new(.5f, 0) };

    public static Actor Role(Breed breed, Pose pose, params Costume.Id[] costumes)
    {
        var actor = new Actor(breed, pose) { Facing = Facing.Front, Mood = Mood.Happy };
        actor.Wear(costumes);
        return actor;
    }

    /// <summary>An animal that leans over the upper edge of something, which lies at the height of the group's place.</summary>
    public static Element Leaning(Actor actor, float size, Element behind, Element edge, float x = 0) =>
        Group(behind, Star(actor, size, AnimalPart.Behind).At(x, 0), edge, Star(actor, size, AnimalPart.Front).At(x, 0));

    /// <summary>A drawing within the given distance of its (0, 0).</summary>
    public static Element Part(Action<PosterPen> draw, float reach = 560) => new PosterSprite(draw, new(-reach, -reach, reach, reach));

    public static Element Group(params Element[] parts) => new("Group") { Width = 0, Height = 0, Children = parts };

    public static Label Logo(Language.Id brand, float size, float width, SKColor color, SKColor rim, AdLettering? lettering = null) =>
        new("Brand", brand.Text(), size)
        {
            Width = width,
            Height = size * 1.5f,
            Wraps = false,
            Color = color,
            Rim = rim,
            Shadow = rim,
            Components = lettering == null ? [] : [lettering],
        };

    public static Label Slogan(Language.Id words, float width, float height, SKColor color) =>
        new("Slogan", words.Text(), 56) { Width = width, Height = height, Color = color, LineHeight = 1.14f };

    /// <summary>A round, pulsing sticker with the small print.</summary>
    public static Element Sticker(Language.Id words, SKColor color, int points, float angle) =>
        new Drawing($"AdSticker {color} {points}", 290, 290, (pen, box) => PaintSticker(new(pen.Canvas), box, color, points))
        {
            Rotation = angle,
            Components = [new Pulse(.04f)],
            Children = [new Label("Words", words.Text(), 60) { Width = 214, Height = 160, LineHeight = 1.05f }],
        };

    public static Element At(this Element element, float x, float y, float angle = 0)
    {
        element.AnchoredPosition = new(x, -y);
        if (angle != 0)
            element.Rotation = angle;
        return element;
    }

    /// <summary>The path gives x, y and the angle for each second.</summary>
    public static Element Along(this Element element, Func<float, (float X, float Y, float Angle)> path) => element.Moved((moved, time) =>
    {
        var (x, y, angle) = path(time);
        moved.At(x, y).Rotation = angle;
    });

    public static Element Moved(this Element element, Action<Element, float> move)
    {
        element.Add(new AdMotion(move));
        return element;
    }

    /// <summary>Copies that leave a point one after the other, grow on their way and shrink away at its end.</summary>
    public static IEnumerable<Element> Stream(int count, float seconds, SKPoint from, SKPoint to, Func<Element> make) =>
        Enumerable.Range(0, count).Select(i => make().Moved((copy, time) =>
        {
            var share = (time / seconds + (float)i / count) % 1;
            copy.At(float.Lerp(from.X, to.X, share) + 24 * MathF.Sin(share * 7 + i), float.Lerp(from.Y, to.Y, share));
            copy.Scale = new(MathF.Min(.4f + share * .7f, 8 * MathF.Min(share, 1 - share) + .01f));
        }));

    public static float Hop(float time) => MathF.Abs(MathF.Sin(time * MathF.PI));

    private static void PaintSticker(PosterPen pen, SKRect box, SKColor color, int points) => pen.At(box.MidX, box.MidY, 0, 1, () =>
    {
        pen.Shadow(4, 10, 140, 140, .2f);
        pen.Solid(points > 16 ? Paths.Star(156, .84f, points) : Paths.Petals(0, 0, 145, points, .12f), color);
    });
}
