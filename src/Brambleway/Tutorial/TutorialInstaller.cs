using Engine;
using Vesk.Localize;
using Vesk.Privacy;
using Vesk.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>The tutorials: their triggers, the part-timer, the finger and the notes in the kitchen.</summary>
public sealed class TutorialInstaller : PlayInstaller
{
    private const float NoteDelay = .5f;

    private readonly Spotlight spotlight = new();

    public override IEnumerable<Element> Dialogs => [TrackingDescription()];

    public override IEnumerable<Element> Messages =>
    [
        spotlight,
        PourNotes(),
        NoteAt(Step.ThrowToTrashCan, Language.Id.GuideTryAgain),
        NoteAt(Step.AddSprinkleToCone, Language.Id.GuideFiveSprinkles),
        NoteAt(Step.AddDogSnackToCone, Language.Id.GuideThreeSnacks),
        NoteAt(Step.DragIceCreamToPaw, Language.Id.GuideHandOver),
        Place(new TwoFrameFingerRotateDesGoTouchGuide()),
        Place(new TouchGuider(spotlight)),
    ];

    public override IEnumerable<SceneObject> World =>
    [
        Stand(new PartTimerScript()),
        Stand(new TutorialPartTimer()),
        Stand(new KitchenTutorialStepper()),
        Stand(new FurballMakeTutorial()),
        Stand(new BestFriendCouponTutorial()),
        Stand(new InstallMoreFurnitureTutorialTrigger()),
    ];

    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) => container
        .Single<TutorialManager.ChangeSubject>()
        .Single<TutorialManager.DoneSubject>()
        .Single<TutorialManager>();

    public override void Bind(PlayBindings play) => play.Single<ScreenHints>().Single<KitchenHints>();

    private static GuideCaption Note(Language.Id words) => new($"{words}") { Pin = new(.5f, 1, 0, -176), Words = words.Text() };

    private static Layers NoteAt(Step step, Language.Id words)
    {
        var note = Note(words);
        return new($"{step}Note") { Components = [new TutorialActivator(step, note, NoteDelay)], Children = [note] };
    }

    private static Layers PourNotes()
    {
        var (before, during) = (Note(Language.Id.GuidePour), Note(Language.Id.GuideLetGo));
        return new("PourNotes") { Components = [new PourIceCreamTutorialActivator(before, during, NoteDelay)], Children = [before, during] };
    }

    /// <summary>The sign of ads, above the part-timer's speech.</summary>
    private Layers TrackingDescription()
    {
        var dimmer = new Dimmer { Active = false };
        var sketch = new Layers("Description")
        {
            Pin = new(.5f, .62f),
            Width = 300,
            Height = 300,
            Active = false,
            Children = [new Rays(Theme.Sunny, 520), new Icon(Art.Icons.Ad, 240)],
        };
        var screen = Place(new ATTPromptPreDescription(dimmer, sketch));
        screen.Add(dimmer);
        screen.Add(sketch);
        return screen;
    }
}
