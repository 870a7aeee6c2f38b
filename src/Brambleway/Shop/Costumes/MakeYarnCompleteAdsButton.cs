using Engine;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>The done-now button. The tutorial taps it without a video, so until then it is always available.</summary>
public sealed class MakeYarnCompleteAdsButton() : AdsButton(Language.Id.DoneNow.Text())
{
    [Inject] private readonly TutorialManager tutorialManager = null!;

    protected override void UpdateUIToNotAvailable()
    {
        if (tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Furball))
            base.UpdateUIToNotAvailable();
        else
            UpdateUIToAvailable();
    }
}
