using Engine;

namespace Brambleway;

/// <summary>The plate below the status bar with the small buttons. Those that are showing are packed to the left.</summary>
public sealed class ButtonTray(Element plate, SideButton[] buttons) : Component
{
    public const float SlotWidth = 105;

    private const float Padding = 14;

    /// <summary>Clicks this near to the plate go to nobody: two of them would zoom to that corner of the park.</summary>
    private const float Margin = Gaps.L;

    /// <summary>Those that come and go most often are last, so that the others keep their places.</summary>
    private static readonly string[] Order =
    [
        nameof(FeatureGuideButton), nameof(DecorPointsDialogButton), nameof(DailyRewardButton), nameof(ChristmasDailyRewardButton),
        nameof(ComboPackagePromotionButton), nameof(InviteFriendButton), nameof(CoinSupporter),
    ];

    /// <summary>That of the plate, or the one to which it grows or shrinks; 0 while it is out of sight.</summary>
    public float Width { get; private set; }

    public static Element Build(IEnumerable<IconButton> buttons)
    {
        var all = buttons.OrderBy(static button => Array.IndexOf(Order, button.Name)).ToArray();
        foreach (var button in all)
            button.Pin = new(0, .5f, SideButton.HiddenX, 4);
        var plate = new Drawing("TrayPlate", SlotWidth, HudLayout.RowHeight, Dock.PaintPlate)
        {
            Pin = Pin.Left,
            Components = [new HitArea()],
            Children = [new Layers("NearMisses") { Inset = new(0, -Margin, -Margin, 0), Components = [new HitArea()] }],
        };
        return new Element(nameof(ButtonTray))
        {
            Pin = HudLayout.InRow(0),
            Width = all.Length * SlotWidth,
            Height = HudLayout.RowHeight,
            Components = [new ButtonTray(plate, [.. all.Select(static button => button.Get<SideButton>())])],
            Children = [plate, .. all],
        };
    }

    /// <summary>Has the plate painted in all its sizes: it would stay stretched for a moment.</summary>
    protected override void Created()
    {
        plate.AnchoredPosition = new(SideButton.HiddenX - Margin, 0);
        for (var count = 1; count <= buttons.Length; count++)
        {
            var picture = Surface.Picture(Stage.SpriteCache, plate.Name, new(WidthFor(count), plate.Height), Dock.PaintPlate);
            Stage.SpriteCache.Request(picture, isLater: true);
        }
    }

    protected override void LateUpdated(float seconds)
    {
        var count = 0;
        foreach (var button in buttons)
        {
            if (button.IsShowing && button.Object.Active)
                button.Seat = Padding + count++ * SlotWidth;
        }
        var width = count == 0 ? 0 : WidthFor(count);
        if (width != Width)
            Resize(width);
    }

    private static float WidthFor(int buttons) => buttons * SlotWidth + 2 * Padding;

    /// <summary>The plate slides in and out, and grows and shrinks while the buttons glide.</summary>
    private void Resize(float width)
    {
        var x = 0f;
        if (width == 0)
        {
            x = -Width - Gaps.M - Margin;
        }
        else if (Width == 0)
        {
            plate.StopTweens();
            plate.Width = width;
        }
        else
        {
            plate.SizeTo(new(width, plate.Height), HudPiece.MoveSeconds).InRealTime();
        }
        plate.AnchoredXTo(x, HudPiece.MoveSeconds).InRealTime();
        Width = width;
    }
}
