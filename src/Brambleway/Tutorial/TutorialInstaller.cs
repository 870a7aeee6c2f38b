using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>The tutorials and the feature guide.</summary>
public sealed class TutorialInstaller : PlayInstaller
{
    /// <summary>Binds what lives as long as the application.</summary>
    public static void Install(Container container) => container
        .Single<TutorialManager.ChangeSubject>()
        .Single<TutorialManager.DoneSubject>()
        .Single<TutorialManager>();
}
