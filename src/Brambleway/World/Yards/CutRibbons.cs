using Vesk.Persistence;

namespace Brambleway;

/// <summary>The yards whose ribbon the player has cut.</summary>
public sealed class CutRibbons() : EnumOwnPersistence<MyArea.Id>("IsRibbonCut");
