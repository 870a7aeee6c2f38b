using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// Shows a wildlife area's painting and animates its details while the camera is there. A low-resolution still, painted when the
/// map opens, is shown until the full sprites are ready. The sprite cache may free all of them.
/// </summary>
public sealed class PlaceView(WildlifeArea.Id areaId, Place place) : Component
{
    /// <summary>The length of a pixel of a place in the world: the place fills the usual view.</summary>
    public const float Unit = 2 * MainCamera.ZoomDefault / Place.ViewHeight;

    /// <summary>Animals lie between the details and the foreground.</summary>
    public const int AnimalOrder = 900;

    private const int StillOrder = 97;
    private const int BackdropOrder = 100;
    private const int CloudShadowOrder = 1000;
    private const int ForegroundOrder = 1100;
    private const float Finest = 2;
    private const float StillScale = .6f;
    private const float SideStillScale = .4f;

    /// <summary>
    /// Sides have a fraction of the backdrop's detail, which is all that the usual view shows. They are painted smaller by this factor
    /// and shown larger.
    /// </summary>
    private const float SideReduction = 2;

    /// <summary>Up to the shape of a phone, the backdrop alone fills the view.</summary>
    private const float WidestNarrow = .57f;

    private const float Wind = .7f;
    private const float MostFrost = .8f;

    [Inject] private readonly Areas.MoveSubject moveSubject = null!;
    [Inject] private readonly ContextMenus.ContextMenuChangeSubject menuChangeSubject = null!;
    [Inject] private readonly WildlifeArea.Persistence ownership = null!;
    [Inject] private readonly GameStarter gameStarter = null!;
    [Inject] private readonly SnowingPlayer snow = null!;
    [Inject] private readonly MainCamera mainCamera = null!;

    private readonly List<(SceneObject Object, Detail Detail)> moving = [];
    private readonly List<(SceneObject Object, Movement Movement)> floating = [];
    private readonly List<Sprite> sprites = [];
    private readonly List<Sprite> sideSprites = [];
    private SceneObject still = null!;
    private SceneObject? scenery;
    private float time;
    private Look frost;

    private IEnumerable<Wildlife> Visitors => Object.GetBelow<Wildlife>().Where(static animal => animal.IsShowing());

    private bool IsWide => mainCamera.Camera.Aspect > WidestNarrow;

    public static Vector2 InWorld(float x, float y) => new(x * Unit, -y * Unit);

    public static Sprite SpriteOf(SpriteCache spriteCache, Cutout cutout) =>
        SpriteOf(spriteCache, cutout.Name, cutout.Render, cutout.Bounds, Finest);

    /// <summary>Lets an object that is not part of the painting move with it, such as an animal in a boat.</summary>
    public void Float(SceneObject passenger, Movement movement) => floating.Add((passenger, movement));

    protected override void Created()
    {
        Object.Add(still = new("Still")
        {
            Active = false,
            Children =
            [
                new("Middle")
                {
                    Components =
                    [
                        new Picture(SpriteOf(Stage.SpriteCache, $"{place.Name} still", place.RenderStill, Place.Bounds, StillScale))
                        {
                            Order = StillOrder,
                        },
                    ],
                },
                new("Sides") { Children = [.. Paths.Sides.Select(BuildSideStill)] },
            ],
        });
        Own(moveSubject.Stream.Subscribe(move => Show(move.To.Id == (Areas.Id)areaId)));
        Own(menuChangeSubject.Stream.Where(menu => menu is Map && ownership.IsOwn(areaId)).Subscribe(_ => ExpectVisit()));
        Own(ownership.OwnAsObservable.Where(id => id == areaId && gameStarter.IsTransitEnd).Subscribe(_ => RequestStill()));
        Own(Stage.View.Resized.Subscribe(_ => FitWindow()));
        FitWindow();
        On = false;
    }

    protected override void Updated(float seconds)
    {
        Freeze();
        if (still.Active && IsPainted())
        {
            still.Active = false;
            scenery!.Active = true;
        }
        if (!scenery!.Active)
            return;
        time += seconds;
        foreach (var (moved, detail) in moving)
            Move(moved, detail, detail.Movement?.Invoke(time) ?? new(0, 0));
        foreach (var (passenger, movement) in floating)
            passenger.Position = InWorld(movement(time).X, movement(time).Y);
    }

    /// <summary>Leaves, grass and flowers turn white while it snows.</summary>
    private void Freeze()
    {
        var look = snow.Settled > 0 ? Look.Through(Frost.OfScene(snow.Settled * MostFrost)) : default;
        if (look == frost)
            return;
        frost = look;
        foreach (var part in (SceneObject?[])[still, scenery])
        {
            foreach (var picture in part?.GetBelow<Picture>(alsoInactive: true) ?? [])
                picture.Look = look;
        }
    }

    private void FitWindow()
    {
        still.Find("Sides").Active = IsWide;
        if (scenery == null)
            return;
        scenery.Find("Wide").Active = IsWide;
        scenery.Find("Narrow").Active = !IsWide;

        // Until the sides are painted, their stills lie beside the backdrop.
        still.Active |= On && !IsPainted();
    }

    /// <summary>The animals are painted before their place, so that they don't come later than that.</summary>
    private void ExpectVisit()
    {
        foreach (var animal in Visitors)
            animal.View.Prepare();
        RequestStill();
    }

    private void RequestStill()
    {
        foreach (var picture in still.GetBelow<Picture>(alsoInactive: true))
        {
            if (IsWide || picture.Object.Name == "Middle")
                Stage.SpriteCache.Request(picture.Sprite!);
        }
    }

