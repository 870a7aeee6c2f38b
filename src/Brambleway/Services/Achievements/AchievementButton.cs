using Art;
using Brambleway;
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Vesk.Third;

/// <summary>Opens the achievements, unless a tutorial step runs.</summary>
public sealed class AchievementButton : Component
{
    [Inject] private readonly Socials socials = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public static RoundButton Build(BramblewayNotificationDot dot) => new("AchievementButton", Icons.Crown, Theme.Unique)
    {
        Caption = Language.Id.Achievements.Text(),
        Components = [new AchievementButton(), dot],
    };

    protected override void Created() => ((Touchable)Object).Clicked = OnClick;

    private void OnClick()
    {
        if (tutorialManager.IsInTutorialProgress())
            return;
        Object.Get<BramblewayNotificationDot>().Hide();
        socials.ShowAchievement();
    }
}
