/*
 * Wires a round button to the catalog: Build puts the component on the button, and Created then
 * sets its click handler.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Opens the catalog from the menu, unless a tutorial runs.</summary>
public sealed class CatalogButton : Component
{
    [Inject] private readonly Catalog catalog = null!;

    /// <summary>
    /// Read at the moment of the click, so it can be switched at any time without touching the
    /// handler.
    /// </summary>
    public bool IsLock { get; set; }

    public static RoundButton Build(NotificationDot dot) => new(nameof(CatalogButton), Icons.Chair, Theme.Sunny)
    {
        Caption = Language.Id.Catalog.Text(),
        Components = [new CatalogButton(), new IgnoredInTutorials(), dot],
    };

    protected override void Created() => ((Touchable)Object).Clicked = OnClick;

    private void OnClick()
    {
        if (!IsLock)
            catalog.Open();
    }
}
