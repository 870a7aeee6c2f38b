using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// Decorates the grass of a yard: with the path and the winter lights of the first one, or with what welcomes the player in a new one. What a floor or a piece
/// covers vanishes, until it is uncovered again; furniture stands on what is flat.
/// </summary>
public sealed class YardOrnaments(Yard yard, YardFloor floor) : Renderer
{
    private const float FadeSeconds = .5f;

    /// <summary>Fewer stones of a path, between things that cover the others, would look forgotten.</summary>
    private const int LeastSteps = 3;

    /// <summary>A yard with more furniture is no longer new: what is left of its welcome would look forgotten.</summary>
    private const int MostPiecesInNewYard = 5;

    private const int MostPuffs = 4;
    private const float PuffSize = .8f;

    private static readonly SpriteStorage Storage = new() { Finest = .7f };

    [Inject] private readonly TileGameObjectList tiles = null!;
    [Inject] private readonly FurnitureGameObjectList furniture = null!;
    [Inject] private readonly FenceGameObjectList fences = null!;
    [Inject] private readonly IceCreamStand stand = null!;
    [Inject] private readonly SnowingPlayer weather = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly Dusts dusts = null!;
    [Inject] private readonly CutRibbons cutRibbons = null!;

    /// <summary>Whether plain grass is in view, by cells from the back corner.</summary>
    private readonly bool[,] isFree = new bool[Yard.Size, Yard.Size];

    /// <summary>Whether there is grass, whatever stands on it.</summary>
    private readonly bool[,] isGrass = new bool[Yard.Size, Yard.Size];

    private Part[] summer = [];
    private Part[] winter = [];
    private SceneObject? ribbon;
    private (int Tiles, int Furniture, int Fences, Area Stand) before;

    public override Area Extent { get; } = Yard.Ground.Grow(1);

    /// <summary>On a side before the viewer: behind the yard, the path around it would cover the ribbon.</summary>
    private Turf.Gate Gate => new(IsBefore: true, IsRight: !FreshYard.IsFenced(yard, Yard.Side.Left) && FreshYard.IsFenced(yard, Yard.Side.Bottom));

    /// <summary>A ribbon without a fence beside it would bar an open lawn.</summary>
    private bool HasFenceAtGate
    {
        get
        {
            var outwards = Gate.IsRight ? -Vector2.UnitY : -Vector2.UnitX;
            return fences.PlacedIn(yard.Id).Any(fence => !yard.Cells.Contains(fences.CellsOf(fence).Middle + outwards));
        }
    }

    /// <summary>The names of those that are to be seen in this season.</summary>
    public IEnumerable<string> Shown => (weather.IsWinter ? winter : summer).Where(static part => part.IsFree).Select(static part => part.Ornament.Name);

    protected override void Updated(float seconds)
    {
        var now = (tiles.ChangesIn(yard.Id), furniture.ChangesIn(yard.Id), fences.ChangesIn(yard.Id), stand.CalculateIsoBoundary(stand.WorldCellIndex));
        if (now != before)
        {
            before = now;
            Refresh();
        }
        var current = weather.IsWinter ? winter : summer;
        foreach (var part in current)
            part.Fade(seconds / FadeSeconds);
        if (weather.IsTurning)
            Prepare(weather.IsWinter ? summer : winter);
    }

    protected override void Draw(Painter painter)
    {
        foreach (var part in weather.IsWinter ? winter : summer)
        {
            if (part.Alpha > 0)
                painter.Draw(part.Sprite, floor.Tint.WithAlpha((byte)(floor.Tint.Alpha * part.Alpha)));
        }
    }

    private void Prepare(Part[] next)
    {
        foreach (var part in next)
        {
            if (part.IsFree)
                Stage.SpriteCache.Request(part.Sprite);
        }
    }

