using System.Numerics;
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// In a wide window, a topping can be dragged out of its drawer onto the ice cream. In a phone's, the drag is a swipe.
/// </summary>
public sealed class ToppingDragger(Picture piece) : Component
{
    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly ToppingDrawers drawers = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly ToppingTaps toppingTaps = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    private Finger? finger;

    private ToppingDrawer Drawer => Object.Get<ToppingDrawer>();

    protected override void Created()
    {
        var area = scrollView.Object.Get<HitArea>();
        Own(area.DragBegan.Subscribe(PickUp));
        Own(area.DragEnded.Subscribe(Drop));
    }

    protected override void Updated(float seconds)
    {
        if (finger != null)
            piece.Object.WorldPosition = uiCamera.WindowToWorld(finger.Position);
    }

    protected override void Disabled() => LetGo();

    private void PickUp(Pointing at)
    {
        if (!scrollView.IsWide || scrollView.IsLock || cream.IsEmpty() || !IsOnDrawer(at.Camera.WindowToWorld(at.Finger.Start)))
            return;
        scrollView.GiveUpDrag();
        finger = at.Finger;
        piece.Object.WorldPosition = at.Point;
        piece.On = Drawer.Behaviour.IsFilled();
    }

    /// <summary>Does the same as a click on the drawer and one on the ice cream.</summary>
    private void Drop(Pointing at)
    {
        if (at.Finger != finger)
            return;
        LetGo();
        if (at.Finger.IsCancelled || !cream.Covers(at.Point) || !stations.SwitchByClick(Station.ToppingDrawers))
            return;
        drawers.OpenedToppingDrawer = Drawer;
        toppingTaps.OnTryToAddTopping(at);
    }

    private bool IsOnDrawer(Vector2 point) => Object.IsActive && Object.Get<HitArea>().Covers(point);

    private void LetGo()
    {
        finger = null;
        piece.On = false;
    }
}
