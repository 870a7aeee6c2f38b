using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>
/// Draws all tiles that lie in a yard. A full park has more than 8,000: from afar, those of a yard are one picture, which is
/// painted anew after they have changed.
/// </summary>
public sealed class YardFloor(Yard yard) : Renderer
{
    /// <summary>Fine enough for far views. Half of it is, when many yards are in sight.</summary>
    private const float FarScale = .35f;

    /// <summary>Snow has soft edges.</summary>
    private const float FinestSnow = .28f;

    /// <summary>The largest enlargement that is not noticeable.</summary>
    private const float MaxStretch = 1.15f;

    /// <summary>Frames to wait before requesting the finer picture, so that a passing camera requests none.</summary>
    private const int FinerPictureDelayFrames = 60;

    /// <summary>The lowest opacity at which the soil does not make the lawn look muddy.</summary>
    private static readonly SKColor Faded = SKColors.White.WithAlpha(200);

    /// <summary>How far the picture of a tile reaches from its back corner, in world units.</summary>
    private const float TileReach = 2;

    /// <summary>From the middle of a tile's front cell to its back corner.</summary>
    public static readonly Vector2 Corner = Isometric.PositionOf(new(1.5f));

    /// <summary>Tiles may reach into the next yards. In pixels of the drawings, around the back corner of the yard.</summary>
    private static readonly SKRect Bounds = SKRect.Inflate(
        new(-Yard.Size * Art.Grid.CellWidth / 2, 0, Yard.Size * Art.Grid.CellWidth / 2, Yard.Size * Art.Grid.CellHeight), 80, 50);

    [Inject] private readonly SpriteCache spriteCache = null!;
    [Inject] private readonly TilePatterns patterns = null!;
    [Inject] private readonly BaseEditor.TabChangeSubject tabChangeSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly SnowingPlayer weather = null!;

    private readonly List<TileGameObject> tiles = [];

    /// <summary>The tiles from back to front and then their seams, side by side in memory; empty after a change.</summary>
    private readonly List<(Sprite Sprite, Vector2 Place, bool HoldsSnow)> laid = [];

    /// <summary>The snow on the present tiles, and that on the earlier ones, which is shown until the new one is painted.</summary>
    private Sprite? snow;
    private Sprite? oldSnow;
    private int snowfalls;

    /// <summary>While the player lays floors, no snow hides them.</summary>
    private bool isSwept;

    /// <summary>Null while all is painted, and after a change.</summary>
    private PlainFloor? plain;

    private Sprite? fine;
    private Sprite? coarse;
    private int fineFrames;

    public override Area Extent { get; } = Area.Around(
        Isometric.PositionOf(yard.Center), new Vector2(Bounds.Width, Bounds.Height) * ItemLook.Unit);

    public Vector2 BackCorner => Isometric.PositionOf(BackCell) + Corner;

    /// <summary>The tile whose back corner is that of the yard would lie there.</summary>
    private Vector2 BackCell => new(yard.Cells.Right - 1.5f, yard.Cells.Top - 1.5f);

    public Sprite? Snow
    {
        get
        {
            if (tiles.Count == 0 || isSwept)
                return null;
            snow ??= PaintSnow();
            if (oldSnow == null)
                return snow;
            spriteCache.Request(snow);
            if (!snow.IsPainted)
                return oldSnow;
            Forget(ref oldSnow);
            return snow;
        }
    }

    private bool IsInSnow => weather.Settled == 1 && !isSwept;

    /// <summary>Whether snow covers tiles of a kind now.</summary>
    public bool Covers(Tile.Id id) => IsInSnow && Tiles.HoldsSnow($"{id}");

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

    protected override void Created()
    {
        Own(tabChangeSubject.Stream.Subscribe(Show));
        Own(worldTransitSubject.Stream.Subscribe(_ => Show(null)));
    }

    protected override void Destroyed() => Change();

