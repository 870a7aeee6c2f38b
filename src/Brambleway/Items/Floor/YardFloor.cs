using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>Draws all tiles that lie in a yard, with the snow on them.</summary>
public sealed class YardFloor(Yard yard) : Renderer
{
    /// <summary>In world units.</summary>
    private const float Surroundings = 2;

    /// <summary>The lowest opacity at which the soil does not make the lawn look muddy.</summary>
    private static readonly SKColor Faded = SKColors.White.WithAlpha(200);

    /// <summary>How strongly the colours of soil and lawns lie over their snow while floors are laid.</summary>
    private const byte HintAlpha = 90;

    /// <summary>How far the picture of a tile reaches from its back corner, in world units.</summary>
    private const float TileReach = 2;

    /// <summary>From the middle of a tile's front cell to its back corner.</summary>
    public static readonly Vector2 Corner = Isometric.PositionOf(new(1.5f));

    [Inject] private readonly SpriteCache spriteCache = null!;
    [Inject] private readonly TilePatterns patterns = null!;
    [Inject] private readonly BaseEditor.TabChangeSubject tabChangeSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly SnowingPlayer weather = null!;

    private readonly List<TileGameObject> tiles = [];

    /// <summary>
    /// The tiles from back to front and then their seams, side by side in memory; empty after a change. The earlier snow was painted without
    /// the fresh ones.
    /// </summary>
    private readonly List<(Sprite Sprite, Vector2 Place, bool HoldsSnow, bool IsFresh)> laid = [];

    /// <summary>What lay here before the tiles that are growing now.</summary>
    private (Sprite Sprite, Vector2 Place)[] former = [];

    /// <summary>Over the snow; null after a change.</summary>
    private (Sprite Sprite, Vector2 Place)[]? flowers;

    /// <summary>Over the earlier snow, which would cover it; null after a change.</summary>
    private (Sprite Sprite, Vector2 Place)[]? freshPaving;

    /// <summary>Null after a change.</summary>
    private bool? isLawn;

    /// <summary>Null while all is painted, and after a change.</summary>
    private PlainFloor? plain;

    /// <summary>What lies below the snow; null after a change.</summary>
    private PlainFloor? hints;

    private bool isEditing;

    /// <summary>Whether the player must be able to tell soil and lawns apart, though snow covers them.</summary>
    private bool showsKinds;

    /// <summary>
    /// Whether the last view needed the snow by itself. Views from afar show floor and snow in one picture, and the snow of a full park
    /// would take 60 MB. The editor needs it in each view, since it changes the tiles below.
    /// </summary>
    private bool needsSnow;

    /// <summary>Its surroundings belong to it, so that the snow is painted before the yard comes into sight.</summary>
    public override Area Extent { get; } = Area.Around(Isometric.PositionOf(yard.Center), FloorPainting.Size).Grow(Surroundings);

    public Vector2 BackCorner => Isometric.PositionOf(BackCell) + Corner;

    private Vector2 BackCell => FloorPainting.BackCellOf(yard);

    private FloorPainting Painting => field ??= new(spriteCache, yard);

    private YardSnow OwnSnow => field ??= new(spriteCache, Painting, Copy, Stage.Clocks.Real);

    private FarFloor FarInSummer => field ??= new(spriteCache, finest => Painting.Tiles(Copy(), finest, inSnow: false));

    private FarFloor FarInWinter => field ??= new(spriteCache, finest => Painting.Tiles(Copy(), finest, inSnow: true));

    /// <summary>Null where the view doesn't need it. The former floor keeps its own.</summary>
    public Sprite? Snow
    {
        get
        {
            if (tiles.Count == 0)
                return former.Length > 0 ? OwnSnow.Earlier : null;
            return needsSnow || OwnSnow.HasEarlier ? OwnSnow.Shown : null;
        }
    }

    /// <summary>Whether the whole yard is summer grass, as when it was bought.</summary>
    public bool IsLawn => isLawn ??= tiles.Count == FreshYard.TileCount && tiles.TrueForAll(static tile => Tiles.IsLawn($"{tile.Id}"));

    /// <summary>Whether snow covers tiles of a kind now.</summary>
    public bool Covers(Tile.Id id) => weather.IsWinter && Tiles.HoldsSnow($"{id}");

