/*
 * Builds a round button whose click hides its notification dot and asks Socials for the
 * achievements, which starts a sign-in instead if the player is signed out. OnClick finds the dot
 * because Build adds it to the button's components.
 */
using Art;
using Brambleway;
using Engine;
using Vesk.Localize;

namespace Vesk.Third;

/// <summary>Opens the achievements, unless a tutorial step runs.</summary>
public sealed class AchievementButton : Component
{
    [Inject] private readonly Socials socials = null!;

    public static RoundButton Build(BramblewayNotificationDot dot) => new("AchievementButton", Icons.Crown, Theme.Unique)
    {
        Caption = Language.Id.Achievements.Text(),
        Components = [new AchievementButton(), new IgnoredInTutorials(), dot],
    };

    protected override void Created() => ((Touchable)Object).Clicked = OnClick;

    private void OnClick()
    {
        Object.Get<BramblewayNotificationDot>().Hide();
        socials.ShowAchievement();
    }
}
