using Engine;

namespace Brambleway;

/// <summary>The plate below the status bar with the small buttons. Those that are showing are packed to the left.</summary>
public sealed class ButtonTray(Element plate, HudPiece[] pieces) : Component
{
    private const float SlotWidth = 105;
    private const float Padding = 14;

    /// <summary>Those that come and go most often are last, so that the others keep their places.</summary>
    private static readonly string[] Order =
    [
        nameof(FeatureGuideButton), nameof(DecorPointsDialogButton), nameof(DailyRewardButton), nameof(ChristmasDailyRewardButton),
        nameof(ComboPackagePromotionButton), nameof(InviteFriendButton), nameof(CoinSupporter),
    ];

    private readonly bool[] isShown = new bool[pieces.Length];

    public float Width => plate.Active ? plate.Width : 0;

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

    protected override void LateUpdated(float seconds)
    {
        var hasChanged = false;
        for (var i = 0; i < pieces.Length; i++)
        {
            var wasShown = isShown[i];
            isShown[i] = pieces[i].IsShowing && pieces[i].Object.Active;
            hasChanged |= isShown[i] != wasShown;
        }
        if (hasChanged)
            Arrange();
    }

    private void Arrange()
    {
        var count = 0;
        for (var i = 0; i < pieces.Length; i++)
        {
            if (isShown[i])
                ((Element)pieces[i].Object).Pin = new(0, .5f, Padding + count++ * SlotWidth, 4);
        }
        plate.Active = count > 0;
        plate.Width = count * SlotWidth + 2 * Padding;
    }
}
