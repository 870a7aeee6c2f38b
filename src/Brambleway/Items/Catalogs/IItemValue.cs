using Vesk.Localize;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>What the rows of the furniture, fence and tile catalogs have in common.</summary>
public interface IItemValue : IDrawn
{
    Language.Id Name { get; }

    Grade Grade { get; }

    /// <summary>The player's level from which on it is offered.</summary>
    int UnlockLevel { get; }

    /// <summary>Isometric cells.</summary>
    Vector2Int Size { get; }
}
