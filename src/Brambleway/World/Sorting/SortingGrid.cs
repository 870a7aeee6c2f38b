/*
 * Files each item under every square its bounds reach, so that the manager, which puts a moved
 * item and then asks for its overlaps, compares it only with items that share a square.
 */
using Engine;

namespace Brambleway;

/// <summary>A spatial grid for finding an item's neighbours without scanning the whole park.</summary>
internal sealed class SortingGrid
{
    private const float Side = 4;

    private readonly Dictionary<(int X, int Y), List<IsoSpriteSorting>> fields = [];
    /// <summary>
    /// The bounds each item was filed under. Its own may have changed since, and Remove has to find
    /// the old fields.
    /// </summary>
    private readonly Dictionary<IsoSpriteSorting, Area> places = [];

    public void Put(IsoSpriteSorting sprite)
    {
        Remove(sprite);
        places[sprite] = sprite.Bounds;
        foreach (var field in FieldsOf(sprite.Bounds))
            field.Add(sprite);
    }

    public void Remove(IsoSpriteSorting sprite)
    {
        if (!places.Remove(sprite, out var place))
            return;
        foreach (var field in FieldsOf(place))
            field.Remove(sprite);
    }

    /// <summary>Adds all that overlap a thing, each once, but not the thing itself.</summary>
    public void FindOverlaps(IsoSpriteSorting sprite, HashSet<IsoSpriteSorting> found)
    {
        foreach (var field in FieldsOf(sprite.Bounds))
        {
            foreach (var other in field)
            {
                if (other != sprite && ((Bounds2D)other.Bounds).Intersects(sprite.Bounds))
                    found.Add(other);
            }
        }
    }

    private IEnumerable<List<IsoSpriteSorting>> FieldsOf(Area bounds)
    {
        // Both ends count, so items that only touch at a field's border still share a field: from
        // -1 to 5 gives columns -1, 0 and 1.
        for (var x = FieldAt(bounds.Left); x <= FieldAt(bounds.Right); x++)
        {
            for (var y = FieldAt(bounds.Bottom); y <= FieldAt(bounds.Top); y++)
            {
                if (!fields.TryGetValue((x, y), out var field))
                    fields[(x, y)] = field = [];
                yield return field;
            }
        }
    }

    /// <summary>
    /// A cast alone would turn -0.25 into 0 and merge the fields on both sides of zero.
    /// </summary>
    private static int FieldAt(float place) => (int)MathF.Floor(place / Side);
}
