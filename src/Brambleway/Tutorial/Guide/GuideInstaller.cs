using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>The feature guide: its button and dialog, and what counts its tasks.</summary>
public sealed class GuideInstaller(FeatureGuide guide) : PlayInstaller
{
    public override IEnumerable<SceneObject> World =>
    [
        Stand(new FeatureGuideFeatureHandler()),
        Stand(new GuideClaim()),
        Stand(new GuideReminder()),
        Stand(new NuggetBedSeating()),
    ];

    public override IEnumerable<IconButton> Tray => [FeatureGuideButton.Build()];

    public override IEnumerable<Element> Dialogs => [Place(new FeatureGuideDialog())];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Single<FeatureGuide>();

    /// <summary>The stored feature is read here, after a first-run reset or a cloud load has changed the preferences.</summary>
    public override void Bind(PlayBindings play)
    {
        guide.Restore();
        play.Single<GuideRewards>().Single<GuideTaskEvents>();
    }
}
