using Art;
using SkiaSharp;
using static Brambleway.BreedScriptableDictionary;

namespace Brambleway;

/// <summary>The badge that shows who may take a seat: everybody, cats or dogs, or a single friend.</summary>
public readonly record struct SeatBadge(SeatRule Rule)
{
    private const float Radius = 34;

    /// <summary>Keeps a cat's ears within the badge.</summary>
    private const float SignScale = .85f;

    private static readonly SKColor Cocoa = Tone.Hex("8A4B22");

    public static SeatBadge Of(FurnitureScriptableDictionary.Value furniture, int seat) => new(furniture.SeatAt(seat));

    /// <summary>A round badge, about 70 wide around (0, 0).</summary>
    public void Draw(Pen pen)
    {
        var owner = this;
        using var badge = Paths.Oval(0, 0, Radius, Radius);
        pen.Shadow(badge, .25f, 5);
        pen.Fill(badge, Theme.Lawn.Light(.3f), Theme.Lawn);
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

    /// <summary>A species has a sign, since a portrait would stand for a single friend.</summary>
    private void DrawOwner(Pen pen)
    {
        if (Rule.OwnerPet is { } breed)
            pen.At(0, 58, 0, .96f, () => new Animal(Breeds.Get($"{breed}"), Pose.Lean).Draw(pen));
        else if (Rule.OwnerSpecies == Species.Cat)
            pen.At(0, 0, 0, SignScale, () => BalloonArt.Cat(pen));
        else if (Rule.OwnerSpecies == Species.Dog)
            pen.At(0, 0, 0, SignScale, () => BalloonArt.Dog(pen));
        else
            Icons.Paw(pen);
    }
}
