namespace Brambleway;

/// <summary>Kinds of things that can be selected; they decide where a double tap does not zoom.</summary>
public static class Tag
{
    public const string WildlifeSelectable = nameof(WildlifeSelectable);
    public const string InGameButtonSelectable = nameof(InGameButtonSelectable);
    public const string IceCreamStandSelectable = nameof(IceCreamStandSelectable);
    public const string FurnitureSelectable = nameof(FurnitureSelectable);
    public const string FenceSelectable = nameof(FenceSelectable);
    public const string TileSelectable = nameof(TileSelectable);
}
