using Art;
using Engine;

namespace Brambleway;

/// <summary>The actors and props of commercials. A place is the middle of the lower edge, measured from the floor.</summary>
public static class AdCast
{
    public static Element Star(BreedScriptableDictionary.Key breed, Pose pose, float size, Facing facing = Facing.Left, Prop prop = Prop.Usual) =>
        new AnimalImage(new Actor(breed, pose) { Facing = facing, Prop = prop, Mood = Mood.Happy }, size);

    public static Element Piece(string name, float size, bool hasShadow = true) => new Photo($"Advertised {name} {hasShadow}", scale =>
    {
        if (hasShadow)
            return Furnishings.All[name].Render(scale * 3);
        using var recording = new Recording(Furnishings.All[name]);
        return recording.Render(scale * 3, canvas =>
        {
            recording.DrawBody(canvas);
            recording.DrawFrame(canvas, 0);
        });
    })
    {
        Width = size,
        Height = size,
    };

    public static Element At(this Element element, float x, float y)
    {
        (element.Pivot, element.AnchoredPosition) = (new(.5f, 0), new(x, AdSpot.FloorY + y));
        return element;
    }

    /// <summary>The path gives x, y and the angle for each second.</summary>
    public static Element Along(this Element element, Func<float, (float X, float Y, float Angle)> path)
    {
        element.Add(new AdMotion((moved, time) =>
        {
            var (x, y, angle) = path(time);
            moved.At(x, y).Rotation = angle;
        }));
        return element;
    }

    /// <summary>Copies that drift over the set, rising or falling by so many units a second.</summary>
    public static IEnumerable<Element> Drift(int count, float speed, Func<int, Element> make) => Enumerable.Range(0, count).Select(i =>
        make(i).Along(time => (i * 383 % 1000 - 500 + 30 * MathF.Sin(time * 2 + i), Wrap(i * 277 + time * speed, 900), 20 * MathF.Sin(time + i)))
            .Fading());

    public static float Hop(float time) => MathF.Abs(MathF.Sin(time * MathF.PI));

    public static float Wrap(float value, float length) => value - length * MathF.Floor(value / length);

    public static Element Cloud(float size) => new Drawing("AdCloud", size, size / 2, (pen, box) => pen.At(box.MidX, box.Bottom, 0, size / 100, () =>
    {
        pen.Rect(-48, -24, 96, 24, 12, Tone.White);
        pen.Oval(-16, -24, 18, 17, Tone.White);
        pen.Oval(12, -27, 22, 21, Tone.White);
    }));

    public static void Bubble(Pen pen)
    {
        using var ball = Paths.Oval(0, 0, 42, 42);
        pen.Fill(ball, Tone.White.Opacity(.4f));
        pen.Line(ball, Tone.White, 5);
        pen.Oval(-15, -17, 10, 7, Tone.White);
    }

    public static void Moon(Pen pen)
    {
        pen.Glow(0, 0, 50, Tone.Sun, .6f);
        pen.Oval(0, 0, 32, 32, Theme.Sunny);
        pen.Oval(-10, -8, 7, 7, Tone.Sun);
        pen.Oval(11, 10, 9, 9, Tone.Sun);
    }

    public static void Boat(Pen pen)
    {
        using var hull = Paths.Poly(5, -49, 24, 49, 24, 35, 48, -35, 48);
        pen.Shape(hull, Tone.Coral, 1);
        pen.Rect(-49, 22, 98, 6, 3, Tone.Cream);
        foreach (var x in (int[])[-20, 0, 20])
            pen.Oval(x, 37, 3.5f, 3.5f, Tone.Cream);
    }

    private static Element Fading(this Element element)
    {
        element.Add(new AdMotion(static (faded, _) => faded.Opacity = MathF.Min(1, 3 * Hop((faded.AnchoredPosition.Y - AdSpot.FloorY) / 900))));
        return element;
    }
}
