using Engine;
using Vesk.Engage;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>The invitation's place in the HUD, from level 3 on.</summary>
public sealed class InviteFriendButton(InviteFriendRewardableShare share) : SideButton
{
    private const int FirstLevel = 3;

    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly TutorialManager tutorials = null!;
    [Inject] private readonly SubScene subScene = null!;

    private readonly BehindMenu behindMenu = new();

    private bool IsDue => level.Value >= FirstLevel && tutorials.IsDoneTutorialSequence(TutorialManager.Sequence.Furball);

    public IconButton Build()
    {
        var button = IconButton.Small(nameof(InviteFriendButton), LinkSigns.Invitation, Language.Id.InviteFriends, this, share);
        share.Tag.Pin = new(.5f, 0, 0, -30);
        share.Tag.Scale = new(1);
        button.Add(share.Tag);
        return button;
    }

    public override void Show(Action? whenThere)
    {
        base.Show(whenThere);
        share.Tag.Active = !share.IsRewarded;
    }

    public override void Hide()
    {
        base.Hide();
        share.Tag.Active = false;
    }

    protected override void Open()
    {
        if (subScene.Current != SubScene.Scene.Kitchen)
            share.OnClickLink();
    }

    protected override bool? IsShownAfter(object happened)
    {
        var shown = happened switch
        {
            GameStarter.StartGameSubject.Event => ShowIf(level.Value >= FirstLevel),
            TutorialManager.Tutorial => null,
            Overlay.HideSubject.Event { Obj: Closet } => true,
            World.TransitSubject.Event or Overlay.HideSubject.Event { Obj: Shop or CostumeShop } => ShowIf(IsDue && !tutorials.IsInTutorialProgress()),
            Overlay.HideSubject.Event { Obj: Window } or ScreenCapture.HideSubject.Event => ShowIf(IsDue),
            IGuest.HookSubject.Event => ShowIf(IsDue),
            _ => base.IsShownAfter(happened),
        };
        return behindMenu.IsShownAfter(happened, shown, comesBack: IsDue);
    }

    private static bool? ShowIf(bool condition) => condition ? true : null;
}
