using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Makes its object's button ignore taps while a tutorial runs.</summary>
public sealed class IgnoredInTutorials : Component
{
    [Inject] private readonly TutorialManager tutorialManager = null!;

    protected override void Created() => ((Touchable)Object).MayClick = () => !tutorialManager.IsInTutorialProgress();
}