    /// <summary>Has the snow of the next yard painted before the player buys it.</summary>
    public void PrepareSnow()
    {
        if (weather.IsWinter && tiles.Count == 0)
            OwnSnow.Prepare([.. FreshYard.TileCells(yard).Select(static cell => ($"{Tile.Id.SummerGrass}", TilePatterns.PlaceOf(cell)))]);
    }

    public void Add(TileGameObject tile)
    {
        tiles.Add(tile);
        Change();
    }

    public void Remove(TileGameObject tile)
    {
        if (tiles.Remove(tile))
            Change();
    }

    /// <inheritdoc cref="YardFloors.KeepDrawing"/>
    public void KeepDrawing(float seconds)
    {
        if (!IsSeen)
            return;
        if (laid.Count == 0 && tiles.Count > 0)
            Lay();
        former = [.. laid.Take(tiles.Count).Select(static tile => (tile.Sprite, tile.Place))];
        CallLater(DropFormer, seconds);
    }

    /// <summary>
    /// Draws what is seen over the snow: the flowers, paving that is newer than the snow, and while floors are laid, the colours of soil and
    /// lawns. The picture from afar contains the flowers, but may lie below the snow.
    /// </summary>
    public void DrawFlowers(Painter painter)
    {
        if (!weather.IsWinter || (!needsSnow && !OwnSnow.HasEarlier))
            return;
        if (OwnSnow.HasEarlier)
        {
            DrawAll(painter, freshPaving ??= [.. from tile in tiles
                where Tiles.IsSwept($"{tile.Id}") && IsFresh(tile)
                select (patterns.GetInWinter(tile.Id, tile.TranslatorIsoCellIndex, isSingle: false), tile.Object.Position + Corner)]);
        }
        if (showsKinds)
            (hints ??= PaintPlain(Copy().Where(static tile => Tiles.HoldsSnow(tile.Name)), isInSnow: false)).Draw(painter, HintAlpha);
        DrawAll(painter, flowers ??= [.. from tile in tiles
            let sprite = patterns.FlowersInSnow(tile.Id, tile.TranslatorIsoCellIndex)
            where sprite != null
            select (sprite, tile.Object.Position + Corner)]);
    }

    protected override void Created()
    {
        Own(tabChangeSubject.Stream.Subscribe(Show));
        Own(worldTransitSubject.Stream.Subscribe(_ => Show(null)));
    }

    protected override void Destroyed()
    {
        Change();
        OwnSnow.Forget();
    }

    protected override void Draw(Painter painter)
    {
        DrawAll(painter, former);
        if (tiles.Count == 0)
            return;
        var sight = painter.Sight.Grow(TileReach);
        var lacksSnow = weather.IsWinter && !OwnSnow.IsPainted;
        var hasOldSnow = weather.IsWinter && OwnSnow.HasEarlier;
        var picture = PictureFromAfar(painter, lacksSnow, hasOldSnow);

        // When the player zooms out, the snow lies on until the picture from afar is painted.
        needsSnow = isEditing || !painter.IsFar || (picture == null && OwnSnow.IsPresentPainted);
        if (picture != null)
        {
            Draw(painter, picture, BackCorner, Tint);
            return;
        }
        if (laid.Count == 0)
            Lay();
        if (lacksSnow || hasOldSnow || !IsPainted(sight))
            DrawPlain(painter, lacksSnow || hasOldSnow);
        var seamTint = SeamTint;
        var shown = seamTint.Alpha == 0 ? tiles.Count : laid.Count;
        for (var i = 0; i < shown; i++)
        {
            var (sprite, place, holdsSnow, isFresh) = laid[i];
            if (sight.Contains(place) && !(holdsSnow && (lacksSnow || (hasOldSnow && isFresh))))
                Draw(painter, sprite, place, i < tiles.Count ? Tint : seamTint);
        }
    }

    private void DrawAll(Painter painter, (Sprite Sprite, Vector2 Place)[] pictures)
    {
        var sight = painter.Sight.Grow(TileReach);
        foreach (var (sprite, place) in pictures)
        {
            if (sight.Contains(place))
                Draw(painter, sprite, place, Tint);
        }
    }