    protected override void Draw(Painter painter)
    {
        if (tiles.Count == 0)
            return;
        var lacksSnow = IsInSnow && (oldSnow ?? snow)?.IsPainted != true;
        if (painter.IsFar && !lacksSnow && Whole(painter) is { } picture)
        {
            Draw(painter, picture, BackCorner, Tint);
            return;
        }
        if (laid.Count == 0)
            Lay();
        var sight = painter.Sight.Grow(TileReach);
        if (lacksSnow || !IsPainted(sight))
            DrawPlain(painter, lacksSnow);
        for (var i = 0; i < laid.Count; i++)
        {
            var (sprite, place, holdsSnow) = laid[i];
            if (sight.Contains(place) && !(lacksSnow && holdsSnow))
                Draw(painter, sprite, place, i < tiles.Count ? Tint : SeamTint);
        }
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
            var (corner, along, across) = (BackCorner, Land.InWorld(1, 0), Land.InWorld(0, 1));
            var (x, y) = TilePatterns.PlaceOf(new((int)BackCell.X, (int)BackCell.Y));
            var toWorld = new SKMatrix(
                along.X, across.X, corner.X - x * along.X - y * across.X,
                -along.Y, -across.Y, -corner.Y + x * along.Y + y * across.Y,
                0, 0, 1);
            plain = new(Copy(), isInSnow, toWorld);
        }
        plain.Draw(painter, Tint.Alpha);
    }

    /// <summary>The snow has frosted tufts of its own.</summary>
    private SKColor SeamTint => isSwept ? Tint : Tint.WithAlpha((byte)(Tint.Alpha * (1 - weather.Settled)));

    private void Show(EditorTab? tab)
    {
        Tint = tab is FenceTab ? Faded : SKColors.White;
        isSwept = tab is TileTab;
    }

    private void Lay()
    {
        tiles.Sort(static (one, other) => other.TranslatorWorldCellIndex.y.CompareTo(one.TranslatorWorldCellIndex.y));
        laid.AddRange(tiles.Select(tile => (tile.TouchSelectableSpriteRenderer.Sprite!, tile.Object.Position + Corner, Tiles.HoldsSnow($"{tile.Id}"))));
        var (first, at) = (TilePatterns.PlaceOf(tiles[0].TranslatorIsoCellIndex), laid[0].Place);
        foreach (var (x, y, isAcross) in Fringe.SeamsOf(Copy()))
            laid.Add((patterns.Seam(isAcross, Fringe.VariantAt(x, y)), at + Land.InWorld(x - first.X, y - first.Y), HoldsSnow: true));
    }

    private (string Name, (int X, int Y) Place)[] Copy() =>
        [.. tiles.Select(tile => ($"{tile.Id}", TilePatterns.PlaceOf(tile.TranslatorIsoCellIndex)))];

    /// <summary>The picture of all tiles, or a coarser one until it is painted.</summary>
    private Sprite? Whole(Painter painter)
    {
        var isFine = painter.Space.M11 * ItemLook.Unit > FarScale / 2 * MaxStretch;
        fineFrames = isFine ? fineFrames + 1 : 0;
        coarse ??= Paint(FarScale / 2);
        if (fineFrames > FinerPictureDelayFrames)
            fine ??= Paint(FarScale);
        var wanted = fineFrames > FinerPictureDelayFrames ? fine! : coarse;
        if (wanted.IsPainted)
            return wanted;
        spriteCache.Request(wanted);
        return coarse.IsPainted ? coarse : null;
    }

    private void Draw(Painter painter, Sprite sprite, Vector2 place, SKColor tint)
    {
        var reach = sprite.Extent;
        painter.Draw(
            sprite, new(place.X + reach.Left, place.Y + reach.Bottom, place.X + reach.Right, place.Y + reach.Top), tint);
    }

    private void Change()
    {
        laid.Clear();
        plain?.Dispose();
        plain = null;
        Forget(ref fine);
        Forget(ref coarse);
        if (snow?.IsPainted == true)
            (oldSnow, snow) = (snow, null);
        else
            Forget(ref snow);
    }

    private void Forget(ref Sprite? picture)
    {
        if (picture != null)
            spriteCache.Forget(picture);
        picture = null;
    }

    private Sprite PaintSnow()
    {
        var corner = TilePatterns.PlaceOf(new((int)BackCell.X, (int)BackCell.Y));
        var copy = Copy();
        return spriteCache.Get(
            $"Floor/{yard.Id}/Snow {snowfalls++}",
            scale => Finish.Render(Bounds, scale, canvas =>
            {
                canvas.Translate(Art.Grid.Point(-corner.X, -corner.Y));
                Tiles.DrawSnow(canvas, copy);
            }),
            ItemLook.Unit,
            Layer.World,
            finest: FinestSnow,
            album: "Floors");
    }

    /// <summary>Workers paint from a copy, since the tiles may change meanwhile.</summary>
    private Sprite Paint(float finest)
    {
        var corner = TilePatterns.PlaceOf(new((int)BackCell.X, (int)BackCell.Y));
        var copy = Copy();
        return spriteCache.Get(
            $"Floor/{yard.Id}/{finest}",
            scale => Finish.Render(Bounds, scale, canvas =>
            {
                canvas.Translate(Art.Grid.Point(-corner.X, -corner.Y));
                foreach (var (name, place) in copy)
                    Tiles.Draw(canvas, name, place.X, place.Y);
                Fringe.Draw(canvas, copy);
            }),
            ItemLook.Unit,
            Layer.World,
            finest: finest,
            album: "Floors");
    }
}
