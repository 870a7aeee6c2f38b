using Engine;
using Vesk.Util;

namespace Vesk.Privacy;

/// <summary>Holds the start back until the consent flow is done.</summary>
public sealed class ConsentHaveToDo : AsyncSceneTransfer.HaveToDo
{
    [Inject] private readonly ConsentFlow consentFlow = null!;

    protected override void Updated(float seconds)
    {
        if (consentFlow.IsDone)
            ItIsDone();
    }
}
