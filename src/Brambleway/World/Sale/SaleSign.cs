using System.Numerics;
using Engine;
using Vesk.Animation;
using Vesk.Event;

namespace Brambleway;

/// <summary>
/// Stands on land that can be bought, with the price of the next yard: at the edge towards the park, where the usual view shows it.
/// </summary>
/// <param name="isBeforeYard">Whether a yard of the player may lie behind it, which it should not hide.</param>
public sealed class SaleSign(Picture board, Picture snow, Picture shadow, Element words, Label amount, bool isBeforeYard)
    : Clickable
{
    private const float ShowSeconds = .12f;
    private const float SmallScale = .6f;

    /// <summary>How near its middle may come to an edge of the view, as a share of its own size.</summary>
    private const float LeastRoom = .65f;

    /// <summary>The height that the editor's bars leave free, in shares of the view from its lower edge.</summary>
    private const float FreeBottom = .35f;
    private const float FreeTop = .845f;

    /// <summary>How far from the middle a wide window has no buttons at its upper edge, as a share of the view.</summary>
    private const float FreeMiddle = .2f;

    private static readonly Vector2 Foot = Land.InWorld(1, 1);
    private static readonly Vector2 Top = Foot + new Vector2(0, Art.SaleSign.Height * Land.Unit);

    /// <summary>Around the buttons and counters below the status bar, which would cover a part of the board.</summary>
    private static readonly Area LeftCorner = new(0, .78f, .2f, 1);
    private static readonly Area RightCorner = new(.72f, .79f, 1, 1);

    [Inject] private readonly AnimationPreset animationPreset = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly SelectSubject selectSubject = null!;

    private float opacity;
    private bool isSold;

    public void Show(int price)
    {
        var wasShown = !IsLock && Object.Active;
        Object.Active = true;
        IsLock = false;
        amount.Text = $"{price}";
        if (wasShown)
            return;
        Object.StopTweens();
        Object.Scale = new(SmallScale);
        Object.ScaleTo(1, ShowSeconds);
        SetOpacity(0);
    }

    /// <summary>Cannot be touched any more, and fades.</summary>
    public void Hide()
    {
        if (!Object.Active || IsLock)
            return;
        IsLock = true;
        Object.StopTweens();
        Object.ScaleTo(SmallScale, ShowSeconds).OnEnd(() => Object.Active = false);
    }

    /// <summary>Spins away, since the land is sold.</summary>
    public void Leave()
    {
        if (!Object.Active)
            return;
        IsLock = true;
        isSold = true;
        animationPreset.HighLightAndHide(board.Object);
        shadow.FadeTo(0, .1f).After(.5f);
    }

    /// <summary>
    /// It fades rather than being cut by a bar or by the edge of the screen. From afar it keeps the size that it has on the screen in the
    /// usual view, so that its price stays readable.
    /// </summary>
    protected override void Updated(float seconds)
    {
        if (!isSold)
            Enlarge(mainCamera.TextScale);
        var sight = mainCamera.Camera.Sight;
        var seen = (words.WorldPosition - new Vector2(sight.Left, sight.Bottom)) / sight.Size;
        var wanted = !IsLock && IsFree(seen, LeastRoom * board.WorldExtent.Size / sight.Size) ? 1 : 0;

        // A click there puts down what is in the hand.
        board.Object.Get<HitArea>().On = wanted == 1 && selectSubject.InHand() == null;
        if (!isSold && opacity != wanted)
            SetOpacity(opacity + Math.Clamp(wanted - opacity, -seconds / ShowSeconds, seconds / ShowSeconds));
    }

    /// <summary>A wide window shows the park beside the inventory and between the buttons in its upper corners, too.</summary>
    private bool IsFree(Vector2 seen, Vector2 room)
    {
        var fromMiddle = MathF.Abs(seen.X - .5f);
        var isBesideInventory = fromMiddle > baseEditor.CoveredWidth / 2 + room.X;
        var isBetweenCorners = Stage.View.IsLandscape && fromMiddle < FreeMiddle;
        var free = new Area(room.X, isBesideInventory ? room.Y : FreeBottom, 1 - room.X, isBetweenCorners ? 1 - room.Y : FreeTop);
        return free.Contains(seen) && !LeftCorner.Contains(seen) && !RightCorner.Contains(seen);
    }

    /// <summary>Its foot stays in its place, or its top, so that it doesn't grow over the yard behind it.</summary>
    private void Enlarge(float scale)
    {
        board.Object.Scale = shadow.Object.Scale = new(scale);
        board.Object.Position = shadow.Object.Position = (isBeforeYard ? Top : Foot) * (1 - scale);
    }

    private void SetOpacity(float value) => board.Alpha = snow.Alpha = shadow.Alpha = words.Opacity = opacity = value;
}
