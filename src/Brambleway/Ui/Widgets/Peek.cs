using Art;
using Engine;

namespace Brambleway;

/// <summary>An animal that looks over the upper edge of a window, its paws on the frame.</summary>
public sealed class Peek : Element
{
    private const float AnimalSize = 2.5f;

    /// <summary>Where the animal hides before it rises.</summary>
    private const float Below = -420;

    private readonly Drawing animal;
    private readonly Drawing paws;

    /// <summary>The animal stands behind the window, so add this before it, and <see cref="Paws"/> after it.</summary>
    public Peek(Breed breed)
        : base("Peek")
    {
        var joy = new Motion(Joy: 1);
        animal = Above($"Peek {breed.Key}", pen => new Animal(breed, Pose.Lean, Motion: joy).Draw(pen));
        paws = Above($"Peek paws {breed.Key}", pen => Rig.DrawPaws(pen, breed, Pose.Lean, joy));
        (Width, Height) = (0, 0);
        paws.AnchorMin = paws.AnchorMax = new(.5f, 1);
        Add(animal);
    }

    public Element Paws => paws;

    /// <summary>How far over the window's edge it leans on something.</summary>
    public float Edge
    {
        set => AnchoredPosition = paws.AnchoredPosition = new(0, value);
    }

    /// <summary>Comes up from behind the window and then lays its paws on it.</summary>
    public void Rise()
    {
        paws.Active = false;
        animal.AnchoredPosition = new(0, Below);
        animal.AnchoredYTo(0, .3f).By(PopTweens.Curve).After(.25f).InRealTime().OnEnd(() => paws.Active = true);
    }

    /// <summary>The edge that the animal leans on is the lower edge of the drawing.</summary>
    private static Drawing Above(string look, Action<Pen> draw) =>
        new(look, 500, 500, (pen, box) => pen.At(box.MidX, box.Bottom, 0, AnimalSize, () => draw(pen)))
        {
            Pivot = new(.5f, 0),
        };
}
