using Art;
using SkiaSharp;
using Owner = Brambleway.AttachableFurnitureGameObject.SlotType;

namespace Brambleway;

/// <summary>The badge that shows who may take a seat: everybody, cats or dogs, or a single friend. <see cref="SeatRule"/> decides it.</summary>
public readonly record struct SeatBadge(Owner Type, string Breed = "")
{
    private const float Radius = 34;

    private static readonly SKColor Cocoa = Tone.Hex("8A4B22");

    public static SeatBadge Of(FurnitureScriptableDictionary.Value furniture, int seat) => furniture.SeatAt(seat) switch
    {
        { OwnerPet: { } breed } => new(Owner.Private, $"{breed}"),
        { OwnerSpecies: { } species } => new(Owner.Species, species == BreedScriptableDictionary.Species.Cat ? "Tabby" : "Brandy"),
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

    /// <summary>A pin that points at the seat, about 70 wide around (0, 0): in the park, a round badge would look like a button.</summary>
    public void DrawPin(Pen pen)
    {
        var owner = this;
        using var pin = Paths.Oval(0, -6, Radius, Radius).Op(Paths.Poly(4, -22, 17, 22, 17, 0, 46), SKPathOp.Union);
        using var window = Paths.Oval(0, -6, Radius - 8, Radius - 8);
        pen.Shape(pin, Cocoa.Light(.15f), 3);
        pen.Fill(window, Theme.Paper);
        pen.Inside(window, () => pen.At(0, -6, 0, .46f, () => owner.DrawOwner(pen)));
    }

    /// <summary>A specific breed is drawn in colour; one that represents its species is drawn in a single tone.</summary>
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
            paint.ColorFilter = OneTone.Between(Cocoa, Theme.Page);
        pen.Canvas.SaveLayer(paint);
        pen.At(0, 58, 0, .96f, () => animal.Draw(pen));
        pen.Canvas.Restore();
    }
}
