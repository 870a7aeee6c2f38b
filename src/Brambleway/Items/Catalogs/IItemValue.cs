using Art;
using Vesk.Localize;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>What the catalogs of furniture, fences and tiles know alike.</summary>
public interface IItemValue
{
    Language.Id Name { get; }

    /// <summary>Tells the drawing from all others, for example "Fences/Private".</summary>
    string Key { get; }

    /// <summary>As it stands without being flipped.</summary>
    Item Drawing { get; }

    Grade Grade { get; }

    /// <summary>The player's level from which on it is offered.</summary>
    int UnlockLevel { get; }

    /// <summary>Isometric cells.</summary>
    Vector2Int Size { get; }
}
