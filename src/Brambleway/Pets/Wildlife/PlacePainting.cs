/*
 * Layers one season's painting and decides which of its versions is visible. The constructor makes
 * only the coarse stills; the first Show builds the full ground and scenery, which also fills the
 * sprite lists and the list of moving details. Show, FitWindow and Animate all lead to ShowFinest,
 * which picks the whole painting, its middle alone or a still, from the window's shape and the
 * sprites that are ready. Its readiness checks also request sprites, so calling Animate each frame
 * is what keeps loading going until the painting is whole.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// A wild place in one season: its ground, and the details that move over it. A low-resolution still is shown until the full sprites
/// are ready. The sprite cache may free all of them.
/// </summary>
public sealed class PlacePainting
{
    /// <summary>A painting takes four orders from its own on; details lie over the ground of both seasons.</summary>
    public const int SummerOrder = 90;
    public const int WinterOrder = SummerOrder + 4;

    /// <summary>
    /// Comes to 98: the summer ground takes 90 to 93 and the winter ground 94 to 97, so clickable
    /// painted parts lie over both, and details start at 99.
    /// </summary>
    private const int PaintedOrder = WinterOrder + 4;
    private const int DetailOrder = PaintedOrder + 1;
    private const int CloudShadowOrder = 1000;
    private const int ForegroundOrder = 1100;

    /// <summary>Behind the guests and gifts, which take clicks first.</summary>
    private const float DetailDepth = 20;
    private const float PaintedDepth = 30;

    private const float Finest = 2;
    private const float StillScale = .6f;
    private const float SideStillScale = .4f;

    /// <summary>
    /// Sides have a fraction of the backdrop's detail, which is all that the usual view shows. They are painted smaller by this factor
    /// and shown larger.
    /// </summary>
    private const float SideReduction = 2;

    private const float Wind = .7f;

    private readonly Place place;
    private readonly SpriteCache spriteCache;
    private readonly int order;
    /// <summary>
    /// Holds just the details that have a Movement, which is why Animate can call it without a null
    /// check.
    /// </summary>
    private readonly List<(SceneObject Object, Detail Detail)> moving = [];
    /// <summary>
    /// What the middle needs before it counts as painted. The backdrop has to be the first entry,
    /// because IsBackdropPainted reads index 0.
    /// </summary>
    private readonly List<Sprite> sprites = [];
    /// <summary>
    /// Needed in a wide window only; a narrow one neither requests these nor waits for them.
    /// </summary>
    private readonly List<Sprite> sideSprites = [];
    private readonly List<Sprite> narrowStills;
    private readonly List<Sprite> wideStills;
    private readonly SceneObject ground;
    private readonly SceneObject still;
    private readonly SceneObject narrowStill;
    private readonly SceneObject wideStill;
    private SceneObject? painted;
    private SceneObject? scenery;
    /// <summary>
    /// This and the next two are assigned inside the initializers of BuildGround and BuildScenery,
    /// so they are null until the first Show, and ShowFinest must not run before that.
    /// </summary>
    private SceneObject sides = null!;
    private SceneObject narrowScenery = null!;
    private SceneObject wideScenery = null!;
    private bool isWide;
    private bool isOnlyMiddle;

    public PlacePainting(string season, Place place, SpriteCache spriteCache, int order)
    {
        this.place = place;
        this.spriteCache = spriteCache;
        this.order = order;
        narrowStills = [SpriteOf($"{place.Name} still", place.RenderStill, Place.Bounds, StillScale)];
        wideStills =
        [
            SpriteOf($"{place.Name} wide still", place.RenderWideStill, Place.Bounds, StillScale),
            .. Paths.Sides.Select(SideStillOf),
        ];
        narrowStill = BuildStill("Narrow", narrowStills);
        wideStill = BuildStill("Wide", wideStills);
        still = new("Still") { Children = [narrowStill, wideStill] };
        ground = new("Ground") { Children = [still] };
        Object = new(season)
        {
            Active = false,
            Children = [ground],
        };
    }

    public SceneObject Object { get; }

    /// <summary>Whether all that the window shows is ready. Also requests what is missing.</summary>
    public bool IsPainted => scenery != null && ArePainted(sprites) & (!isWide || ArePainted(sideSprites));

    /// <summary>
    /// Unlike ArePainted this requests nothing. A failed sprite counts as painted, or the painting
    /// would be given up for a still in every frame.
    /// </summary>
    private bool IsBackdropPainted => sprites[0].IsPainted || sprites[0].HasFailed;

    /// <summary>Whether the still is ready that the window needs. Also requests it.</summary>
    public bool IsStillPainted => ArePainted(isWide ? wideStills : narrowStills);

    /// <summary>Whether the ground is seen over the whole width, in full detail or not.</summary>
    public bool IsGroundShown => Object.Active
        && !isOnlyMiddle
        && (!still.Active || wideStill.Active || (!isWide && narrowStills[0].IsPainted));

    /// <summary>The opacity of butterflies, bees and dragonflies, from the next frame on.</summary>
    public float Insects { private get; set; } = 1;

    /// <summary>
    /// Does nothing if the state is already right, so it can be called each frame. Hiding keeps the
    /// built objects for the next time.
    /// </summary>
    public void Show(bool isShown)
    {
        if (isShown == Object.Active)
            return;
        Object.Active = isShown;
        if (!isShown)
            return;
        // Built once. The ground goes first, since that puts the backdrop at the head of the
        // sprite list.
        if (scenery == null)
        {
            ground.Add(painted = BuildGround());
            Object.Add(scenery = BuildScenery());
        }
        // ShowFinest never requests the narrow still, it only looks whether it is painted, so the
        // request has to come from here.
        RequestStill();
        ShowFinest();
    }

    /// <summary>
    /// A hidden painting only remembers the shape; its next Show applies it.
    /// </summary>
    public void FitWindow(bool isWideWindow)
    {
        isWide = isWideWindow;
        if (scenery != null && Object.Active)
            ShowFinest();
    }

    /// <summary>
    /// Works before the first Show, as the stills exist from the constructor on. That lets a still
    /// load ahead of a visit or a change of season.
    /// </summary>
    public void RequestStill()
    {
        foreach (var sprite in isWide ? wideStills : narrowStills)
            spriteCache.Request(sprite);
    }

    public void Animate(double time)
    {
        if (!Object.Active)
            return;
        // Looks again in each frame while something is missing. Once the painting is whole, only a
        // backdrop that is no longer painted brings it back here.
        if (still.Active || isOnlyMiddle || !IsBackdropPainted)
            ShowFinest();
        if (!scenery!.Active)
            return;
        foreach (var (moved, detail) in moving)
        {
            var shift = detail.Movement!(time);
            Move(moved, detail, detail.Cutout.IsInsect ? shift with { Opacity = shift.Opacity * Insects } : shift);
        }
    }

    /// <summary>
    /// After a resize, the middle that was there stays until there is something to see of the sides. The cache may also have freed the
    /// backdrop, and then nothing that stands on it is shown.
    /// </summary>
    private void ShowFinest()
    {
        // Also requests what is missing. In a wide window IsPainted asks for the sides even while
        // the middle is not ready, because its single & evaluates both operands.
        var isWhole = IsPainted;

        // The parts of a wide still appear together.
        var isWideShown = isWide && !isWhole && ArePainted(wideStills);
        // Example: in a wide window with the middle ready but neither the sides nor the wide
        // still, the middle stays alone. When the wide still is complete it replaces that middle,
        // until the sides are ready too and isWhole becomes true.
        isOnlyMiddle = isWide && !isWhole && !isWideShown && ArePainted(sprites);
        scenery!.Active = painted!.Active = isWhole || isOnlyMiddle;
        // The middle alone is dressed as in a narrow window: the narrow foreground and cloud
        // shadows are on, the wide ones off.
        sides.Active = wideScenery.Active = isWide && !isOnlyMiddle;
        narrowScenery.Active = !sides.Active;
        still.Active = !scenery.Active;
        if (!still.Active)
            return;
        wideStill.Active = isWideShown;
        // In a wide window the narrow still is a stopgap, used only if it happens to be painted
        // and the wide one is not complete.
        narrowStill.Active = !isWide || (!isWideShown && narrowStills[0].IsPainted);
    }

    private Sprite SpriteOf(string name, DrawPicture draw, SKRect bounds, float finest, float reduction = 1) =>
        PlaceView.SpriteOf(spriteCache, name, draw, bounds, finest, reduction, place.Name);

    /// <summary>
    /// Adds the shift to the detail's own place and turn, and multiplies the sizes: size 2 with a
    /// shift of 1.1, mirrored, gives a scale of (-2.2, 2.2). The turn is negated because y points
    /// down in the painting and up in the world.
    /// </summary>
    private static void Move(SceneObject moved, Detail detail, Shift shift)
    {
        var size = detail.Size * shift.Size;
        moved.Position = PlaceView.InWorld(detail.X + shift.X, detail.Y + shift.Y);
        moved.Rotation = -(detail.Turn + shift.Turn);
        moved.Scale = new(detail.IsMirrored ? -size : size, size);
        moved.Get<Picture>().Alpha = shift.Opacity;
    }

    /// <summary>
    /// Runs through the whole list without stopping at the first missing sprite, so that one call
    /// requests them all. A failed sprite counts as painted, or it would hold back the others for
    /// good. An empty list is painted.
    /// </summary>
    private bool ArePainted(List<Sprite> parts)
    {
        var isPainted = true;
        foreach (var sprite in parts)
        {
            spriteCache.Request(sprite);
            isPainted &= sprite.IsPainted || sprite.HasFailed;
        }
        return isPainted;
    }

    /// <summary>
    /// Lies over the stills of the same season, which use the first two orders.
    /// </summary>
    private SceneObject BuildGround()
    {
        var backdrop = SpriteOf($"{place.Name} backdrop", place.RenderBackdrop, Place.Bounds, Finest);
        sprites.Add(backdrop);
        return new("Painted")
        {
            Active = false,
            Children =
            [
                new("Backdrop") { Components = [new Picture(backdrop) { Order = order + 2 }] },
                sides = new("Sides") { Active = isWide, Children = [.. Paths.Sides.Select(BuildSide)] },
            ],
        };
    }

    private SceneObject BuildScenery()
    {
        // Cloud shadows are placed by shares of this area's height: with a top of 100 and a height
        // of 200, .3 gives y 160 and .8 gives 260.
        var sunny = place.SunnyGround;
        return new("Scenery")
        {
            Active = false,
            Children =
            [
                .. place.Painted.Select(BuildPainted),
                .. BuildDetails(place.Details, DetailOrder, sprites),
                .. BuildDetails(place.Foreground.Where(detail => !detail.IsNarrowOnly), ForegroundOrder, sprites),
                narrowScenery = new("Narrow")
                {
                    Active = !isWide,
                    Children =
                    [
                        .. BuildDetails(place.Foreground.Where(detail => detail.IsNarrowOnly), ForegroundOrder, sprites),
                        BuildCloudShadows(2 * Place.Bounds.Width, new(-700, sunny.Top + sunny.Height * .3f),
                            new(260, sunny.Top + sunny.Height * .8f)),
                    ],
                },
                wideScenery = new("Wide")
                {
                    Active = isWide,
                    Children =
                    [
                        .. BuildDetails(place.SideDetails, DetailOrder + place.Details.Count, sideSprites),
                        .. BuildDetails(place.SideForeground, ForegroundOrder + place.Foreground.Count, sideSprites),
                        BuildCloudShadows(2 * Place.Reach + 700, new(-1500, sunny.Top + sunny.Height * .7f),
                            new(-700, sunny.Top + sunny.Height * .3f),
                            new(260, sunny.Top + sunny.Height * .8f), new(1200, sunny.Top + sunny.Height * .4f)),
                    ],
                },
            ],
        };
    }

    /// <summary>
    /// The first part gets the painting's own order and the others one more, so the side stills lie
    /// over the middle: 90 and 91 in summer.
    /// </summary>
    private SceneObject BuildStill(string name, List<Sprite> parts) => new(name)
    {
        Children =
        [
            .. parts.Select(
                (sprite, i) => new SceneObject("Part") { Components = [new Picture(sprite) { Order = order + Math.Min(i, 1) }] }),
        ],
    };

    private Sprite SideStillOf(int side)
    {
        // The cache keeps the drawing, so it must not refer to this painting.
        var painted = place;
        return SpriteOf($"{place.Name} still {side}", scale => painted.RenderSideStill(side, scale), Place.BoundsOf(side), SideStillScale);
    }

    /// <summary>
    /// The reduction halves the sprite's unit and its finest scale, from 2 to 1, and the object's
    /// scale of 2 restores the size in the world. Changing one without the other would misplace the
    /// edges.
    /// </summary>
    private SceneObject BuildSide(int side)
    {
        var painted = place;
        var sprite = SpriteOf(
            $"{place.Name} side {side}",
            scale => painted.RenderSide(side, scale),
            Place.BoundsOf(side),
            Finest / SideReduction,
            SideReduction);
        sideSprites.Add(sprite);
        return new("Side") { Scale = new(SideReduction), Components = [new Picture(sprite) { Order = order + 3 }] };
    }

    /// <summary>From back to front.</summary>
    private IEnumerable<SceneObject> BuildDetails(IEnumerable<Detail> list, int first, List<Sprite> needed) =>
        list.Select((detail, i) => BuildDetail(detail, first + i, needed));

    /// <summary>
    /// Registers the detail as it builds it: in the moving list if it has a Movement, and its
    /// sprite in the given list. Enumerating a BuildDetails result twice would therefore register
    /// everything twice.
    /// </summary>
    private SceneObject BuildDetail(Detail detail, int detailOrder, List<Sprite> needed)
    {
        var sprite = PlaceView.SpriteOf(spriteCache, detail.Cutout, place.Name);
        var shown = new SceneObject("Detail") { Components = [new Picture(sprite) { Order = detailOrder }] };
        // Placed as at time 0, so that it stands right before the first Animate.
        Move(shown, detail, detail.Movement?.Invoke(0) ?? new(0, 0));
        if (detail.Movement != null)
            moving.Add((shown, detail));
        if (detail.Cutout.Reaction != Reaction.None)
        {
            shown.Depth = DetailDepth;
            shown.Add(ReactionOf(detail.Cutout));
        }
        // Details can share a cutout, whose sprite needs to be checked once only.
        if (!needed.Contains(sprite))
            needed.Add(sprite);
        return shown;
    }

    /// <summary>Painted when it is first clicked.</summary>
    private SceneObject BuildPainted(Detail detail)
    {
        // This sprite is left out of the needed list, so IsPainted does not wait for a picture
        // that is still off.
        var picture = new Picture(PlaceView.SpriteOf(spriteCache, detail.Cutout, place.Name)) { Order = PaintedOrder, On = false };
        // Carried details become children, so their positions are made relative: one at x 320 on a
        // part at x 300 gets 20. Their sprites do count as needed.
        var carried = detail.Carried.Select(other => other with { X = other.X - detail.X, Y = other.Y - detail.Y });
        var shown = new SceneObject("Painted")
        {
            Depth = PaintedDepth,
            Components = [picture, ReactionOf(detail.Cutout)],
            Children = [.. BuildDetails(carried, DetailOrder, sprites)],
        };
        Move(shown, detail, new(0, 0));
        return shown;
    }

    /// <summary>
    /// The click shape is the cutout's rectangle, as corners in order around it; empty bounds give
    /// an empty shape.
    /// </summary>
    private static ReactsToClick ReactionOf(Cutout cutout)
    {
        var bounds = cutout.ClickBounds;
        return new(cutout.Reaction, ReactsToClick.SoundOf(cutout.Reaction), PlaceView.Unit)
        {
            Shape = bounds.IsEmpty
                ? []
                :
                [
                    PlaceView.InWorld(bounds.Left, bounds.Top), PlaceView.InWorld(bounds.Right, bounds.Top),
                    PlaceView.InWorld(bounds.Right, bounds.Bottom), PlaceView.InWorld(bounds.Left, bounds.Bottom),
                ],
        };
    }

    /// <summary>
    /// Without sunny ground there are no shadows, only the manager. The shadow sprite belongs to
    /// the common album instead of the place's own, and IsPainted does not wait for it.
    /// </summary>
    private SceneObject BuildCloudShadows(float width, params SKPoint[] shadows)
    {
        return new("CloudShadows")
        {
            Components = [new CloudShadowManager(Area.Around(Vector2.Zero, PlaceView.InWorld(width, 0)), Wind)],
            Children = place.SunnyGround.IsEmpty ? [] : [.. shadows.Select(at => new SceneObject("Shadow")
            {
                Position = PlaceView.InWorld(at.X, at.Y),
                Components = [new Picture(PlaceView.SpriteOf(spriteCache, Places.CloudShadow)) { Order = CloudShadowOrder }],
            })],
        };
    }
}
