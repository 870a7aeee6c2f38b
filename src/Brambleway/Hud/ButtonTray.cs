using Engine;

namespace Brambleway;

/// <summary>The plate below the status bar with the small buttons. Those that are showing are packed to the left.</summary>
public sealed class ButtonTray(Element plate, HudPiece[] pieces) : Component
{
    private const float SlotWidth = 105;
    private const float Padding = 14;

    /// <summary>As long as a button that leaves can be seen.</summary>
    private const float GlideSeconds = HudPiece.MoveSeconds / 2;

    /// <summary>Those that come and go most often are last, so that the others keep their places.</summary>
    private static readonly string[] Order =
    [
        nameof(FeatureGuideButton), nameof(DecorPointsDialogButton), nameof(DailyRewardButton), nameof(ChristmasDailyRewardButton),
        nameof(ComboPackagePromotionButton), nameof(InviteFriendButton), nameof(CoinSupporter),
    ];

    /// <summary>Where each button lies; 0 while it is away.</summary>
    private readonly float[] places = new float[pieces.Length];

    private readonly Tween?[] glides = new Tween?[pieces.Length];

    /// <summary>That of the plate; of one that shrinks, the new one.</summary>
    public float Width { get; private set; }

    public static Element Build(IEnumerable<IconButton> buttons)
    {
        var all = buttons.OrderBy(static button => Array.IndexOf(Order, button.Name)).ToArray();
        var plate = new Drawing("TrayPlate", SlotWidth, HudLayout.RowHeight, Dock.PaintPlate)
        {
            Pin = Pin.Left,
            Active = false,
            Components = [new HitArea()],

            // Two clicks just beside a button would zoom to that corner of the park.
            Children = [new Layers("NearMisses") { Inset = new(0, -Gaps.L, -Gaps.L, 0), Components = [new HitArea()] }],
        };
        return new Element(nameof(ButtonTray))
        {
            Pin = HudLayout.InRow(0),
            Width = all.Length * SlotWidth,
            Height = HudLayout.RowHeight,
            Components = [new ButtonTray(plate, [.. all.Select(static button => button.Get<HudPiece>())])],
            Children = [plate, .. all],
        };
    }

    /// <summary>Has the plate painted in all its sizes: it would be stretched for a moment.</summary>
    protected override void Created()
    {
        for (var count = 1; count <= pieces.Length; count++)
        {
            var picture = Surface.Picture(Stage.SpriteCache, plate.Name, new(WidthFor(count), plate.Height), Dock.PaintPlate);
            Stage.SpriteCache.Request(picture, isLater: true);
        }
    }

    protected override void LateUpdated(float seconds)
    {
        var count = 0;
        for (var i = 0; i < pieces.Length; i++)
        {
            var isShown = pieces[i].IsShowing && pieces[i].Object.Active;
            Put(i, isShown ? Padding + count++ * SlotWidth : 0);
        }
        var width = count == 0 ? 0 : WidthFor(count);
        if (width != Width)
            Resize(width);
    }

    private static float WidthFor(int buttons) => buttons * SlotWidth + 2 * Padding;

    /// <summary>The plate keeps its width until the buttons that leave have faded.</summary>
    private void Resize(float width)
    {
        Width = width;
        if (!plate.Active || width >= plate.Width)
            FitPlate();
        else
            Stage.Tweens.Sequence(this).Pause(GlideSeconds).Call(FitPlate).InRealTime();
    }

    private void FitPlate()
    {
        this.StopTweens();
        plate.Active = Width > 0;
        plate.Width = Width;
    }

    /// <summary>A button that stays while others come or go glides to its new place.</summary>
    private void Put(int index, float place)
    {
        var former = places[index];
        if (former == place)
            return;
        places[index] = place;
        if (place == 0)
            return;
        glides[index]?.Stop();
        var button = (Element)pieces[index].Object;
        if (former == 0)
            button.Pin = new(0, .5f, place, 4);
        else
            glides[index] = button.AnchoredXTo(place, GlideSeconds).InRealTime();
    }
}
