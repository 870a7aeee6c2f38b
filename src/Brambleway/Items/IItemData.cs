using Vesk.Serializable;

namespace Brambleway;

/// <summary>
/// What the records of tiles, fences and furniture have in common. Each kind has a class of its own, because the names of
/// classes and fields are stored.
/// </summary>
public interface IItemData<out TId>
    where TId : struct, Enum
{
    TId Id { get; }

    /// <summary>The number under which the record is stored, for good.</summary>
    int InstanceId { get; }

    ItemStatus Status { get; set; }

    /// <summary>Where the thing stands, or stood last.</summary>
    Vector2Int WorldCellIndex { get; set; }
}
