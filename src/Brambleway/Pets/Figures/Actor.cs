using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Animation;

namespace Brambleway;

/// <summary>
/// What an animal looks like and does. It blinks, breathes and acts out its pose by itself; an <see cref="AnimalView"/> or
/// an <see cref="AnimalImage"/> shows it.
/// </summary>
public sealed class Actor(Art.Breed figure, Pose pose = Pose.Sit) : Playable
{
    private readonly List<Art.Costume> costumes = [];
    private readonly Life life = new();
    private Art.Breed figure = figure;
    private Puppet? puppet;
    private float beat;
    private bool isPlaying;

    public Actor(BreedScriptableDictionary.Key breed, Pose pose = Pose.Sit)
        : this(Breeds.Get($"{breed}"), pose) => Breed = breed;

    /// <summary>Raised when the puppet is replaced.</summary>
    public event Action? Changed;

    /// <summary>0 for a figure that is no guest.</summary>
    public BreedScriptableDictionary.Key Breed
    {
        get;
        set
        {
            figure = Breeds.Get($"{value}");
            Set(ref field, value);
        }
    }

    public Pose Pose { get; set => Set(ref field, value); } = pose;

    public Facing Facing { get; set => Set(ref field, value); }

    public Prop Prop { get; set => Set(ref field, value); }

    public Mood Mood { get; set => Set(ref field, value); }

    /// <summary>The point of the world that the eyes follow; with null they look around.</summary>
    public Vector2? LookAt { get; set; }

    /// <summary>The ice cream around its mouth.</summary>
    public Smear? Smear { get; set => Set(ref field, value); }

    /// <summary>It leaves a hollow in what it sits on.</summary>
    public bool IsOnCushion { get; set => Set(ref field, value); }

    /// <summary>Where the near paw is, in units of the drawing; null leaves it to the pose.</summary>
    public Vector2? Hand { get; set; }

    /// <summary>Thins the outlines, for an animal that fills a good part of the screen.</summary>
    public bool IsCloseUp { get; init; }

    public UpdateMode UpdateMode { get; set; }

    public IReadOnlyList<Art.Costume> Costumes { get => costumes; init => costumes.AddRange(value); }

    public Puppet Puppet => puppet ??= new(figure, Pose, Facing, Prop, Mood, [.. costumes], IsCloseUp, Smear, IsOnCushion);

    public Motion Motion => life.MotionOf((int)Breed) with { Beat = beat, Hand = Hand };

    public void Do(Activity activity)
    {
        Pose = activity.Pose;
        Mood = activity.Mood;
        Prop = activity.Prop;
    }

    /// <summary>Replaces all costumes. One that has no drawing is skipped.</summary>
    public void Wear(params IEnumerable<Costume.Id> ids)
    {
        Art.Costume[] worn = [.. ids.Select(id => Art.Costumes.Find($"{id}")).OfType<Art.Costume>()];
        if (worn.SequenceEqual(costumes))
            return;
        costumes.Clear();
        costumes.AddRange(worn);
        Rebuild();
    }

    /// <summary>Wears these in the pose that shows them best.</summary>
    public void Present(params IEnumerable<Costume.Id> ids)
    {
        Wear(ids);
        Pose = costumes.Any(costume => costume.IsShownUpright) ? Pose.Model : Pose.Sit;
    }

    /// <summary>Squashes, hops twice and laughs.</summary>
    public void Joy() => life.Start(Gesture.Joy);

    /// <summary>Tilts the head and flicks the ears: the answer to a tap.</summary>
    public void Nod() => life.Start(Gesture.Nod);

    public void ShakeHead() => life.Start(Gesture.ShakeHead);

    public void Chew() => life.Start(Gesture.Chew);

    public override void Play() => isPlaying = true;

    public override void Pause() => isPlaying = false;

    public override void Stop() => isPlaying = false;

    /// <summary>Turns <see cref="LookAt"/> into a gaze, given the length of a drawing's unit and where its origin is shown.</summary>
    internal void Aim(SceneObject shown, Vector2 origin, float unit)
    {
        const float fullTurnDistance = 110;
        if (LookAt is not { } point)
        {
            life.Target = null;
            return;
        }
        var local = (shown.FromWorld(point) - origin) / unit;
        var way = new Vector2(local.X - Puppet.Head.X, -local.Y - Puppet.Head.Y) / fullTurnDistance;
        life.Target = way.Length() > 1 ? Vector2.Normalize(way) : way;
    }

    /// <summary>A rectangle of the drawing in the space of an object, where y runs upwards.</summary>
    internal static Area AreaOf(SKRect box, float unit) => new(box.Left * unit, -box.Bottom * unit, box.Right * unit, -box.Top * unit);

    protected override void Updated(float seconds)
    {
        if (!isPlaying)
            return;
        var isScaled = UpdateMode == UpdateMode.ScaledTime;
        life.Advance(isScaled ? seconds : 1f / Clocks.FramesPerSecond);
        beat = (float)((isScaled ? Stage.Clocks.Game : Stage.Clocks.Real).Seconds % 3600);
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Rebuild();
    }

    private void Rebuild()
    {
        puppet = null;
        Changed?.Invoke();
    }
}
