using Engine;
using Vesk.Localize;
using Vesk.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>The tutorials: their triggers, the part-timer, the finger and its notes.</summary>
public sealed class TutorialInstaller : PlayInstaller
{
    private const float NoteDelay = .5f;

    private readonly Spotlight spotlight = new();

    public override IEnumerable<Element> Messages =>
    [
        spotlight,
        PourNotes(),
        NoteAt(Step.ClickGreenMat, Language.Id.GuidePickMat, y: 690),
        NoteAt(Step.ClickPlaceButton, Language.Id.GuidePlaceMat, y: 340),
        NoteAt(Step.ClickMapButton, Language.Id.GuideOpenMap, y: 350),
        NoteAt(Step.ClickTakeOrderButton, Language.Id.GuideTakeOrder, y: 380),
        NoteAt(Step.ThrowToTrashCan, Language.Id.GuideTryAgain, y: null),
        Place(new TwoFrameFingerRotateDesGoTouchGuide()),
        Place(new TouchGuider(spotlight)),
    ];

    public override IEnumerable<SceneObject> World =>
    [
        Stand(new PartTimerScript()),
        Stand(new TutorialPartTimer()),
        Stand(new TutorialStepper()),
        Stand(new KitchenTutorialStepper()),
        Stand(new MoreContentTutorial()),
        Stand(new FurballMakeTutorial()),
        Stand(new BestFriendCouponTutorial()),
        Stand(new InstallMoreFurnitureTutorialTrigger()),
    ];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Single<TutorialManager>();

    public override void Bind(PlayBindings play) => play
        .Single<ScreenHints>()
        .Single<KitchenHints>()
        .Single<TutorialMilestones>()
        .Single<TutorialRules>()
        .Single<TutorialSteps>();

    /// <summary>Without a height, it lies where the finger's captions lie in the kitchen.</summary>
    private static GuideBubble Note(Language.Id words, Language.Id? remark, float? y) => new($"{words}")
    {
        Pin = y is { } height ? new(.5f, 0, 0, height) : new(.5f, 1, 0, -KitchenHints.HighCaptionTop),
        Words = words.Text(),
        Remark = remark,
    };

    /// <summary>For a step whose finger has no caption; y is measured from the lower edge.</summary>
    private static Layers NoteAt(Step step, Language.Id words, float? y)
    {
        var note = Note(words, GuideRemarks.Of(step), y);
        note.Mood = GuideRemarks.MoodOf(step);
        return new($"{step}Note") { Components = [new TutorialActivator(step, note, NoteDelay)], Children = [note] };
    }

    private static Layers PourNotes()
    {
        var before = FillLevelArrows.Build();
        var during = Note(Language.Id.GuideLetGo, Language.Id.GuidePour, y: null);
        return new("PourNotes") { Components = [new PourIceCreamTutorialActivator(before, during, NoteDelay)], Children = [before, during] };
    }
}
