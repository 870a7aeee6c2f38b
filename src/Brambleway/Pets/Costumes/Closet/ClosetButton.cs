using Art;
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>Opens the closet from the menu; during a tutorial only when its step asks for that, and then on Goldie.</summary>
public sealed class ClosetButton : Component
{
    [Inject] private readonly Closet closet = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public bool IsLock { get; set; }

    public static RoundButton Build() => new(nameof(ClosetButton), Icons.Costume, Tone.Lilac)
    {
        Caption = Language.Id.Closet.Text(),
        Components = [new ClosetButton()],
    };

    protected override void Created()
    {
        var button = (Touchable)Object;
        button.Clicked = OnClick;
        button.MayClick = () => !IsLock && tutorialManager.CurrentTutorial is (Step.None or Step.ClickClosetButton);
    }

    private void OnClick()
    {
        if (tutorialManager.IsInTutorialProgress())
            closet.Open(BreedScriptableDictionary.Key.Goldie);
        else
            closet.Open();
    }
}
