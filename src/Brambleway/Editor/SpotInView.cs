using System.Numerics;
using Engine;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Finds the place at which a new piece is offered.</summary>
public sealed class SpotInView(MainCamera mainCamera, IsoSpriteSortingManager sortingManager, FurnitureGameObjectList furniture, IceCreamStand stand)
{
    /// <summary>The share of the view's height that the bars of buttons cover.</summary>
    private const float CoveredShare = .4f;

    /// <summary>The part of the view between the bars.</summary>
    public Area Free => Area.Around(Sight.Middle, Sight.Size - new Vector2(CoveredShare * Sight.Height));

    private Area Sight => mainCamera.Camera.Sight;

    /// <summary>
    /// The free spot for a piece that is nearest to the middle of the view, between the bars of buttons. One behind something else is
    /// taken only if there is no other.
    /// </summary>
    public Vector2Int? Find(Editable piece)
    {
        var spots = SpotFinder.FindAll(piece, Sight.Middle, reach: (int)(Sight.Width + Sight.Height), Free);
        return spots.FirstOrDefault(spot => !IsHiddenAt(piece, spot!.Value)) ?? spots.FirstOrDefault();
    }

    /// <summary>
    /// Whether something stands before the middle of a place, or on a floor that lies there. What is faded beside floors and fences
    /// hides nothing else.
    /// </summary>
    private bool IsHiddenAt(Editable piece, Vector2Int cell)
    {
        var cells = piece.FootprintAt(cell);
        if (piece is TileGameObject && (furniture.IsTaken(Yard.WithoutEdges(cells)) || stand.Footprint.Overlaps(Yard.WithoutEdges(cells))))
            return true;
        var middle = Isometric.PositionOf(cells.Middle);
        return sortingManager.SortedSprites.Any(other =>
            other.Bounds.Contains(middle) && IsoSorters.IsBehind(middle, other)
            && other.Object.Get<Editable>() is { IsLock: false } thing && thing != piece);
    }
}
