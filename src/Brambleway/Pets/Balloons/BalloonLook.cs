using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Touch;

namespace Brambleway;

/// <summary>
/// What all balloons over guests share: a body, a tail and an icon that grow, and float over an anchor. They are not children of
/// the guest, since nothing can be drawn outside of the sorting group of its furniture.
/// </summary>
public sealed class BalloonLook(SceneObject balloon, SceneObject body, SceneObject tail, SceneObject icon) : Component
{
    /// <summary>Over everything that stands in the park.</summary>
    public const int Order = 11_000;

    public const float GrowSeconds = .27f;

    private const float BadgeTextSize = 58;

    private const float TailDelay = .2f;
    private const float TailLength = 20 * ItemLook.Unit;
    private const float IconHeight = 74 * ItemLook.Unit;
    private const float Bob = 3 * ItemLook.Unit;

    /// <summary>Of two balloons that overlap, the lower one is nearer.</summary>
    private const float DepthPerHeight = .0001f;

    /// <summary>Seconds between choices of the side, since neighbours come and go.</summary>
    private const float LeanInterval = .5f;
    private const float LeanDegreesPerSecond = 180;

    private SceneObject? anchor;
    private BalloonAnchor? leaning;
    private float lean;
    private float nextLeanAge;
    private float age;

    /// <summary>Of the whole balloon, in proportion to the anchor's scale.</summary>
    public float Size { private get; set; } = 1;

    public SceneObject Balloon => balloon;

    public SceneObject Body => body;

    public SceneObject Tail => tail;

    public SceneObject Icon => icon;

    private SortingGroup Group => field ??= Object.Get<SortingGroup>();

    private Picture[] Pictures => field ??= [.. Balloon.GetBelow<Picture>(alsoInactive: true)];

    /// <summary>A balloon that is <see cref="Clickable"/> gets a touch part.</summary>
    public static SceneObject Build(SpriteCache spriteCache, Component own, SceneObject[] icon, params SceneObject[] marks)
    {
        var body = Part(spriteCache, "Body", BalloonArt.Body, order: 0);
        var tail = Part(spriteCache, "Tail", BalloonArt.Tail, order: 1);
        body.Position = tail.Position = new(0, TailLength);
        body.ReplaceChildren(marks);
        var shown = new SceneObject("Icon") { Position = new(0, IconHeight), Children = icon };
        SceneObject[] touch = own is Clickable ? [TouchPart()] : [];
        var balloon = new SceneObject("Balloon") { Active = false, Children = [body, tail, shown, .. touch] };
        return new(own.GetType().Name)
        {
            Components = [new BalloonLook(balloon, body, tail, shown), own, new SortingGroup { Order = Order }],
            Children = [balloon],
        };
    }

    /// <summary>A round mark with a number at the upper right of the body, with which it grows.</summary>
    public static SceneObject Badge(SpriteCache spriteCache, string name, Action<Pen> plate, Label number)
    {
        var badge = Part(spriteCache, name, plate, order: 3, scale: .66f);
        badge.Position = new Vector2(48, 96) * ItemLook.Unit;
        badge.Add(new Element("Number") { Scale = new(ItemLook.Unit), Components = [new Canvas { Order = 4 }], Children = [number] });
        return badge;
    }

    /// <summary>For a <see cref="Badge"/>.</summary>
    public static Label Number(SKColor color, string words = "") => new("Words", words, BadgeTextSize) { Color = color, Wraps = false };

    public static SceneObject Part(SpriteCache spriteCache, string name, Action<Pen>? draw, int order = 2, float scale = 1) => new(name)
    {
        Scale = new(scale),
        Components = [new Picture(draw == null ? null : SpriteOf(spriteCache, draw)) { Order = order }],
    };

    /// <summary>The name distinguishes drawings that are made by the same method.</summary>
    public static Sprite SpriteOf(SpriteCache spriteCache, Action<Pen> draw, string name = "") => spriteCache.Get(
        $"Balloon/{(name == "" ? Surface.NumberOf(draw) : name)}",
        scale => Finish.Render(new(-75, -120, 75, 75), scale, canvas => draw(new Pen(canvas))),
        ItemLook.Unit,
        Layer.World);

