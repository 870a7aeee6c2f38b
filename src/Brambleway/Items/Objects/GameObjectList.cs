using Engine;

namespace Brambleway;

/// <summary>
/// What stands in each yard. A thing on the border of two yards is listed in both. The lists follow the events of their
/// model.
/// </summary>
public abstract class GameObjectList<TId, TData, TGameObject>
    where TId : struct, Enum
    where TData : ItemData<TId>, new()
    where TGameObject : ItemGameObject<TId, TData, TGameObject>
{
    private readonly ItemModel<TId, TData, TGameObject> model;
    private readonly MyArea myArea;
    private readonly Dictionary<int, TGameObject>[] placed = [.. Yard.All.Select(_ => new Dictionary<int, TGameObject>())];
    private readonly int[] changes = new int[Yard.All.Count];

    protected GameObjectList(
        ItemModel<TId, TData, TGameObject> model,
        MyArea myArea,
        ItemModel<TId, TData, TGameObject>.PlaceSubject placeSubject,
        ItemModel<TId, TData, TGameObject>.ReturnToInventorySubject returnToInventorySubject,
        ItemModel<TId, TData, TGameObject>.DeleteSubject deleteSubject)
    {
        this.model = model;
        this.myArea = myArea;
        placeSubject.Stream.Subscribe(placing => AddToPlacedList(placing.GameObject));
        returnToInventorySubject.Stream.Subscribe(ClearPlacedList);
        deleteSubject.Stream.Subscribe(ClearPlacedList);
    }

    public IReadOnlyCollection<TGameObject> PlacedIn(MyArea.Id yard) => placed[(int)yard].Values;

    /// <summary>How often something was placed in a yard or taken away.</summary>
    public int ChangesIn(MyArea.Id yard) => changes[(int)yard];

    /// <summary>The isometric cells on which a thing was last put down.</summary>
    public Area CellsOf(TGameObject thing) => model.CalculateIsoBoundary(thing.Id, thing.WorldCellIndex, thing.Data.IsFlipped);

    /// <summary>The placed object that shows a record.</summary>
    public TGameObject? Find(TData record) =>
        placed.Select(yard => yard.GetValueOrDefault(record.InstanceId)).FirstOrDefault(static thing => thing != null);

    /// <summary>The yard in which the front corner of a thing lies; the first one for a thing that is held outside all yards.</summary>
    public MyArea.Id YardOf(TGameObject gameObject)
    {
        var cells = model.CalculateIsoBoundary(gameObject.Id, gameObject.TranslatorWorldCellIndex, gameObject.Data.IsFlipped);
        return Yard.At(MyArea.CornersOf(Yard.WithoutEdges(cells))[0])?.Id ?? MyArea.Id.Default;
    }

    /// <summary>Forgets the objects of an earlier scene.</summary>
    public virtual void Clear()
    {
        for (var yard = 0; yard < placed.Length; yard++)
        {
            placed[yard].Clear();
            changes[yard]++;
        }
    }

    /// <summary>
    /// Whether an item other than the given one covers any of the cells, using the orientations in the records. What was moved and
    /// not put down yet can be ignored.
    /// </summary>
    public bool IsTaken(in Area cells, Editable? except = null, bool ignoresMoved = false)
    {
        var yards = new HashSet<Yard?>();
        foreach (var corner in MyArea.CornersOf(cells))
        {
            if (Yard.At(corner) is { } yard && yards.Add(yard) && IsTaken(yard.Id, cells, except, ignoresMoved))
                return true;
        }
        return false;
    }

    /// <summary>The items, other than the given one, that cover any of the cells.</summary>
    public TGameObject[] FindIn(Area cells, Editable? except = null) =>
    [
        .. MyArea.CornersOf(cells).Select(Yard.At).OfType<Yard>().Distinct()
            .SelectMany(yard => placed[(int)yard.Id].Values)
            .Where(thing => thing != except && IsIn(thing, cells))
            .Distinct(),
    ];

    /// <summary>Lists a thing where it stands now, and no longer where it stood before.</summary>
    public virtual void AddToPlacedList(TGameObject gameObject)
    {
        ClearPlacedList(gameObject);
        var cells = model.CalculateIsoBoundary(gameObject.Data.Id, gameObject.TranslatorWorldCellIndex, gameObject.IsFlipped);
        foreach (var corner in MyArea.CornersOf(Yard.WithoutEdges(cells)))
        {
            var yard = (int)myArea.WhereIs(corner);
            placed[yard][gameObject.Data.InstanceId] = gameObject;
            changes[yard]++;
        }
    }

    public virtual void ClearPlacedList(TGameObject gameObject)
    {
        for (var yard = 0; yard < placed.Length; yard++)
        {
            if (placed[yard].Remove(gameObject.Data.InstanceId))
                changes[yard]++;
        }
    }

    private bool IsTaken(MyArea.Id yard, in Area cells, Editable? except, bool ignoresMoved)
    {
        foreach (var thing in placed[(int)yard].Values)
        {
            if (thing != except && !(ignoresMoved && thing.IsMoved) && IsIn(thing, cells))
                return true;
        }
        return false;
    }

    private bool IsIn(TGameObject thing, in Area cells) =>
        model.CalculateIsoBoundary(thing.Id, thing.TranslatorWorldCellIndex, thing.Data.IsFlipped).Overlaps(cells);
}
