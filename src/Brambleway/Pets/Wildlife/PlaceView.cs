using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// Shows a wildlife area's painting and animates its details while the camera is there. Under snow it has a painting of its own.
/// </summary>
public sealed class PlaceView(WildlifeArea.Id areaId, Place place) : Component
{
    /// <summary>The length of a pixel of a place in the world: the place fills the usual view.</summary>
    public const float Unit = 2 * MainCamera.ZoomDefault / Place.ViewHeight;

    /// <summary>Of what the player can zoom in to. Stills and sides are coarser in every view.</summary>
    private const float Finest = 2;

    /// <summary>Up to the shape of a phone, the backdrop alone fills the view.</summary>
    private const float WidestNarrow = .57f;

    [Inject] private readonly Areas.MoveSubject moveSubject = null!;
    [Inject] private readonly ContextMenus.ContextMenuChangeSubject menuChangeSubject = null!;
    [Inject] private readonly WildlifeArea.Persistence ownership = null!;
    [Inject] private readonly GameStarter gameStarter = null!;
    [Inject] private readonly SnowingPlayer snow = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly TravelClouds travelClouds = null!;

    private readonly List<PlaceVisitor> visitors = [];
    private PlacePainting summer = null!;
    private PlacePainting winter = null!;
    private float insects;

    public bool IsGroundPainted => summer.IsGroundShown || winter.IsGroundShown;

    private IEnumerable<Wildlife> Visitors => Object.GetBelow<Wildlife>().Where(static animal => animal.IsShowing());

    public static Vector2 InWorld(float x, float y) => new(x * Unit, -y * Unit);

    public static Sprite SpriteOf(SpriteCache spriteCache, Cutout cutout, string album = "Places") =>
        SpriteOf(spriteCache, cutout.Name, cutout.Render, cutout.Bounds, Finest, album: album);

    /// <summary>
    /// A picture that is painted smaller by a factor has to be shown larger by it. Each place has an album, so that the sprite cache can
    /// free it when the player has left.
    /// </summary>
    public static Sprite SpriteOf(
        SpriteCache spriteCache, string name, DrawPicture draw, SKRect bounds, float finest, float reduction = 1, string album = "Places")
    {
        var unit = Unit / reduction;
        return spriteCache.Get(
            $"Place/{name}",
            draw,
            unit,
            Layer.World,
            new(bounds.Left * unit, -bounds.Bottom * unit, bounds.Right * unit, -bounds.Top * unit),
            new() { Album = album, HasSmall = finest == Finest, Finest = finest });
    }

    /// <summary>Keeps an animal at its spot in every window, and lets it move with the painting, such as in a boat.</summary>
    public void Add(PlaceVisitor visitor) => visitors.Add(visitor);

    protected override void Created()
    {
        summer = new("Summer", place, Stage.SpriteCache, PlacePainting.SummerOrder);
        winter = new("Winter", place.InWinter(), Stage.SpriteCache, PlacePainting.WinterOrder);
        Object.Add(summer.Object);
        Object.Add(winter.Object);
        Own(moveSubject.Stream.Subscribe(move => Show(move.To.Id == (Areas.Id)areaId)));
        Own(menuChangeSubject.Stream.Where(menu => menu is Map && ownership.IsOwn(areaId)).Subscribe(_ => ExpectVisit()));
        Own(ownership.OwnAsObservable.Where(id => id == areaId && gameStarter.IsTransitEnd).Subscribe(_ => RequestStill()));
        FitToWindow(FitWindow);
        On = false;
    }

    protected override void Updated(float seconds)
    {
        ShowSeason();
        summer.Insects = insects = Math.Clamp(insects + (snow.HasSnow ? -seconds : seconds), 0, 1);
        var time = Stage.Clocks.Game.Seconds;
        summer.Animate(time);
        winter.Animate(time);
        foreach (var visitor in visitors)
            visitor.Move(time);
    }

    /// <summary>The last season stays until there is something to see of the next one.</summary>
    private void ShowSeason()
    {
        var (now, other) = snow.IsWinter ? (winter, summer) : (summer, winter);
        if (!other.Object.Active || now.IsStillPainted)
        {
            now.Show(true);
            other.Show(false);
        }
        if (snow.IsTurning)
            other.RequestStill();
    }

    private void Show(bool isHere)
    {
        if (isHere == On)
            return;
        On = isHere;
        if (isHere)
        {
            foreach (var animal in Visitors)
                animal.Greet();
            ShowSeason();
            summer.Insects = insects = snow.HasSnow ? 0 : 1;
            return;
        }
        summer.Show(false);
        winter.Show(false);
    }

    private void FitWindow()
    {
        var aspect = mainCamera.Camera.Aspect;
        foreach (var visitor in visitors)
            visitor.FitWindow(halfWidth: Place.SightIn(aspect));
        var isWide = aspect > WidestNarrow;
        summer.FitWindow(isWide);
        winter.FitWindow(isWide);
        if ((summer.Object.Active || winter.Object.Active) && !IsGroundPainted)
            travelClouds.CoverUntilPainted();
    }

    /// <summary>The animals are painted before their place, so that they don't come later than that.</summary>
    private void ExpectVisit()
    {
        foreach (var animal in Visitors)
            animal.View.Prepare();
        RequestStill();
    }

    private void RequestStill() => (snow.HasSnow ? winter : summer).RequestStill();
}
