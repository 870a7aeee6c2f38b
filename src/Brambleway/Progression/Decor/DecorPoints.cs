using Vesk.Persistence;

namespace Brambleway;

/// <summary>What each placed thing is worth. The basic fence and the lawn, which come with every yard, earn nothing.</summary>
public sealed class DecorPoints(DecorPoints.Settings settings)
{
    public int GetFurniturePoints(Grade grade) => grade switch
    {
        Grade.Normal => settings.NormalFurnitureDecorPoint,
        Grade.Rare => settings.RareFurnitureDecorPoint,
        Grade.Unique => settings.UniqueFurnitureDecorPoint,
        _ => 0,
    };

    public int GetFencePoints(Fence.Id id) => id == Fence.Id.WoodBasic ? 0 : settings.FenceDecorPoint;

    public int GetTilePoints(Tile.Id id) => id is Tile.Id.SummerGrass or Tile.Id.SummerGrass2 ? 0 : settings.TileDecorPoint;

    public sealed record Settings
    {
        public int DefaultValue { get; init; }

        public int MaxValue { get; init; } = 999_999;

        public int NormalFurnitureDecorPoint { get; init; } = 30;

        public int RareFurnitureDecorPoint { get; init; } = 90;

        public int UniqueFurnitureDecorPoint { get; init; } = 180;

        public int FenceDecorPoint { get; init; } = 2;

        public int TileDecorPoint { get; init; } = 1;
    }

    /// <summary>The points of what stands in the park now.</summary>
    public sealed class Persistence(Settings settings) : IntPersistence("DecorPoints", settings.DefaultValue, max: settings.MaxValue);

    /// <summary>The most points that were ever reached; the ladder's rewards depend on it.</summary>
    public sealed class TopRecordPersistence(Settings settings)
        : IntPersistence("TopRecordDecorPoints", settings.DefaultValue, max: settings.MaxValue);
}