    private static Sprite SpriteOf(
        SpriteCache spriteCache, string name, DrawPicture draw, SKRect bounds, float finest, float reduction = 1)
    {
        var unit = Unit / reduction;
        return spriteCache.Get(
            $"Place/{name}",
            draw,
            unit,
            Layer.World,
            new(bounds.Left * unit, -bounds.Bottom * unit, bounds.Right * unit, -bounds.Top * unit),
            finest,
            album: "Places");
    }

    private void Move(SceneObject moved, Detail detail, Shift shift)
    {
        var size = detail.Size * shift.Size;
        moved.Position = InWorld(detail.X + shift.X, detail.Y + shift.Y);
        moved.Rotation = -(detail.Turn + shift.Turn);
        moved.Scale = new(detail.IsMirrored ? -size : size, size);
        moved.Get<Picture>().Alpha = detail.Cutout.HidesInSnow && snow.IsPlaying ? 0 : shift.Opacity;
    }

    private void Show(bool isHere)
    {
        if (isHere == On)
            return;
        On = isHere;
        if (isHere && scenery == null)
        {
            Object.Add(scenery = BuildScenery());
            frost = default;
        }
        if (isHere)
        {
            foreach (var animal in Visitors)
                animal.Greet();
            RequestStill();
        }
        var isReady = isHere && IsPainted();
        still.Active = isHere && !isReady;
        scenery!.Active = isReady;
    }

    private bool IsPainted() => ArePainted(sprites) & (!IsWide || ArePainted(sideSprites));

    /// <summary>Also requests the missing sprites.</summary>
    private bool ArePainted(List<Sprite> parts)
    {
        var isPainted = true;
        foreach (var sprite in parts)
        {
            Stage.SpriteCache.Request(sprite);
            isPainted &= sprite.IsPainted || sprite.HasFailed;
        }
        return isPainted;
    }

    private SceneObject BuildScenery()
    {
        var ground = place.SunnyGround;
        var backdrop = SpriteOf(Stage.SpriteCache, place.Name, place.RenderBackdrop, Place.Bounds, Finest);
        sprites.Add(backdrop);
        return new("Scenery")
        {
            Active = false,
            Children =
            [
                new("Backdrop") { Components = [new Picture(backdrop) { Order = BackdropOrder - 1 }] },
                .. BuildDetails(place.Details, BackdropOrder + 1, sprites),
                .. BuildDetails(place.Foreground.Where(detail => !detail.IsNarrowOnly), ForegroundOrder, sprites),
                new("Narrow")
                {
                    Active = !IsWide,
                    Children =
                    [
                        .. BuildDetails(place.Foreground.Where(detail => detail.IsNarrowOnly), ForegroundOrder, sprites),
                        BuildCloudShadows(2 * Place.Bounds.Width, new(-700, ground.Top + ground.Height * .3f),
                            new(260, ground.Top + ground.Height * .8f)),
                    ],
                },
                new("Wide")
                {
                    Active = IsWide,
                    Children =
                    [
                        .. Paths.Sides.Select(BuildSide),
                        .. BuildDetails(place.SideDetails, BackdropOrder + 1 + place.Details.Count, sideSprites),
                        .. BuildDetails(place.SideForeground, ForegroundOrder + place.Foreground.Count, sideSprites),
                        BuildCloudShadows(2 * Place.Reach + 700, new(-1500, ground.Top + ground.Height * .7f),
                            new(-700, ground.Top + ground.Height * .3f),
                            new(260, ground.Top + ground.Height * .8f), new(1200, ground.Top + ground.Height * .4f)),
                    ],
                },
            ],
        };
    }

    private SceneObject BuildSideStill(int side)
    {
        // The cache keeps the drawing, so it must not refer to this component.
        var painted = place;
        var sprite = SpriteOf(
            Stage.SpriteCache, $"{place.Name} still {side}", scale => painted.RenderSideStill(side, scale), Place.BoundsOf(side), SideStillScale);
        return new("Side") { Components = [new Picture(sprite) { Order = StillOrder + 1 }] };
    }

    private SceneObject BuildSide(int side)
    {
        var painted = place;
        var sprite = SpriteOf(
            Stage.SpriteCache,
            $"{place.Name} side {side}",
            scale => painted.RenderSide(side, scale),
            Place.BoundsOf(side),
            Finest / SideReduction,
            SideReduction);
        sideSprites.Add(sprite);
        return new("Side") { Scale = new(SideReduction), Components = [new Picture(sprite) { Order = BackdropOrder }] };
    }

    /// <summary>From back to front.</summary>
    private IEnumerable<SceneObject> BuildDetails(IEnumerable<Detail> details, int order, List<Sprite> needed) =>
        details.Select((detail, i) => BuildDetail(detail, order + i, needed));

    private SceneObject BuildDetail(Detail detail, int order, List<Sprite> needed)
    {
        var sprite = SpriteOf(Stage.SpriteCache, detail.Cutout);
        var shown = new SceneObject("Detail") { Components = [new Picture(sprite) { Order = order }] };
        Move(shown, detail, detail.Movement?.Invoke(0) ?? new(0, 0));
        if (detail.Movement != null || detail.Cutout.HidesInSnow)
            moving.Add((shown, detail));
        if (!needed.Contains(sprite))
            needed.Add(sprite);
        return shown;
    }

    private SceneObject BuildCloudShadows(float width, params SKPoint[] shadows) => new("CloudShadows")
    {
        Components = [new CloudShadowManager(Area.Around(Vector2.Zero, InWorld(width, 0)), Wind)],
        Children = place.SunnyGround.IsEmpty ? [] : [.. shadows.Select(at => new SceneObject("Shadow")
        {
            Position = InWorld(at.X, at.Y),
            Components = [new Picture(SpriteOf(Stage.SpriteCache, Places.CloudShadow)) { Order = CloudShadowOrder }],
        })],
    };
}
