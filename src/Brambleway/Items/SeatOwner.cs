using Art;
using SkiaSharp;
using Owner = Brambleway.AttachableFurnitureGameObject.SlotType;

namespace Brambleway;

/// <summary>Who may take a seat: everybody, cats or dogs, or a single friend.</summary>
public readonly record struct SeatOwner(Owner Type, string Breed = "")
{
    private const float Radius = 34;

    public static SeatOwner Of(FurnitureScriptableDictionary.Value furniture, int seat) => furniture.SlotType switch
    {
        Owner.Private => new(Owner.Private, $"{furniture.OwnerPet![seat]}"),
        Owner.Species => new(Owner.Species, furniture.OwnerSpecies == BreedScriptableDictionary.Species.Cat ? "Tabby" : "Brandy"),
        _ => new(Owner.AllPet),
    };

    /// <summary>A round badge, about 70 wide around (0, 0).</summary>
    public void Draw(Pen pen)
    {
        var owner = this;
        using var badge = Paths.Oval(0, 0, Radius, Radius);
        pen.Shadow(badge, .25f, 5);
        pen.Fill(badge, Theme.Paper, Theme.Page);
        pen.Inside(badge, () => pen.At(0, 0, 0, .6f, () => owner.DrawOwner(pen)));
        pen.Line(badge, Theme.Go.Line(), 3);
    }

    /// <summary>A friend is shown as it is, a species only as a shape.</summary>
    private void DrawOwner(Pen pen)
    {
        if (Type == Owner.AllPet)
        {
            Icons.Paw(pen);
            return;
        }
        var animal = new Animal(Breeds.Get(Breed), Pose.Lean);
        using var paint = new SKPaint();
        if (Type == Owner.Species)
            paint.ColorFilter = SKColorFilter.CreateBlendMode(Tone.Clay, SKBlendMode.SrcIn);
        pen.Canvas.SaveLayer(paint);
        pen.At(0, 58, 0, .96f, () => animal.Draw(pen));
        pen.Canvas.Restore();
    }
}
