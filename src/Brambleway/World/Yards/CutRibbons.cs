using Vesk.Persistence;

namespace Brambleway;

/// <summary>The yards whose ribbon the player has cut.</summary>
public sealed class CutRibbons() : EnumOwnPersistence<MyArea.Id>("IsRibbonCut")
{
    public bool IsCut(MyArea.Id yard) => IsOwn(yard);

    public void Cut(MyArea.Id yard) => SetOwn(yard);
}
