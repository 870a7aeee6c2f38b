/*
 * Builds the button for photo mode and handles its click.
 */
using Art;
using Engine;
using Vesk.Engage;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Opens photo mode.</summary>
public sealed class CaptureButton : Component
{
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly ScreenCapture screenCapture = null!;

    public static RoundButton Build() => new(nameof(CaptureButton), Icons.Camera, Theme.Free)
    {
        Caption = Language.Id.PhotoCaption.Text(),
        Components = [new CaptureButton(), new IgnoredInTutorials()],
    };

    /// <summary>
    /// Needs a Touchable as its host, as Build provides; the button gets its click handler only
    /// here.
    /// </summary>
    protected override void Created() => ((Touchable)Object).Clicked = OnClick;

    private void OnClick()
    {
        // Clears the selection first, before photo mode is shown.
        touchController.DeselectAll();
        screenCapture.Show();
    }
}
