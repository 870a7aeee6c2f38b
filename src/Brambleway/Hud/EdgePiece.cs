using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// A part of the HUD beside the station of the kitchen that is in use. It slides sideways into view; in a phone's window, that is
/// off the screen. Positions are measured from the middle of the station.
/// </summary>
public abstract class EdgePiece(float shownX, float hiddenX) : HudPiece
{
    [Inject] private readonly FullScreenXScrollView scrollView = null!;

    /// <summary>From its middle to its outer end.</summary>
    protected virtual float Reach => Element.Width / 2;

    /// <summary>Whether it stays at the right edge of a wide window, whichever station is in use.</summary>
    protected virtual bool StaysInCorner => false;

    /// <summary>From there to the window's edge.</summary>
    protected virtual float CornerMargin => Gaps.S;

    /// <summary>Whether it is shown where the next station has it.</summary>
    protected virtual bool IsAtNextStation => false;

    /// <summary>A unit of the kitchen, in units of the interface. Only a phone's window keeps their ratio.</summary>
    protected float KitchenUnit => KitchenLayout.Scale / Element.Parent!.ToWorld.M11;

    /// <summary>The steps of an order show and hide it.</summary>
    protected override bool BelongsIn(HudState hud) => IsShowing;

    protected override void Created()
    {
        Element.AnchoredPosition = Element.AnchoredPosition with { X = hiddenX };
        base.Created();
        Own(scrollView.SnapStartAsObservable.Subscribe(_ => Move().InRealTime()));

        // The place depends on the stations and on the size of the interface; either may be the last to follow the window.
        Own(scrollView.Fitted.Subscribe(_ => Move().Complete()));
        Own(Stage.View.Resized.Subscribe(_ => Move().Complete()));
    }

    protected override Tween Move() => Element.AnchoredXTo(PlaceOf(IsShowing ? shownX : hiddenX), MoveSeconds);

    /// <summary>In a wide window, the station may be the last one at the window's edge.</summary>
    private float PlaceOf(float x)
    {
        if (Stage.View.WindowShare.X <= 1)
            return x;
        var most = ((Element)Element.Parent!).Width / 2 - Reach - Gaps.S;
        if (StaysInCorner)
            return most + Gaps.S - CornerMargin;
        var station = scrollView.OffsetInView + (IsAtNextStation ? scrollView.Spacing : 0);
        var place = (x / PlayScene.ScreenWidth * KitchenLayout.StationWidth + station) * KitchenUnit;
        return Math.Clamp(place, -most, most);
    }
}
