using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Animation;

namespace Brambleway;

/// <summary>
/// What an animal looks like and does. It blinks, breathes and acts out its pose by itself; a <see cref="PuppetImage"/> shows it.
/// </summary>
public class LivePuppet(Breed figure, Pose pose) : Playable
{
    private readonly List<Art.Costume> costumes = [];
    private readonly Life life = new();
    private Puppet? puppet;
    private float beat;
    private bool isPlaying;

    /// <summary>Raised when the puppet is replaced.</summary>
    public event Action? Changed;

    public Breed Figure { get; set => Set(ref field, value); } = figure;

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

    public Puppet Puppet => puppet ??= new(Figure, Pose, Facing, Prop, Mood, [.. costumes], IsCloseUp, Smear, IsOnCushion);

    /// <summary>Animals with different seeds are never in step.</summary>
    protected virtual int Seed => 0;

    public Motion Motion => life.MotionOf(Seed) with { Beat = beat, Hand = Hand };

    /// <summary>Replaces all costumes.</summary>
    public void Wear(IReadOnlyCollection<Art.Costume> worn)
    {
        if (worn.SequenceEqual(costumes))
            return;
        costumes.Clear();
        costumes.AddRange(worn);
        Rebuild();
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
