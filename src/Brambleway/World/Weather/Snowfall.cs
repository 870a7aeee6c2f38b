using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// Slow flakes of one size in front of the camera, wherever it is.
/// Each sways down for a while, melts and starts elsewhere. It fades while it passes an animal, unless that is far away.
/// </summary>
public sealed class Snowfall(Sprite flake, int count, float size, float speed) : Renderer
{
    /// <summary>In front of everything that stands, behind signs, countdowns and balloons.</summary>
    public const int SnowOrder = 9400;

    private const float LifeSeconds = 14;
    private const float Opacity = .6f;

    /// <summary>The shares of a flake's life in which it fades in, and in which it melts.</summary>
    private const float Appearing = .08f;
    private const float Melting = .15f;

    /// <summary>The distance from an animal at which a flake is fully visible again, in cells.</summary>
    private const float Clearance = .5f;

    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly Random random = null!;

    /// <summary>Enough for the widest window.</summary>
    private readonly Flake[] flakes = new Flake[count * 5];
    private readonly List<Area> animals = [];
    private float lastZoom = 1;

    public override Area Extent => Area.Around(Vector2.Zero, mainCamera.Camera.Sight.Size);

    /// <summary>As dense in a wide window as on a phone.</summary>
    private Span<Flake> Shown => flakes.AsSpan(0, Math.Min(flakes.Length, (int)(count * mainCamera.PhonesWide)));

    /// <summary>Flakes keep their size on the screen at every zoom.</summary>
    private float Zoom => mainCamera.Camera.Size / MainCamera.ZoomDefault;

    /// <summary>Few flakes, so that the park keeps its colours. The nearer they are, the larger and faster.</summary>
    public static SceneObject[] Build(SpriteCache spriteCache)
    {
        var ball = SignSprites.InPark(spriteCache, Snowflakes.Ball);
        var crystal = SignSprites.InPark(spriteCache, Snowflakes.Crystal);
        return
        [
            Layer("Far", new Snowfall(ball, count: 18, size: .34f, speed: .4f)),
            Layer("Middle", new Snowfall(ball, count: 9, size: .46f, speed: .65f)),
            Layer("Crystals", new Snowfall(crystal, count: 8, size: .4f, speed: .75f)),
            Layer("Near", new Snowfall(crystal, count: 6, size: .5f, speed: 1.1f)),
        ];

        static SceneObject Layer(string name, Renderer snow)
        {
            snow.Order = SnowOrder;
            return new(name) { Active = false, Components = [snow] };
        }
    }

    protected override void Enabled()
    {
        foreach (ref var each in Shown)
            each = NewFlake() with { Age = -random.NextSingle() * LifeSeconds * .6f, Phase = random.NextSingle() * MathF.Tau };
    }

    protected override void LateUpdated(float seconds)
    {
        var sight = mainCamera.Camera.Sight;
        Object.WorldPosition = sight.Middle;

        // Flakes spread with the view when it zooms out; otherwise they would crowd its middle.
        var spread = Zoom / lastZoom;
        lastZoom = Zoom;
        foreach (ref var flake in Shown)
        {
            flake.Age += seconds * flake.Pace;
            if (flake.Age > LifeSeconds || flake.Pace == 0)
                flake = NewFlake();
            var drift = new Vector2(.25f + .45f * MathF.Sin(flake.Phase + flake.Age * .9f), -flake.Pace);
            var place = sight.Middle + (flake.Place - sight.Middle) * spread + drift * speed * Zoom * seconds;
            flake.Place = new(Wrap(place.X, sight.Left, sight.Right), Wrap(place.Y, sight.Bottom, sight.Top));
        }
    }

    protected override void Draw(Painter painter)
    {
        var space = painter.Space;
        var middle = Object.WorldPosition;
        animals.Clear();
        if (!painter.IsFar)
            FindAnimals();
        foreach (ref var each in Shown)
        {
            var life = each.Age / LifeSeconds;
            var (visible, unmelted) = (Math.Clamp(life / Appearing, 0, 1), Math.Clamp((1 - life) / Melting, 0, 1));
            visible *= Clearness(each.Place);
            if (visible <= 0)
                continue;
            painter.Space = Matrix3x2.CreateScale(size * Zoom * (.45f + .55f * unmelted))
                * Matrix3x2.CreateRotation(each.Phase + each.Age * .4f)
                * Matrix3x2.CreateTranslation(each.Place - middle)
                * space;
            painter.Draw(flake, Tint.WithAlpha((byte)(255 * Opacity * visible * unmelted)), default);
        }
    }

    private void FindAnimals()
    {
        var seen = Stage.Seen;
        var radius = flake.Extent.Width * size * Zoom * .4f;
        for (var i = 0; i < seen.Count; i++)
        {
            if (seen[i] is AnimalView { IsEnabled: true } animal && animal.Object.Layer == Object.Layer)
                animals.Add(animal.WorldExtent.Grow(radius));
        }
    }

    /// <summary>0 over an animal, 1 away from all of them.</summary>
    private float Clearness(Vector2 place)
    {
        var distance = Clearance;
        foreach (var animal in animals)
        {
            var across = MathF.Max(animal.Left - place.X, place.X - animal.Right);
            distance = MathF.Min(distance, MathF.Max(across, MathF.Max(animal.Bottom - place.Y, place.Y - animal.Top)));
        }
        return MathF.Max(distance, 0) / Clearance;
    }

    private static float Wrap(float place, float from, float to) => place - (to - from) * MathF.Floor((place - from) / (to - from));

    private Flake NewFlake() => new()
    {
        Place = new Vector2(random.NextSingle(), random.NextSingle()) * mainCamera.Camera.Sight.Size,
        Phase = random.NextSingle() * MathF.Tau,
        Pace = .8f + .4f * random.NextSingle(),
    };

    private record struct Flake(Vector2 Place, float Age, float Phase, float Pace);
}
