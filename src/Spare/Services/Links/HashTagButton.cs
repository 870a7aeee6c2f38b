using Engine;
using Vesk.Engage;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Makes its button open the page of the <see cref="Instagram"/> on its object.</summary>
public sealed class HashTagButton : Component
{
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    protected override void Created() => ((Touchable)Object).Clicked = OnClick;

    private void OnClick()
    {
        if (subScene.Current != SubScene.Scene.Kitchen && !tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome))
            Object.Get<Instagram>().OpenPage();
    }
}
