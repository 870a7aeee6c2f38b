using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>An animal that looks over the upper edge of a window, its paws on the frame.</summary>
public sealed class Peek : Element
{
    public const float AnimalHeight = 320;

    /// <summary>Where the animal hides before it rises.</summary>
    private const float Below = -420;

    /// <summary>In units of the animal's drawing.</summary>
    private static readonly Vector2 GripOnThing = new(37, -13);

    private readonly PuppetImage animal;
    private readonly PuppetImage paws;

    /// <summary>The animal stands behind the window, so add this before it, and <see cref="Paws"/> after it.</summary>
    public Peek(Breed breed)
        : base("Peek")
    {
        var puppet = new LivePuppet(breed, Pose.Peek) { Facing = Facing.Front, Mood = Mood.Happy };
        animal = new(puppet, AnimalHeight, AnimalPart.Behind) { Pivot = new(.5f, 0) };
        paws = new(puppet, AnimalHeight, AnimalPart.Front) { Pivot = new(.5f, 0) };
        (Width, Height) = (0, 0);
        paws.AnchorMin = paws.AnchorMax = new(.5f, 1);
        Add(animal);
    }

    public LivePuppet Puppet => animal.Puppet;

    public Element Paws => paws;

    /// <summary>A share of the usual size.</summary>
    public float Share
    {
        set => Scale = paws.Scale = new(value);
    }

    /// <summary>In its raised paw.</summary>
    public Action<Pen> Thing
    {
        set
        {
            animal.Add(new Icon(value, 128) { Pin = new(.5f, 0, 114, -10), Rotation = -14 });
            Puppet.Hand = GripOnThing;
        }
    }

    /// <summary>How far above the window's edge the paws rest.</summary>
    public float Edge
    {
        set => AnchoredPosition = paws.AnchoredPosition = new(0, value);
    }

    /// <summary>Comes up from behind the window and then lays its paws on it, unless it was hidden meanwhile.</summary>
    public void Rise()
    {
        paws.Active = false;
        animal.AnchoredPosition = new(0, Below);
        animal.AnchoredYTo(0, .3f).By(PopTweens.Curve).After(.25f).InRealTime().OnEnd(() => paws.Active = Active);
    }
}
