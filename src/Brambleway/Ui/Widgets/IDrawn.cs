using Art;

namespace Brambleway;

/// <summary>A thing of the park with a drawing, such as the row of a catalog.</summary>
public interface IDrawn
{
    /// <summary>The drawing's unique key, for example "Fences/Private".</summary>
    string Key { get; }

    /// <summary>The unflipped drawing.</summary>
    Item Drawing { get; }
}
