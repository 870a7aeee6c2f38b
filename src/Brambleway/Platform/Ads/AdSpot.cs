using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>One commercial: its brand and slogan, the animal of its banner, and the set that it plays on.</summary>
public sealed record AdSpot(
    Language.Id Brand, Language.Id Slogan, BreedScriptableDictionary.Key Breed, SKColor Color, SKColor Floor, Func<Element[]> Cast)
{
    /// <summary>Where the cast stands, from the middle of the screen.</summary>
    public const float FloorY = -300;

    public bool IsOutdoors { get; init; }

    public Element Scene() => new Page(Color.Mix(Theme.Paper, .25f))
    {
        Name = "Scene",
        Children =
        [
            IsOutdoors ? new Drawing($"AdHills {Floor}", 1124, 620, PaintHills) { Pin = new(.5f, .5f, 0, 170) }
                : new Rays(Color.Light(.6f), 1700) { Pin = new(.5f, .5f, 0, 60) },
            new Drawing($"AdFloor {Floor}", 1124, 1300, PaintFloor) { Pin = new(.5f, .5f, 0, -730) },
            .. Cast(),
            new Label("Brand", Brand.Text(), 132)
            {
                Pin = new(.5f, .5f, 0, 700),
                Width = 1000,
                Height = 190,
                Wraps = false,
                Color = Theme.Paper,
                Rim = Color.Shade(.3f).Line(),
                Components = [new AdMotion(static (brand, time) => brand.Rotation = 3 + 2 * MathF.Sin(time * 2.5f))],
            },
        ],
    };

    private void PaintHills(Pen pen, SKRect box)
    {
        var far = Tone.Grass.Mix(Color, .55f);
        pen.Oval(170, box.Bottom, 520, 300, far);
        pen.Oval(960, box.Bottom, 480, 390, far.Light(.12f));
        pen.Oval(600, box.Bottom + 20, 620, 210, Tone.Leaf.Mix(Color, .4f));
    }

    private void PaintFloor(Pen pen, SKRect box)
    {
        using var floor = Paths.Rect(-20, 0, box.Width + 40, box.Height + 20, 0);
        pen.Fill(floor, Floor.Light(.15f), Floor.Shade(.2f));
        pen.Rect(-20, -5, box.Width + 40, 14, 0, Floor.Shade(.18f));
        pen.Oval(box.MidX, 220, 520, 150, Theme.Paper.Opacity(.22f));
        for (var i = 0; i < 26; i++)
            pen.Rect(i * 397 % 1080, 44 + i * 34, 50 + i % 3 * 26, 10, 5, Floor.Shade(.25f).Opacity(.4f));
    }
}
