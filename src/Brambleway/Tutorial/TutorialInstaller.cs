/*
 * Assembles the tutorial feature: Messages supplies the elements of the guide, World the
 * components that start and advance the sequences, and Bind the services they share during play.
 * TutorialManager is registered apart from these, in the static Install, as it serves the whole
 * application.
 */
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>The tutorials: their triggers, the part-timer, the finger and its notes.</summary>
public sealed class TutorialInstaller : PlayInstaller
{
    private const float NoteDelay = .5f;

    /// <summary>
    /// Kept in a field because the same instance must be both on the screen and in the hands of the
    /// TouchGuider.
    /// </summary>
    private readonly Spotlight spotlight = new();

    public override IEnumerable<Element> Messages =>
    [
        spotlight,
        PourNotes(),
        Place(new TwoFrameFingerRotateDesGoTouchGuide()),
        Place(new TouchGuider(spotlight)),
    ];

    /// <summary>
    /// The body runs at each read and creates new components, so a second read would yield a second
    /// set of triggers.
    /// </summary>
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
        .Single<ScreenContents>()
        .Single<ScreenHints>()
        .Single<KitchenHints>()
        .Single<TutorialMilestones>()
        .Single<TutorialRules>()
        .Single<TutorialSteps>();

    private static Layers PourNotes()
    {
        var before = FillLevelArrows.Build();
        var during = new GuideBubble(nameof(Language.Id.GuideLetGo))
        {
            Pin = new(.5f, 1, 0, -KitchenHints.HighCaptionTop),
            Words = Language.Id.GuideLetGo.Text(),
            Remark = Language.Id.GuidePour,
        };
        // Both notes are children of the layer, and the activator gets the same two objects to
        // show one before the pour and the other during it.
        return new("PourNotes") { Components = [new PourIceCreamTutorialActivator(before, during, NoteDelay)], Children = [before, during] };
    }
}
