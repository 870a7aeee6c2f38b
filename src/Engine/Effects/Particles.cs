using System.Numerics;
using R3;

namespace Engine;

/// <summary>Emits copies of a sprite from a circle around its object. Restarts whenever the object is activated.</summary>
public sealed class Particles(Sprite sprite) : Renderer
{
    private static readonly Curve Fading = new(new(0, 0, 8), new(.2f, 1), new(.7f, 1), new(1, 0, -4));

    [Inject] private readonly Random random = null!;

    private readonly List<Particle> living = [];
    private readonly Subject<Unit> stopped = new();
    private float passed;
    private float due;

    /// <summary>Particles emitted per second.</summary>
    public float Rate { get; set; }

    /// <summary>Particles emitted at once at the start.</summary>
    public int Burst { get; init; }

    /// <summary>Seconds of emission; 0 means endless.</summary>
    public float Duration { get; init; }

    /// <summary>Seconds that each one lives.</summary>
    public float Lifetime { get; init; } = 1;

    /// <summary>The radius of the emission circle.</summary>
    public float Radius { get; set; }

    /// <summary>The least and the greatest speed; the direction is drawn from the given angles.</summary>
    public (float Least, float Most) Speed { get; init; }

    /// <summary>Degrees counter-clockwise; 0 points right.</summary>
    public (float From, float To) Direction { get; init; } = (0, 360);

    /// <summary>Acceleration, such as gravity.</summary>
    public Vector2 Pull { get; init; }

    public (float Least, float Most) Size { get; init; } = (1, 1);

    /// <summary>Degrees in a second, to either side.</summary>
    public float Spin { get; init; }

    /// <summary>Opacity over a particle's lifetime.</summary>
    public Ease Fade { get; init; } = Fading;

    /// <summary>Keeps running while game time is paused.</summary>
    public bool IsInRealTime { get; init; }

    public Look Look { get; init; }

    public int Count => living.Count;

    /// <summary>Raised when emission has ended and the last particle is gone.</summary>
    public Observable<Unit> Stopped => stopped;

    public override Area Extent
    {
        get
        {
            var reach = Radius + Speed.Most * Lifetime + Pull.Length() * Lifetime * Lifetime / 2;
            var size = sprite.Extent.Size.Length() * Size.Most;
            return Area.Around(Vector2.Zero, new Vector2(2 * (reach + size)));
        }
    }

    internal override bool IsSized => sprite.IsPainted;

    private bool IsOver => Duration > 0 ? passed >= Duration : Rate <= 0 && Burst > 0;

    protected internal override void Draw(Painter painter)
    {
        var space = painter.Space;
        foreach (var particle in living)
        {
            var (sin, cos) = MathF.SinCos(particle.Angle * MathF.PI / 180);
            var size = particle.Size;
            painter.Space = new Matrix3x2(
                cos * size, sin * size, -sin * size, cos * size, particle.Position.X, particle.Position.Y) * space;
            var visible = Math.Clamp(Fade(particle.Age / Lifetime), 0, 1);
            painter.Draw(sprite, Tint.WithAlpha((byte)(Tint.Alpha * visible)), Look);
        }
    }

    protected override void Enabled()
    {
        living.Clear();
        passed = 0;
        due = 0;
        Bear(Burst);
    }

    protected override void Updated(float seconds)
    {
        if (IsInRealTime)
            seconds = 1f / Clocks.FramesPerSecond;
        var wasAlive = living.Count > 0 || !IsOver;
        Live(seconds);
        if (!IsOver)
        {
            due += Rate * seconds;
            var count = (int)due;
            due -= count;
            Bear(count);
        }
        passed += seconds;
        if (wasAlive && living.Count == 0 && IsOver)
            stopped.OnNext(Unit.Default);
    }

    private void Live(float seconds)
    {
        for (var i = living.Count - 1; i >= 0; i--)
        {
            var particle = living[i];
            particle.Age += seconds;
            particle.Velocity += Pull * seconds;
            particle.Position += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
            if (particle.Age < Lifetime)
                living[i] = particle;
            else
                living.RemoveAt(i);
        }
    }

    private void Bear(int count)
    {
        for (var i = 0; i < count; i++)
        {
            living.Add(new Particle
            {
                // The square root spreads them evenly over the circle.
                Position = Towards(Between(0, 360)) * Radius * MathF.Sqrt(random.NextSingle()),
                Velocity = Towards(Between(Direction.From, Direction.To)) * Between(Speed.Least, Speed.Most),
                Size = Between(Size.Least, Size.Most),
                Spin = Between(-Spin, Spin),
            });
        }
    }

    private float Between(float least, float most) => least + (most - least) * random.NextSingle();

    private static Vector2 Towards(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(cos, sin);
    }

    private struct Particle
    {
        public Vector2 Position;
        public Vector2 Velocity;
        public float Angle;
        public float Spin;
        public float Size;
        public float Age;
    }
}
