/*
 * Slides a topping's drawer out of the cabinet and back, and tells its listeners when each move
 * starts and ends. A click doesn't move the drawer directly: it sets OpenedToppingDrawer on
 * ToppingDrawers, whose setter closes the earlier drawer and calls Open on the new one. Open and
 * Close both go through Slide, which updates IsOpen before OnOpen or OnClose runs.
 */
using System.Numerics;
using Engine;
using Vesk.UI;
using Key = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

/// <summary>The drawer of one topping. While it is open, taps on the cream add that topping.</summary>
public sealed class ToppingDrawer : Component
{
    private const float AnimDuration = .1f;
    /// <summary>
    /// ToppingScene gives the parts in a drawer orders 1 to 7 above the chest's. Open, they are at
    /// 11 to 17, and so lie over those of closed neighbours.
    /// </summary>
    private const int OpenOrderDelta = 10;
    private const float OpenScale = 1.17f;
    private const float HeapLift = .42f;

    private static readonly Vector2 OpenOffset = new(0, -.4f);

    [Inject] private readonly ToppingDrawers drawers = null!;

    private Vector2 closePos;
    private readonly SceneObject glow;

    public ToppingDrawer(Key topping, ToppingBehaviour behaviour, SceneObject glow)
    {
        Topping = topping;
        Behaviour = behaviour;
        this.glow = glow;
        behaviour.SetDrawer(this);
    }

    public Key Topping { get; }

    public ToppingBehaviour Behaviour { get; }

    public bool IsOpen { get; private set; }

    public Action? OnOpen { get; set; }

    public Action? OnOpenComplete { get; set; }

    public Action? OnClose { get; set; }

    public Action? OnCloseComplete { get; set; }

    public void Open()
    {
        Slide(isOpen: true).OnEnd(() => OnOpenComplete?.Invoke());
        OnOpen?.Invoke();
    }

    public void Close()
    {
        Slide(isOpen: false).OnEnd(() => OnCloseComplete?.Invoke());
        OnClose?.Invoke();
    }

    /// <summary>For as long as it stays open, so that only what the tutorial points at is lit.</summary>
    public void HideGlow() => glow.Active = false;

    public void OnClick() => drawers.OpenedToppingDrawer = IsOpen ? null : this;

    protected override void Created()
    {
        closePos = Object.Position;
        Object.Get<GOButton>().OnClick += _ => OnClick();
    }

    private Tween Slide(bool isOpen)
    {
        // ToppingDrawers.Reset also closes drawers that are closed already. Without this check,
        // their parts would sink by 10 each time.
        if (isOpen != IsOpen)
        {
            // Inactive parts count too: the glow is off when a drawer opens but can be on when it
            // closes, so skipping it would shift its order one way only.
            foreach (var part in Object.GetBelow<Engine.Renderer>(alsoInactive: true))
                part.Order += isOpen ? OpenOrderDelta : -OpenOrderDelta;
        }
        IsOpen = glow.Active = isOpen;
        Behaviour.Object.MoveYTo(isOpen ? HeapLift : 0, .28f).By(PopTweens.Curve);
        Object.ScaleTo(isOpen ? OpenScale : 1, AnimDuration);
        return Object.MoveTo(isOpen ? closePos + OpenOffset : closePos, AnimDuration);
    }
}
