using Vesk.Util;

namespace Vesk.Privacy;

/// <summary>Asks what may leave the player's machine. Nothing does here, so there is nothing to ask.</summary>
public sealed class ConsentFlow : AsyncSceneTransfer.HaveToDo
{
    protected override void FirstFrame() => ItIsDone();
}
