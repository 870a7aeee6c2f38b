using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// Lets the animals in sight look at something for a while, one after the other: at a neighbour, a butterfly, a friend who sits
/// down, a moved piece or the player's finger.
/// </summary>
public sealed class Attention : Component
{
    /// <summary>How often each animal looks around, in seconds, and the shortest pause between two of them.</summary>
    private const float Interval = 6;

    private const float LeastPause = .2f;
    private const float ShortestLook = 1.6f;
    private const float LongestLook = 3.6f;

    /// <summary>Animals don't look at what is farther away than this, or at themselves.</summary>
    private const float Reach = 5;

    private const float TooNear = .9f;

    /// <summary>How many animals turn to something that happens.</summary>
    private const int MostWitnesses = 3;

    private readonly List<AnimalView> animals = [];
    private readonly List<Renderer> things = [];
    private readonly List<Look> looks = [];

    [Inject("MainCamera")] private readonly Camera camera = null!;
    [Inject("Butterflies")] private readonly SceneObject butterflies = null!;
    [Inject] private readonly Fingers fingers = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly PetAttacher petAttacher = null!;
    [Inject] private readonly WildlifeList wildlifeList = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly EditableTranslator.TranslateSubject translateSubject = null!;
    [Inject] private readonly AttachableFurnitureGameObject.AttachCompleteSubject attachCompleteSubject = null!;

    private Vector2 happening;
    private int missingWitnesses;
    private Vector2? moved;
    private float pause;
    private float chance;

    protected override void Created()
    {
        Own(fingers.Pressed.Where(finger => !finger.IsOverInterface).Subscribe(finger => Notice(camera.WindowToWorld(finger.Position))));
        Own(attachCompleteSubject.Stream.Subscribe(seated => Notice(seated.PetGO.Object.WorldPosition)));
        Own(translateSubject.Stream.Where(_ => subScene.Current == SubScene.Scene.BaseEditor)
            .Subscribe(move => moved = move.Obj.Object.WorldPosition));
        Own(worldTransitSubject.Stream.Subscribe(_ => OnWorldTransit()));
    }

    protected override void Updated(float seconds)
    {
        for (var i = looks.Count - 1; i >= 0; i--)
            Continue(i, seconds);
        pause -= seconds;
        if (pause > 0 || subScene.Current != SubScene.Scene.World)
            return;
        FindAnimals();
        if (missingWitnesses > 0)
            CallWitness();
        else if (animals.Count > 0)
            LookAround(animals[Choose(animals.Count)]);
        pause = missingWitnesses > 0 ? LeastPause : MathF.Max(LeastPause, Interval / (animals.Count + 1));
    }

    /// <summary>Animals are hidden in the editor, so they notice a moved piece when the player comes back.</summary>
    private void OnWorldTransit()
    {
        if (moved is { } place)
            Notice(place);
        moved = null;
    }

    private void Notice(Vector2 place)
    {
        happening = place;
        missingWitnesses = MostWitnesses;
        pause = LeastPause;
    }

    private void Continue(int index, float seconds)
    {
        var look = looks[index] with { Seconds = looks[index].Seconds - seconds };
        if (look.Thing is { IsEnabled: true } thing)
            look = look with { Place = thing.WorldExtent.Middle };
        looks[index] = look;
        look.Actor.LookAt = look.Seconds > 0 ? look.Place : null;
        if (look.Seconds <= 0)
            looks.RemoveAt(index);
    }

    private void FindAnimals()
    {
        animals.Clear();
        for (var i = 0; i < petAttacher.Attached.Count; i++)
            Add(petAttacher.Attached[i].CurrentPetAnimation.View);
        for (var i = 0; i < wildlifeList.All.Count; i++)
            Add(wildlifeList.All[i].View);

        void Add(AnimalView view)
        {
            if (view.IsEnabled && camera.Sight.Contains(view.Object.WorldPosition))
                animals.Add(view);
        }
    }

    /// <summary>Turns the nearest animal that is free to what happens.</summary>
    private void CallWitness()
    {
        AnimalView? nearest = null;
        foreach (var view in animals)
        {
            if (IsFree(view) && DistanceOf(view, happening) is > TooNear and var distance
                && distance < (nearest == null ? Reach : DistanceOf(nearest, happening)))
            {
                nearest = view;
            }
        }
        missingWitnesses = nearest == null ? 0 : missingWitnesses - 1;
        if (nearest != null)
            looks.Add(new(nearest.Actor, null, happening, LongestLook));
    }

    private void LookAround(AnimalView view)
    {
        if (!IsFree(view))
            return;
        things.Clear();
        foreach (var other in animals)
            Add(other);
        for (var i = 0; i < butterflies.Children.Count; i++)
            Add(butterflies.Children[i].Get<Picture>());
        if (things.Count > 0)
            looks.Add(new(view.Actor, things[Choose(things.Count)], default, float.Lerp(ShortestLook, LongestLook, chance)));

        void Add(Renderer thing)
        {
            if (DistanceOf(view, thing.WorldExtent.Middle) is > TooNear and < Reach)
                things.Add(thing);
        }
    }

    private static bool IsFree(AnimalView view) => view.Actor is { LookAt: null, Puppet.IsFreeToLook: true };

    private static float DistanceOf(AnimalView view, Vector2 place) => Vector2.Distance(view.WorldExtent.Middle, place);

    /// <summary>Steps of the golden ratio spread the choices evenly, and leave the game's random numbers alone.</summary>
    private int Choose(int count)
    {
        chance = (chance + .618034f) % 1;
        return (int)(chance * count);
    }

    /// <summary>A thing is followed as it moves.</summary>
    private readonly record struct Look(Actor Actor, Renderer? Thing, Vector2 Place, float Seconds);
}
