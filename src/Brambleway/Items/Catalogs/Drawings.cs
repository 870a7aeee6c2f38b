using Art;

namespace Brambleway;

public static class Drawings
{
    /// <summary>Looks up a drawing by name, for catalogs.</summary>
    public static Item Of<TId>(this IReadOnlyDictionary<string, Item> drawings, TId id)
        where TId : struct, Enum => drawings.GetValueOrDefault($"{id}")
            ?? throw new KeyNotFoundException($"The {typeof(TId).DeclaringType?.Name} {id} has no drawing: add one of that name in src/Art.");
}
