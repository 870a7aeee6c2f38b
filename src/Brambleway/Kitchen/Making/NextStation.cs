using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Brings into view the station that the ice cream needs next.</summary>
public sealed class NextStation(
    IceCreamMaker maker, Cream cream, Stations stations, OrderPad orderPad, IceCreamSizeEvaluator sizeEvaluator, TutorialManager tutorialManager)
{
    /// <summary>The tutorial explains the machine's lever on the bare wall beside it.</summary>
    private Station BesideMachine =>
        tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome) ? Station.ToppingDrawers : Station.IceCreamMachine;

    /// <summary>
    /// An ice cream without cream can only be thrown away. After a failed pour the kitchen stays, so that the trash can does not
    /// slide away from the pointer.
    /// </summary>
    public void GoOn()
    {
        if (maker.MakingCone == null)
            stations.BringIntoView(Station.ConeStand, inUse: Station.ConeStand);
        else if (maker.MakingIceCream == null && orderPad.Cream != null)
            stations.BringIntoView(BesideMachine, inUse: Station.IceCreamMachine);
        else if (maker.MakingIceCream == null)
            stations.BringIntoView(Station.Guest, inUse: Station.Guest);
        else if (!cream.IsEmpty() && !sizeEvaluator.HasFailed)
            stations.BringIntoView(Station.Guest, inUse: Station.ToppingDrawers);
    }
}
