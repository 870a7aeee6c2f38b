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

    private const int BackdropOrder = 100;
    private const int CloudShadowOrder = 1000;
    private const int ForegroundOrder = 1100;
    private const float Finest = 2;
    private const float StillScale = .6f;
    private const float SideStillScale = .4f;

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
    private SceneObject still = null!;
    private bool isWide;
    private float sideScale;
    private SceneObject? scenery;
    private float time;
    private Look frost;

    /// <summary>Up to the shape of a phone, the backdrop alone fills the view.</summary>
    private bool IsWindowWide => mainCamera.Camera.Aspect > .57f;

    /// <summary>The sides are as sharp as the usual view needs; only the middle has the detail for zooming in.</summary>
    private float SideScale => MathF.Ceiling(Stage.View.Size.Y / Place.ViewHeight * 5) / 5;

    public static Vector2 InWorld(float x, float y) => new(x * Unit, -y * Unit);

    public static Sprite SpriteOf(SpriteCache spriteCache, Cutout cutout) =>
        SpriteOf(spriteCache, cutout.Name, cutout.Render, cutout.Bounds, Finest);

    /// <summary>Lets an object that is not part of the painting move with it, such as an animal in a boat.</summary>
    public void Float(SceneObject passenger, Movement movement) => floating.Add((passenger, movement));

    protected override void Created()
    {
        isWide = IsWindowWide;
        sideScale = SideScale;
        Object.Add(still = new("Still")
        {
            Active = false,
            Components = [new Picture(SpriteOf(Stage.SpriteCache, $"{place.Name} still", place.RenderStill, Place.Bounds, StillScale)) { Order = BackdropOrder - 1 }],
        });
        AddSideStills();
        Own(moveSubject.Stream.Subscribe(move => Show(move.To.Id == (Areas.Id)areaId)));
        Own(menuChangeSubject.Stream.Where(menu => menu is Map && ownership.IsOwn(areaId)).Subscribe(_ => RequestStill()));
        Own(ownership.OwnAsObservable.Where(id => id == areaId && gameStarter.IsTransitEnd).Subscribe(_ => RequestStill()));
        Own(Stage.View.Resized.Where(_ => isWide != IsWindowWide || (isWide && sideScale != SideScale)).Subscribe(_ => Rebuild()));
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
        if (still.Active)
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
        var look = snow.Settled > 0 ? Look.Through(Frost.Of(snow.Settled * MostFrost)) : default;
        if (look == frost)
            return;
        frost = look;
        foreach (var part in (SceneObject?[])[still, scenery])
        {
            foreach (var picture in part?.GetBelow<Picture>(alsoInactive: true) ?? [])
                picture.Look = look;
        }
    }

    /// <summary>The window became so wide that the sides are seen, or so narrow that they are not.</summary>
    private void Rebuild()
    {
        var isHere = On;
        isWide = IsWindowWide;
        sideScale = SideScale;
        still.DestroyChildren();
        AddSideStills();
        moving.Clear();
        sprites.Clear();
        scenery?.Destroy();
        scenery = null;
        On = false;
        if (isHere)
            Show(true);
    }

    /// <summary>Three workers paint the parts of a wide still at once.</summary>
    private void AddSideStills()
    {
        foreach (var side in isWide ? Paths.Sides : [])
            still.Add(new SceneObject("Side") { Components = [new Picture(SideOf(side, SideStillScale)) { Order = BackdropOrder }] });
    }

    private void RequestStill()
    {
        foreach (var picture in still.GetBelow<Picture>(alsoInactive: true))
            Stage.SpriteCache.Request(picture.Sprite!);
    }

    private Sprite SideOf(int side, float finest) => SpriteOf(
        Stage.SpriteCache, $"{place.Name} side {side} {finest}", scale => place.RenderSide(side, scale), Place.BoundsOf(side), finest);

    private static Sprite SpriteOf(SpriteCache spriteCache, string name, DrawPicture draw, SKRect bounds, float finest) =>
        spriteCache.Get(
        $"Place/{name}",
        draw,
        Unit,
        Layer.World,
        new(bounds.Left * Unit, -bounds.Bottom * Unit, bounds.Right * Unit, -bounds.Top * Unit),
        finest,
        album: "Places");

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
            RequestStill();
        var isReady = isHere && IsPainted();
        still.Active = isHere && !isReady;
        scenery!.Active = isReady;
    }

    /// <summary>Also requests the missing sprites.</summary>
    private bool IsPainted()
    {
        var isPainted = true;
        foreach (var sprite in sprites)
        {
            Stage.SpriteCache.Request(sprite);
            isPainted &= sprite.IsPainted || sprite.HasFailed;
        }
        return isPainted;
    }

    private SceneObject BuildScenery()
    {
        sprites.Add(SpriteOf(Stage.SpriteCache, place.Name, place.RenderBackdrop, Place.Bounds, Finest));
        var details = isWide ? place.Details.Concat(place.SideDetails) : place.Details;
        var foreground = isWide ? place.Foreground.Concat(place.SideForeground) : place.Foreground;
        return new("Scenery")
        {
            Active = false,
            Children =
            [
                new("Backdrop") { Components = [new Picture(sprites[0]) { Order = BackdropOrder - 1 }] },
                .. isWide ? Paths.Sides.Select(BuildSide) : [],
                .. details.Select((detail, i) => BuildDetail(detail, BackdropOrder + 1 + i)),
                .. foreground.Select((detail, i) => BuildDetail(detail, ForegroundOrder + i)),
                BuildCloudShadows(),
            ],
        };
    }

    private SceneObject BuildSide(int side)
    {
        var sprite = SideOf(side, sideScale);
        sprites.Add(sprite);
        return new("Side") { Components = [new Picture(sprite) { Order = BackdropOrder }] };
    }

    private SceneObject BuildDetail(Detail detail, int order)
    {
        var sprite = SpriteOf(Stage.SpriteCache, detail.Cutout);
        var shown = new SceneObject("Detail") { Components = [new Picture(sprite) { Order = order }] };
        Move(shown, detail, detail.Movement?.Invoke(0) ?? new(0, 0));
        if (detail.Movement != null || detail.Cutout.HidesInSnow)
            moving.Add((shown, detail));
        if (!sprites.Contains(sprite))
            sprites.Add(sprite);
        return shown;
    }

    private SceneObject BuildCloudShadows()
    {
        var ground = place.SunnyGround;
        var reach = Area.Around(Vector2.Zero, InWorld(isWide ? 2 * Place.Reach + 700 : 2 * Place.Bounds.Width, 0));
        return new("CloudShadows")
        {
            Components = [new CloudShadowManager(reach, Wind)],
            Children = ground.IsEmpty ? [] : [Shadow(-700, ground.Top + ground.Height * .3f),
                Shadow(260, ground.Top + ground.Height * .8f), .. isWide ? (SceneObject[])[Shadow(-1500, ground.Top + ground.Height * .7f),
                    Shadow(1200, ground.Top + ground.Height * .4f)] : []],
        };

        SceneObject Shadow(float x, float y) => new("Shadow")
        {
            Position = InWorld(x, y),
            Components = [new Picture(SpriteOf(Stage.SpriteCache, Places.CloudShadow)) { Order = CloudShadowOrder }],
        };
    }
}
