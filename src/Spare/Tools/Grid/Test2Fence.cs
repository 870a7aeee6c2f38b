namespace Brambleway;

/// <summary>A fence for test scenes, outside the pools of the catalog.</summary>
public sealed class Test2Fence : FenceGameObject;
