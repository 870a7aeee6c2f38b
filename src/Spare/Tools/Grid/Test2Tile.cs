namespace Brambleway;

/// <summary>A tile for test scenes, outside the pools of the catalog.</summary>
public sealed class Test2Tile : TileGameObject;
