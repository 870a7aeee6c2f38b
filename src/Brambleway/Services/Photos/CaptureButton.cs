using Art;
using Engine;
using Vesk.Engage;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Opens photo mode, except during a tutorial.</summary>
public sealed class CaptureButton : Component
{
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly ScreenCapture screenCapture = null!;

    public static RoundButton Build() => new(nameof(CaptureButton), Icons.Camera, Theme.Free)
    {
        Caption = Language.Id.PhotoCaption.Text(),
        Components = [new CaptureButton()],
    };

    public void OnClick()
    {
        if (tutorialManager.CurrentSequence != null)
            return;
        touchController.DeselectAll();
        screenCapture.Show();
    }

    protected override void Created() => ((Touchable)Object).Clicked = OnClick;
}
