/*
 * Reacts to four events while the ice cream is in the machine. The hold event puts it under the
 * nozzle, a floor change lowers it, and the stop event closes the nozzle, at once or after a rise.
 * The way back starts only from the nozzle's close-complete event, so both branches of the stop
 * have to close the nozzle. Floor targets count from the fixed position in the settings, so an
 * interrupted move adds no drift.
 */
using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>Moves the ice cream while it is in the machine: under the nozzle, down with each turn of cream, and back to the hand.</summary>
public sealed class PouringMover(SceneObject iceCream, SceneObject body) : Component
{
    /// <summary>Before each move of the ice cream after the pour.</summary>
    public const float Pause = .3f;

    [Inject] private readonly IceCreamMover mover = null!;
    [Inject] private readonly IceCreamMaker.Settings settings = null!;
    [Inject] private readonly AnimationPreset.Settings animPresetSettings = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly CreamNozzle nozzle = null!;
    [Inject] private readonly IceCreamMachineHolder.HoldIceCreamSubject holdSubject = null!;
    [Inject] private readonly IceCreamMachine.StopExtractSubject stopExtractSubject = null!;
    [Inject] private readonly Cream.FloorChangeSubject floorChangeSubject = null!;
    [Inject] private readonly CreamNozzle.CloseCompleteSubject closeCompleteSubject = null!;

    protected override void Created()
    {
        Own(holdSubject.Stream.Subscribe(_ => OnHold()));
        Own(floorChangeSubject.Stream.Subscribe(_ => OnFloorChange()));
        Own(stopExtractSubject.Stream.Subscribe(_ => OnStopExtract()));
        Own(closeCompleteSubject.Stream.Subscribe(closed => ReturnFromMachine(closed.IsWithClearingEnd)));
    }

    private void OnHold()
    {
        // Read before the position changes below, since the glide has to start where the body was.
        var from = body.WorldPosition;
        iceCream.Get<IceCreamDragger>().IsDraggable = false;
        iceCream.StopTweens();
        iceCream.Position = settings.IceCreamOnMachineLocalPos;
        mover.GlideFrom(from, IceCreamMover.CatchSeconds);
    }

    /// <summary>Keeps the top of the cream under the nozzle.</summary>
    private void OnFloorChange() => iceCream.MoveYTo(settings.IceCreamOnMachineLocalPos.Y - cream.GetLastFloorDeltaPosY(), .9f);

    private void OnStopExtract()
    {
        // Ends a floor move still under way, which would compete with the rise below for the same
        // Y.
        iceCream.StopTweens();
        if (nozzle.IsOpening())
        {
            nozzle.CloseWithNoClearingEnd();
            return;
        }
        // Dividing by the scale turns the world distance into the units of Position. A gap of .5
        // lifts the ice cream by .4 and leaves .1 under the nozzle.
        var gap = (nozzle.Object.WorldPosition.Y - cream.GetTopFloorMaxY()) / KitchenLayout.Scale;
        iceCream.MoveYTo(iceCream.Position.Y + gap - .1f, .3f).After(Pause).OnEnd(nozzle.CloseWithClearingEnd);
    }

    private void ReturnFromMachine(bool isWithClearingEnd)
    {
        var way = Stage.Tweens.Sequence(iceCream).Pause(Pause);
        // The extra drop of 2 is added only while the ice cream hangs lower than its place in the
        // hand.
        if (isWithClearingEnd && iceCream.Position.Y < settings.IceCreamLocalPos.Y)
            way.Append(iceCream.MoveYTo(iceCream.Position.Y - 2, .2f)).Pause(Pause);
        mover.BringBack(way.Append(iceCream.MoveTo(settings.IceCreamLocalPos, animPresetSettings.Duration)));
    }
}
