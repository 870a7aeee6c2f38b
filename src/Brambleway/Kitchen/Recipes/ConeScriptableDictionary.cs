using Art;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The cones and the cup.</summary>
public sealed class ConeScriptableDictionary()
    : ScriptableDictionary<ConeScriptableDictionary.Key, ConeScriptableDictionary.Value>(Rows, row => row.Key)
{
    private static readonly Value[] Rows =
    [
        new(Key.Original, Language.Id.OriginalCone, ConeType.Original, ConeShape.Waffle, Width: 3.2f),
        new(Key.Special,  Language.Id.SpecialCone,  ConeType.Special,  ConeShape.Dipped, Width: 3.2f),
        new(Key.Cup,      Language.Id.CupCone,      ConeType.Cup,      ConeShape.Cup,    Width: 3.2f),
    ];

    /// <summary>The numbers are stored.</summary>
    public enum Key
    {
        Original = 1,
        Special,
        Cup,
    }

    /// <summary>The shape draws the cone's front, back and stack.</summary>
    public readonly record struct Value(Key Key, Language.Id Name, ConeType Type, ConeShape Shape, float Width)
    {
        /// <summary>An icon of the empty cone.</summary>
        public Action<Pen> OrderThumb { get; } = Shape.Sign;
    }
}