    /// <summary>The whole floor in one picture, if that suits the view, or if the snow is still being painted.</summary>
    private Sprite? PictureFromAfar(Painter painter, bool lacksSnow, bool hasOldSnow)
    {
        var (present, next) = weather.IsWinter ? (FarInWinter, FarInSummer) : (FarInSummer, FarInWinter);
        if (painter.IsFar && weather.IsTurning)
            next.PictureFor(painter);
        if (hasOldSnow)
            return null;
        if (!painter.IsFar)
            return lacksSnow ? present.Painted : null;
        return present.PictureFor(painter);
    }

    private bool IsPainted(in Area sight)
    {
        for (var i = 0; i < tiles.Count; i++)
        {
            if (!laid[i].Sprite.IsPainted && sight.Contains(laid[i].Place))
                return false;
        }
        return true;
    }

    private void DrawPlain(Painter painter, bool isInSnow)
    {
        if (plain?.IsInSnow != isInSnow)
        {
            plain?.Dispose();
            plain = PaintPlain(Copy(), isInSnow);
        }
        plain.Draw(painter, Tint.Alpha);
    }

    private PlainFloor PaintPlain(IEnumerable<(string Name, (int X, int Y) Place)> kinds, bool isInSnow)
    {
        var corner = BackCorner;
        var (along, across) = (Land.InWorld(1, 0), Land.InWorld(0, 1));
        var (x, y) = TilePatterns.PlaceOf(new((int)BackCell.X, (int)BackCell.Y));
        var toWorld = new SKMatrix(
            along.X, across.X, corner.X - x * along.X - y * across.X,
            -along.Y, -across.Y, -corner.Y + x * along.Y + y * across.Y,
            0, 0, 1);
        return new(kinds, isInSnow, toWorld);
    }

    /// <summary>The snow has frosted tufts of its own.</summary>
    private SKColor SeamTint => weather.IsWinter ? SKColors.Transparent : Tint;

    private void Show(EditorTab? tab)
    {
        isEditing = tab != null;
        Tint = tab is FenceTab ? Faded : SKColors.White;
        showsKinds = tab is TileTab;
    }

    private void Lay()
    {
        tiles.Sort(static (one, other) => other.TranslatorWorldCellIndex.y.CompareTo(one.TranslatorWorldCellIndex.y));
        laid.AddRange(tiles.Select(tile => (
            tile.TouchSelectableSpriteRenderer.Sprite!,
            tile.Object.Position + Corner,
            Tiles.HoldsSnow($"{tile.Id}"),
            IsFresh(tile))));
        var first = TilePatterns.PlaceOf(tiles[0].TranslatorIsoCellIndex);
        var at = laid[0].Place;
        foreach (var (x, y, isAcross) in Fringe.SeamsOf(Copy()))
            laid.Add((patterns.Seam(isAcross, Fringe.VariantAt(x, y)), at + Land.InWorld(x - first.X, y - first.Y), HoldsSnow: true, IsFresh: false));
    }

    private void DropFormer() => former = [];

    private bool IsFresh(TileGameObject tile) => !OwnSnow.LayOn(CopyOf(tile));

    private (string Name, (int X, int Y) Place)[] Copy() => [.. tiles.Select(CopyOf)];

    private static (string Name, (int X, int Y) Place) CopyOf(TileGameObject tile) => ($"{tile.Id}", TilePatterns.PlaceOf(tile.TranslatorIsoCellIndex));

    /// <summary>Draws a tile by its back corner.</summary>
    public static void Draw(Painter painter, Sprite sprite, Vector2 place, SKColor tint)
    {
        var reach = sprite.Extent;
        painter.Draw(
            sprite, new(place.X + reach.Left, place.Y + reach.Bottom, place.X + reach.Right, place.Y + reach.Top), tint);
    }

    private void Change()
    {
        laid.Clear();
        flowers = freshPaving = null;
        isLawn = null;
        plain?.Dispose();
        hints?.Dispose();
        plain = hints = null;
        FarInSummer.Forget();
        FarInWinter.Forget();
        OwnSnow.Change(isBare: tiles.Count == 0);
    }
}