    private void Refresh()
    {
        if (tiles.PlacedIn(yard.Id).Count == 0 && summer.Length == 0)
            return;
        if (summer.Length == 0)
        {
            summer = PartsIn(isWinter: false);
            winter = PartsIn(isWinter: true);
            if (yard.Ring > 0 && !cutRibbons.IsCut(yard.Id))
                Object.Add(ribbon = GateRibbon.Build(yard.Id, Gate, Stage.SpriteCache, Order + 1, onCut: RemoveRibbon));
        }
        Array.Clear(isFree);
        foreach (var tile in tiles.PlacedIn(yard.Id))
            Mark(tiles.CellsOf(tile), tile.Id is Tile.Id.SummerGrass or Tile.Id.SummerGrass2);
        Array.Copy(isFree, isGrass, isFree.Length);
        foreach (var piece in furniture.PlacedIn(yard.Id))
            Mark(furniture.CellsOf(piece), free: false);
        foreach (var fence in fences.PlacedIn(yard.Id))
            Mark(fences.CellsOf(fence), free: false);
        Mark(before.Stand, free: false);
        Cover(summer);
        Cover(winter);
        ribbon?.Active = summer.Any(static part => part.Ornament.IsRibbon && part.IsFree);
    }

    /// <summary>At once: its parts are there instead.</summary>
    private void RemoveRibbon()
    {
        ribbon = null;
        foreach (var part in summer.Concat(winter).Where(static part => part.Ornament.IsRibbon))
            part.Hide();
    }

    private Part[] PartsIn(bool isWinter)
    {
        var ornaments = yard.Ring > 0 ? Turf.Gift(Gate, isWinter) : [.. Turf.FirstPath(isWinter), .. isWinter ? Turf.Lights() : []];
        return [.. ornaments.Select(ornament => new Part(ornament, Stage.SpriteCache.Get(
            $"Ornament/{ornament.Name}/{isWinter}", ornament.Render, Land.Unit, Layer.World, Yard.Ground, Storage)))];
    }

    private void Mark(in Area cells, bool free)
    {
        var (left, top) = ((int)MathF.Round(yard.Cells.Top - cells.Top), (int)MathF.Round(yard.Cells.Right - cells.Right));
        for (var x = Math.Max(left, 0); x < Math.Min(left + cells.Height, Yard.Size); x++)
        {
            for (var y = Math.Max(top, 0); y < Math.Min(top + cells.Width, Yard.Size); y++)
                isFree[x, y] = free;
        }
    }

    private void Cover(Part[] parts)
    {
        var wasFree = Array.ConvertAll(parts, static part => part.IsFree);
        var isWelcome = yard.Ring == 0 || furniture.PlacedIn(yard.Id).Count <= MostPiecesInNewYard;
        var hasRibbon = !cutRibbons.IsCut(yard.Id) && HasFenceAtGate;
        foreach (var part in parts)
        {
            var cells = part.Ornament.IsFlat ? isGrass : isFree;
            part.IsFree = isWelcome
                && (hasRibbon || !part.Ornament.IsRibbon)
                && Array.TrueForAll(part.Ornament.Places, place => cells[(int)place.X, (int)place.Y]);
        }
        LeaveOutSingleSteps(parts);
        if (subScene.Current == SubScene.Scene.BaseEditor && parts == (weather.IsWinter ? winter : summer))
            Puff([.. parts.Where((part, i) => wasFree[i] && !part.IsFree)]);
    }

    private static void LeaveOutSingleSteps(Part[] parts)
    {
        Part[] path = [.. parts.Where(static part => part.Ornament.Step > 0).OrderBy(static part => part.Ornament.Step)];
        for (var from = 0; from < path.Length; from++)
        {
            var to = from;
            while (to < path.Length && path[to].IsFree)
                to++;
            for (var i = from; i < to && to - from < LeastSteps; i++)
                path[i].IsFree = false;
            from = to;
        }
    }

    private void Puff(Part[] covered)
    {
        var count = Math.Min(covered.Length, MostPuffs);
        for (var i = 0; i < count; i++)
        {
            var place = covered[i * covered.Length / count].Ornament.Places[0];
            dusts.Show(Object.WorldPosition + Land.InWorld(place.X, place.Y), Dusts.Order, PuffSize);
        }
    }

    private sealed class Part(Ornament ornament, Sprite sprite)
    {
        public Ornament Ornament => ornament;

        public Sprite Sprite => sprite;

        public bool IsFree { get; set; }

        public float Alpha { get; private set; }

        public void Hide()
        {
            IsFree = false;
            Alpha = 0;
        }

        /// <summary>It appears once it is painted.</summary>
        public void Fade(float share)
        {
            if (!IsFree)
                Alpha = MathF.Max(0, Alpha - share);
            else if (sprite.IsPainted || Alpha == 0)
                Alpha = MathF.Min(1, Alpha + share);
        }
    }
}
