using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Stands in an area that is not owned, and names the level that opens it.</summary>
public sealed class LevelNoticeSign(WildlifeArea.Id areaId, Label text) : Component
{
    private const float LeaveDelay = .2f;
    private const string HideState = "anim_hide";

    /// <summary>The sign wobbles for a moment, so that it can be read, then jumps up and shrinks.</summary>
    private static readonly Animation Leaving = new(1.5f)
    {
        Tracks =
        [
            Track.Rotation("Board", Curve.Through((0, 0), (.4f, 0), (.52f, 6), (.64f, -7), (.76f, 8), (.9f, 0), (1.5f, 50))),
            Track.Y("Board", new(new(.9f, 0, 0, 11), new(1.5f, 3))),
            Track.Scale("Board", new(new(.9f, 1), new(1.1f, 1.15f), new(1.5f, 0, -4))),
        ],
        Calls = [(1.5f, sign => sign.Active = false)],
    };

    [Inject] private readonly LevelContentsScriptableDictionary levelContentsDic = null!;
    [Inject] private readonly User.LevelPersistence userLevel = null!;
    [Inject] private readonly WildlifeArea.Persistence areaPersistence = null!;
    [Inject] private readonly CameraTrips cameraTrips = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Language.SelectedLanguageChangeSubject selectedLanguageChangeSubject = null!;
    [Inject] private readonly AchievementReporter achievementReporter = null!;

    public static Animator NewAnimator() => new(("rest", new Animation(0)), (HideState, Leaving));

    public void LeaveIfJustUnlocked()
    {
        // Several levels can be gained under one pop-up.
        var isLeftOver = Object.Active && areaPersistence.IsOwn(areaId);
        if (!isLeftOver && levelContentsDic.Get((User.Level)userLevel.Value).WildlifeAreas != areaId)
            return;
        Object.Active = true;
        CallLater(PlayLevelNoticeSignAnim, LeaveDelay);
    }

    protected override void Created()
    {
        ShowLevel();
        Own(selectedLanguageChangeSubject.Stream.Subscribe(_ => ShowLevel()));
    }

    private void ShowLevel() => text.Text = language.GetTranslatedUnlockLevel(levelContentsDic.GetLevel(areaId));

    private void PlayLevelNoticeSignAnim()
    {
        // The sign may wait long for the camera, and the player may quit before.
        achievementReporter.Report(Achievement.Id.WildlifeZone);
        if (cameraTrips.IsVisiting)
        {
            CallLater(PlayLevelNoticeSignAnim, LeaveDelay);
            return;
        }
        Object.Get<Animator>().Play(HideState);
    }
}
