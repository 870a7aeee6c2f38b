using System.Numerics;
using Art;
using Engine;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>Lays a path along those sides of a lot that touch a yard of the player. A garden has one already, which only gets its edge.</summary>
public sealed class BorderPath(Yard lot) : Component
{
    /// <summary>Each of the pictures takes about 1.3 MB at this scale.</summary>
    private const float Finest = .6f;

    /// <summary>The way to each neighbour, in yards.</summary>
    private static readonly Vector2[] Ways = [Vector2.UnitX, Vector2.UnitY, -Vector2.UnitX, -Vector2.UnitY];

    [Inject] private readonly MyArea myArea = null!;
    [Inject] private readonly MyArea.ContractCompleteSubject contractCompleteSubject = null!;
    [Inject] private readonly SpriteCache spriteCache = null!;

    protected override void Created()
    {
        Lay();
        Own(contractCompleteSubject.Stream.Subscribe(_ => Lay()));
    }

    private void Lay()
    {
        Object.DestroyChildren();
        foreach (var way in Ways)
        {
            if (!myArea.IsOwn(lot.Id) && Yard.At(lot.Center + way * Yard.Size) is { } neighbour && myArea.IsOwn(neighbour.Id))
                Object.Add(Side(way));
        }
    }

    /// <summary>The next lot in that direction may have a path along the same side, or the one behind its corner may be a garden.</summary>
    private Lots.PathEnd EndOf(Vector2 way, Vector2 along)
    {
        if (Yard.At(lot.Center + along * Yard.Size) is { } next && (next.Ring == 1 || myArea.IsOwn(next.Id)))
            return Lots.PathEnd.Round;
        return Yard.At(lot.Center + (along + way) * Yard.Size) switch
        {
            { } yard when myArea.IsOwn(yard.Id) => Lots.PathEnd.Open,
            { Ring: 1 } => Lots.PathEnd.Tapered,
            _ => Lots.PathEnd.Round,
        };
    }

    private SceneObject Side(Vector2 way)
    {
        var isFront = way.X + way.Y > 0;
        var along = way.X == 0 ? Vector2.UnitX : Vector2.UnitY;
        var (first, last) = (EndOf(way, along), EndOf(way, -along));
        var hasLane = way.Y == 0 && Countryside.HasLane((int)lot.Slot.X, (int)lot.Slot.Y);
        var path = new Picture(Path(isWinter: false)) { Order = Land.BorderOrder };
        var side = new SceneObject("Side")
        {
            Position = Isometric.PositionOf(way * Yard.Size),
            Scale = new(way.X == 0 ? -1 : 1, 1),
            Components = [path],
            Children = [WinterLook.Over(path, () => Path(isWinter: true))],
        };
        if (lot.Ring > 1 && (first == Lots.PathEnd.Tapered || last == Lots.PathEnd.Tapered))
        {
            var tapers = new Picture(Tapers(isWinter: false)) { Order = Land.TaperOrder };
            side.Add(new SceneObject("Tapers") { Components = [tapers], Children = [WinterLook.Over(tapers, () => Tapers(isWinter: true))] });
        }
        return side;

        Sprite Tapers(bool isWinter) => Get($"Tapers/{isFront}/{first}/{last}/{isWinter}", BorderTapers(isFront, first, last, isWinter));

        Sprite Path(bool isWinter) => lot.Ring == 1
            ? Get($"Hem/{isFront}/{isWinter}", Hem(isFront, isWinter))
            : Get($"Border/{isFront}/{first}/{last}/{hasLane}/{isWinter}", Border(isFront, first, last, hasLane, isWinter));

        Sprite Get(string name, DrawPicture draw) => spriteCache.Get($"Lot/{name}", draw, Land.Unit, Layer.World, storage: new() { Finest = Finest });
    }

    // The cache keeps the drawings, so they must not refer to this component.
    private static DrawPicture Hem(bool isFront, bool isWinter) => scale => Lots.RenderHem(isFront, isWinter, scale);

    private static DrawPicture BorderTapers(bool isFront, Lots.PathEnd first, Lots.PathEnd last, bool isWinter) =>
        scale => Lots.RenderTapers(isFront, first, last, isWinter, scale);

    private static DrawPicture Border(bool isFront, Lots.PathEnd first, Lots.PathEnd last, bool hasLane, bool isWinter) =>
        scale => Lots.RenderBorder(isFront, first, last, hasLane, isWinter, scale);
}
