using Art;
using Vesk.Localize;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>What the rows of the furniture, fence and tile catalogs have in common.</summary>
public interface IItemValue
{
    Language.Id Name { get; }

    /// <summary>The drawing's unique key, for example "Fences/Private".</summary>
    string Key { get; }

    /// <summary>The unflipped drawing.</summary>
    Item Drawing { get; }

    Grade Grade { get; }

    /// <summary>The player's level from which on it is offered.</summary>
    int UnlockLevel { get; }

    /// <summary>Isometric cells.</summary>
    Vector2Int Size { get; }
}