    /// <summary>
    /// Shows the balloon at its full size, with the tip of its tail on the anchor. It takes the scale of the anchor, and its
    /// rotation as the lean.
    /// </summary>
    public void Open(SceneObject over)
    {
        leaning?.Balloons -= 1;
        anchor = over;
        leaning = over.TryGet<BalloonAnchor>();
        age = 0;
        nextLeanAge = LeanInterval;
        leaning?.Balloons += 1;
        leaning?.ChooseLean();
        Object.StopTweens();
        Object.Scale = Vector2.One;
        ResetParts(Vector2.One);
        Balloon.Scale = over.Scale * Size;
        Balloon.Active = true;
        Group.Opacity = 0;
        SetLean(leaning?.Lean ?? over.Rotation);
        Follow();
    }

    /// <summary>Grows body and tail from nothing; returns the tween of the body.</summary>
    public Tween Grow()
    {
        Body.Scale = Tail.Scale = Icon.Scale = Vector2.Zero;
        Tail.ScaleTo(1, GrowSeconds).By(PopTweens.Curve).After(TailDelay);
        return Body.ScaleTo(1, GrowSeconds).By(PopTweens.Curve);
    }

    /// <summary>Grows body and tail, and then the icon from half its size.</summary>
    public Tween GrowWithIcon() => Grow().OnEnd(() =>
    {
        Icon.Scale = new(.5f);
        Icon.ScaleTo(1, .2f).By(PopTweens.Curve);
    });

    public void Close()
    {
        leaning?.Balloons -= 1;
        anchor = null;
        leaning = null;
        ResetParts(Vector2.Zero);
        Balloon.Active = false;
    }

    protected override void LateUpdated(float seconds)
    {
        age += seconds;
        UpdateLean(seconds);
        Follow();
        if (Group.Opacity == 0 && Balloon.Active && IsPainted())
            Group.Opacity = 1;
    }

    private static SceneObject TouchPart()
    {
        const float Side = 62 * ItemLook.Unit;
        const float Top = 134 * ItemLook.Unit;
        return new("Touch")
        {
            Components =
            [
                new HitArea(new(-Side, TailLength / 2), new(Side, TailLength / 2), new(Side, Top), new(-Side, Top)),
                new TouchSelectable { Tag = Tag.InGameButtonSelectable },
            ],
        };
    }

    /// <summary>Requests what is missing: before the body has grown, the icon is too small to be drawn.</summary>
    private bool IsPainted()
    {
        var isPainted = true;
        foreach (var picture in Pictures)
        {
            if (!picture.Object.IsActive || picture.Sprite is not { IsPainted: false, HasFailed: false } missing)
                continue;
            Stage.SpriteCache.Request(missing);
            isPainted = false;
        }
        return isPainted;
    }

    private void ResetParts(Vector2 scale)
    {
        foreach (var part in (ReadOnlySpan<SceneObject>)[Body, Tail, Icon])
        {
            part.StopTweens();
            part.Scale = scale;
        }
    }

    private void UpdateLean(float seconds)
    {
        if (leaning == null)
            return;
        if (age >= nextLeanAge)
        {
            nextLeanAge = age + LeanInterval;
            leaning.ChooseLean();
        }
        var step = LeanDegreesPerSecond * seconds;
        if (lean != leaning.Lean)
            SetLean(Math.Clamp(leaning.Lean, lean - step, lean + step));
    }

    /// <summary>Swings the balloon around the head. Only the tail turns, so that the icon stays upright.</summary>
    private void SetLean(float degrees)
    {
        lean = degrees;
        var direction = BalloonAnchor.Direction(degrees);
        Balloon.Position = (direction - Vector2.UnitY) * (BalloonAnchor.HeadRadius + IconHeight * Balloon.Scale.Y);
        Tail.Position = new Vector2(0, IconHeight) - direction * (IconHeight - TailLength);
        Tail.Rotation = degrees;
    }

    private void Follow()
    {
        if (anchor == null)
            return;
        var place = anchor.WorldPosition;
        Object.WorldPosition = place + new Vector2(0, Bob * (1 + MathF.Sin(2.6f * age + place.X)));
        Object.Depth = 2 * Selectable.TouchFrontZ + DepthPerHeight * place.Y;
    }
}
