using System.Numerics;
using Brambleway;
using Engine;
using Vesk.UI;
using Cone = Brambleway.ConeScriptableDictionary.Key;
using Flavor = Brambleway.IceCreamScriptableDictionary.Key;
using Topping = Brambleway.ToppingScriptableDictionary.Key;

namespace Player;

/// <summary>When the cook lets go of the machine's handle.</summary>
public enum LetGo
{
    BeforeTheStreamLands,
    DuringTheFill,
    BelowTheBand,
    InsideTheBand,
    AboveTheBand,
}

/// <summary>Works in the kitchen by real taps, drags and holds. Each step swipes to its station first.</summary>
public sealed partial class Cook(ScenePlayer play)
{
    private int pieces;

    public Kitchen Kitchen => play.Get<Kitchen>();

    public Stations Stations => play.Get<Stations>();

    public IceCreamMaker Maker => play.Get<IceCreamMaker>();

    public Cream Cream => play.Get<Cream>();

    /// <summary>Where the cone in hand can be taken.</summary>
    public Vector2 ConePixel => Camera.WorldToWindow(Vector2.Transform(new(0, -1.05f), Maker.IceCreamObject.ToWorld));

    /// <summary>How far the station in use rests from the middle of the window, in kitchen units.</summary>
    public float StationX => play.Get<FullScreenXScrollView>().OffsetInView;

    private Camera Camera => play.Find("UICamera").Get<Camera>();

    /// <summary>Waits for the kitchen after an order was taken.</summary>
    public void Enter()
    {
        play.WaitUntil(() => play.Get<SubScene>().Current == SubScene.Scene.Kitchen, "the kitchen");
        play.Wait(seconds: .5);
    }

    /// <summary>The pixel of a point, in kitchen units from the middle of the station in use.</summary>
    public Vector2 PixelAt(float x, float y) => Camera.WorldToWindow(Vector2.Transform(new(StationX + x, y), Kitchen.Object.ToWorld));

    /// <summary>Swipes until the station is in view. In a wide window, where others are in view too, a click on the wall beside it uses it.</summary>
    public void GoTo(Station station)
    {
        for (var i = 0; i < (int)Station.Guest && !Stations.IsInView(station); i++)
            Swipe(station.CompareTo(Stations.InUse));
        if (Stations.InUse != station)
        {
            // A click is ignored just after the strip has glided by itself.
            play.WaitUntil(() => !Stations.HasMovedUnderPointer, "the kitchen to stand still");
            play.TapAt(Camera.WorldToWindow(Vector2.Transform(new(-6, 8), Stations.ObjectOf(station).ToWorld)));
            Settle();
        }
        if (Stations.InUse != station)
            throw new InvalidOperationException($"The strip did not move to {station}.");
    }

    /// <summary>To the next station with 1, to the one before with -1.</summary>
    public void Swipe(int direction)
    {
        play.Drag(PixelAt(4 + direction, -6.8f), PixelAt(4 - direction, -6.8f), seconds: .1);
        Settle();
    }

    public void TakeCone(Cone cone)
    {
        GoTo(Station.ConeStand);
        play.Tap($"ConeStand/{ConeStand.Slots[(int)play.Get<ConeScriptableDictionary>().Get(cone).Type].Name}");
        Settle();
    }

    public void SelectFlavor(Flavor flavor)
    {
        GoTo(Station.IceCreamMachine);
        var machine = play.Get<IceCreamMachine>();
        for (var taps = 0; machine.Selected != flavor; taps++)
        {
            if (taps == Enum.GetValues<Flavor>().Length)
                throw new InvalidOperationException($"The machine does not offer {flavor}.");
            play.Tap("IceCreamMachine/NextButton");
            Settle();
        }
    }

    public void PutOnHolder()
    {
        GoTo(Station.IceCreamMachine);
        DragTo(play.Find("Holder"));
        play.Wait(seconds: .5);
    }

    /// <summary>Presses the handle and keeps the finger down.</summary>
    public void PullHandle() => play.Stage.Input.Press(play.PixelOf(play.Find("Handle").Get<HitArea>()));

    /// <summary>Pours into the cone on the holder, and waits until the ice cream is back in the hand.</summary>
    public void Pour(LetGo when = LetGo.InsideTheBand)
    {
        PullHandle();
        HoldUntil(when);
        ReleaseHandle();
    }

    public void HoldUntil(LetGo when)
    {
        var from = play.Find("IceCreamSizeEvaluator/FromMeasuringLine");
        var to = play.Find("IceCreamSizeEvaluator/ToMeasuringLine");
        var nozzle = play.Get<CreamNozzle>();
        var lines = play.Get<IceCreamSizeEvaluator>();
        play.WaitUntil(() => play.Get<IceCreamMachine>().IsExtracting, "the pour to begin");
        play.WaitUntil(
            () => when switch
            {
                LetGo.BeforeTheStreamLands => true,
                LetGo.DuringTheFill => !nozzle.IsOpening(),
                _ when Cream.IsEmpty() => false,
                LetGo.BelowTheBand => lines.VisibleTop > from.WorldPosition.Y - .25f,
                LetGo.InsideTheBand => lines.VisibleTop > (from.WorldPosition.Y + to.WorldPosition.Y) / 2 - .05f,
                _ => lines.VisibleTop > to.WorldPosition.Y + .05f,
            },
            $"the moment {when}");
        play.Step(when == LetGo.DuringTheFill ? 5 : 1);
    }

    public void ReleaseHandle()
    {
        play.Stage.Input.Release();
        play.WaitUntil(() => play.Get<IceCreamDragger>().IsDraggable, "the ice cream to come back");
    }

    public void OpenDrawer(Topping topping)
    {
        GoTo(Station.ToppingDrawers);
        if (play.Get<ToppingDrawers>().OpenedToppingDrawer?.Topping != topping)
            play.Tap($"Cabinet/{topping}Drawer");
        Settle();
    }

    /// <summary>Taps the cream the given number of times, each in a different place.</summary>
    public void AddTopping(Topping topping, int amount)
    {
        OpenDrawer(topping);
        for (var i = 0; i < amount; i++)
        {
            var up = 1 - MathF.Sqrt(1 - ++pieces * .618f % 1 * .94f);
            var across = (pieces * .41f % 1 - .5f) * 3.4f * (1 - up * .8f);
            var top = Cream.Object.FromWorld(Cream.GetTopPos()).Y;
            play.TapAt(Camera.WorldToWindow(Vector2.Transform(new(across, up * (top - .3f)), Cream.Object.ToWorld)));
            play.Step(4);
        }
    }

    /// <summary>Takes the ice cream by its cone and drops it on the hit area of an object.</summary>
    public void DragTo(SceneObject target) => play.Drag(ConePixel, play.PixelOf(target.Get<HitArea>()), seconds: .2);

    public void ThrowAway()
    {
        play.Tap("TrashCan");
        play.Wait(seconds: .3);
    }

    /// <summary>Waits until the strip, and then the ice cream, have stopped moving.</summary>
    private void Settle() => play.Wait(seconds: .65);
}
