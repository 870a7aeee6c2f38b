using SkiaSharp;

namespace Art;

/// <summary>Draws a costume without its wearer: alone for a shelf, or on a plain figure of its breed.</summary>
public sealed class CostumeDisplay(Costume costume, Breed breed)
{
    private static readonly SKRect Bounds = new(-130, -190, 130, 110);

    /// <summary>Clothes go on a hanger, everything else on a peg.</summary>
    public bool IsGarment => (costume.Body ?? costume.Cloak ?? costume.Waist) != null && costume.Back == null;

    private bool HasTorso => (costume.Body ?? costume.Cloak ?? costume.Neck ?? costume.Chest ?? costume.Back) != null;

    public (SKImage Image, SKPoint Pivot) RenderAlone(float scale) => Finish.Render(Bounds, scale, canvas =>
    {
        var pen = new Pen(canvas);
        DrawTorso(pen);
        pen.At(0, HasTorso ? -44 : 0, 0, 1, () => DrawHead(pen));
    });

    /// <summary>On a plush toy of its breed, turned if the costume is worn on the back.</summary>
    public (SKImage Image, SKPoint Pivot) RenderOnFigure(float scale) =>
        new Animal(breed.AsPlush(), Pose.Model, costume, new(Joy: 1)) { Facing = costume.Back == null ? Facing.Front : Facing.Left }.Render(scale);

    /// <summary>The neck lies at (0, 0).</summary>
    private void DrawTorso(Pen pen)
    {
        Put(pen, costume.Back, 0, 18);
        Cut(pen, costume.Cloak, Paths.Poly(9, -20, -3, 20, -3, 46, 56, 0, 61, -46, 56), 28, 1.2f);
        if (costume.Back == null)
        {
            foreach (var side in Paths.Sides)
                pen.At(20 * side, 3, -48 * side, 1.3f, 1, () => Cut(pen, costume.Sleeve, Paths.Rect(-7, 0, 14, 28, 4), 0));
            Cut(pen, costume.Body, Paths.Poly(6, -24, 0, -11, -3, 0, 7, 11, -3, 24, 0, 29, 54, -29, 54), 26);
            pen.At(0, 28, 0, 1, () => costume.Front?.Invoke(pen, breed));
        }
        Put(pen, costume.Waist, 0, 38);
        foreach (var side in Paths.Sides)
            Put(pen, costume.Shoe, 13 * side, HasTorso ? 66 : 0);
        Put(pen, costume.Neck, 0, 0);
        Put(pen, costume.Chest, 0, 9);
    }

    private void DrawHead(Pen pen)
    {
        if (costume.HoodShape is { } hood)
        {
            Cut(pen, costume.Hood, hood, 0);
            DrawDummyFace(pen, Paths.Oval(0, 9, 37, 32));
        }
        else if (costume.Face != null)
        {
            DrawDummyFace(pen, Paths.Oval(0, 6, 47, 37));
        }
        Put(pen, costume.HoodTrim, 0, 0);
        Put(pen, costume.Mouth, 0, 0);
        Put(pen, costume.Face, 0, 17);
        Put(pen, costume.Eyes, 0, 4);
        Put(pen, costume.NearEar, -6, -26);
        pen.At(0, 0, 0, -1, 1, () => Put(pen, costume.FarEar, -6, -26));
        Put(pen, costume.Cap ?? costume.Hat, 0, costume.Hood == null && HasTorso ? 24 : -32);
    }

    private static void DrawDummyFace(Pen pen, SKPath outline)
    {
        pen.Shape(outline, Tone.Cream, Costume.LineWidth);
        foreach (var side in Paths.Sides)
            pen.Stroke(Tone.Wood, 2.2f, 9 * side, 6, 15 * side, 10, 21 * side, 6);
        pen.Stroke(Tone.Wood, 2.2f, -5, 20, 0, 23, 5, 20);
    }

    private void Put(Pen pen, Action<Pen, Breed>? slot, float x, float y)
    {
        if (slot != null)
            pen.At(x, y, 0, 1, () => Finish.Outlined(pen.Canvas, 1.1f, Bounds, () => slot(pen, breed)));
    }

    /// <summary>Cuts a slot's cloth to a shape; the cloth's middle lies at the given height.</summary>
    private void Cut(Pen pen, Action<Pen, Breed>? cloth, SKPath shape, float middle, float size = 1)
    {
        if (cloth == null)
            return;
        var outline = costume.Woolly ? Paths.Fluffy(shape, 13, .3f) : shape;
        Finish.Outlined(pen.Canvas, 1.5f, Bounds, () => pen.Inside(outline, () => pen.At(0, middle, 0, size, () => cloth(pen, breed))));
    }
}
