/*
 * Builds a mark from a picture and a level text, which Show fills for one seat of a piece of
 * furniture. Show reduces the seating rule to a type and a breed and asks the studio for a sprite
 * under a name made of these two. Draw and DrawOwner paint it: a round badge with a paw, a flat
 * species shape or an animal in its own colours.
 */
using Art;
using Engine;
using SkiaSharp;
using Owner = Brambleway.AttachableFurnitureGameObject.SlotType;

namespace Brambleway;

/// <summary>
/// Shows over a seat who may sit there: everybody, cats or dogs, or a single friend. A text tells from which level on.
/// </summary>
public sealed class AttachableMark : Component
{
    /// <summary>Over whoever sits in the furniture.</summary>
    private const int Order = 200;

    private const float Radius = 34;

    [Inject] private readonly Studio studio = null!;

    private readonly Picture mark = new() { Order = Order };
    private readonly Label levelText = new("LevelText", size: Letter.Small) { Color = Theme.Paper, Rim = Theme.Text, Wraps = false };

    public static SceneObject Build()
    {
        var mark = new AttachableMark();
        return new("AttachableMark")
        {
            Components = [mark],
            Children =
            [
                new("Mark") { Components = [mark.mark] },
                new Element("Level")
                {
                    Position = new(0, -.5f),
                    Scale = new(ItemLook.Unit * .8f),
                    Components = [new Canvas { Order = Order + 1 }],
                    Children = [mark.levelText],
                },
            ],
        };
    }

    public void Show(FurnitureScriptableDictionary.Value furniture, int slotIndex)
    {
        // OwnerPet is set whenever the type is Private, but slotIndex must lie within it; the
        // other types ignore the index. One breed stands for a whole species.
        var (type, breed) = furniture.SlotType switch
        {
            Owner.Private => (Owner.Private, $"{furniture.OwnerPet![slotIndex]}"),
            Owner.Species => (Owner.Species, furniture.OwnerSpecies == BreedScriptableDictionary.Species.Cat ? "Tabby" : "Corgi"),
            _ => (Owner.AllPet, ""),
        };
        // The name must hold everything that Draw depends on, as in AttachableMark/Species/Tabby.
        // The level is not part of it, since the label writes that.
        mark.Sprite = studio.Get(
            $"AttachableMark/{type}/{breed}",
            scale => Finish.Render(new(-50, -50, 50, 50), scale, canvas => Draw(new Pen(canvas), type, breed)),
            ItemLook.Unit,
            Layer.World);
        levelText.Text = $"Lv. {furniture.RequiredPetLevel}";
    }

    private static void Draw(Pen pen, Owner type, string breed)
    {
        using var badge = Paths.Oval(0, 0, Radius, Radius);
        pen.Shadow(badge, .25f, 5);
        pen.Fill(badge, Theme.Paper, Theme.Page);
        pen.Inside(badge, () => pen.At(0, 0, 0, .6f, () => DrawOwner(pen, type, breed)));
        // Comes last, so that it covers the edge where the animal is cut off.
        pen.Line(badge, Theme.Go.Line(), 3);
    }

    /// <summary>A friend is shown as it is, a species only as a shape.</summary>
    private static void DrawOwner(Pen pen, Owner type, string breed)
    {
        if (type == Owner.AllPet)
        {
            Icons.Paw(pen);
            return;
        }
        using var paint = new SKPaint();
        if (type == Owner.Species)
            paint.ColorFilter = SKColorFilter.CreateBlendMode(Tone.Clay, SKBlendMode.SrcIn);
        // The filter acts on the finished layer at Restore: SrcIn keeps the alpha and replaces the
        // colours, so overlapping parts merge into one silhouette. Without a filter the animal
        // keeps its colours.
        pen.Canvas.SaveLayer(paint);
        pen.At(0, 62, 0, .8f, () => new Animal(Breeds.Get(breed), Pose.Lean).Draw(pen));
        pen.Canvas.Restore();
    }
}
