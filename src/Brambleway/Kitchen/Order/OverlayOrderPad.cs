/*
 * Opens an enlarged order above a dimmed background, in the player's selected language instead of
 * the pad's. Created builds the tree, FirstFrame hides it, and Show and Hide then switch it. The
 * background and the close button both lead to Hide.
 */
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>A copy of the order pad over the whole screen. The guest's patience runs on behind it.</summary>
public sealed class OverlayOrderPad : Overlay
{
    private const float SheetScale = 1.15f;

    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly OrderLines lines = null!;
    [Inject] private readonly Language language = null!;

    private readonly Dimmer background = new("Background");
    private readonly OrderSheet sheet = new() { Scale = new(SheetScale) };
    private readonly Layers container = new("Container");

    public override void Show()
    {
        base.Show();
        // Filled at each opening, because the sheet would otherwise still have the order of the
        // last one.
        sheet.Show(orderPad, lines, language.SelectedLanguage);
        background.FadeIn();
        container.Active = true;
        container.Scale = new(.86f);
        container.ScaleTo(1, .25f).By(PopTweens.Curve).InRealTime();
    }

    public override void Hide()
    {
        base.Hide();
        background.FadeOut();
        container.Active = false;
    }

    protected override void Created()
    {
        background.Clicked = Hide;
        sheet.Add(new CloseButton(Hide) { Pin = new(1, 1, 24, 24) });
        container.Add(sheet);
        Object.Add(background);
        Object.Add(container);
    }

    /// <summary>
    /// Hides both parts at the start, so that nothing covers the kitchen before the first Show.
    /// </summary>
    protected override void FirstFrame() => background.Active = container.Active = false;
}
