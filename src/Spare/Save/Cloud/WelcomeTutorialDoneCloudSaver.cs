using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Listens for the end of the first tutorial and saves nothing: only the player starts a cloud save.</summary>
public sealed class WelcomeTutorialDoneCloudSaver : Component
{
    [Inject] private readonly TutorialManager.DoneSubject doneSubject = null!;

    protected override void Created() =>
        Own(doneSubject.Stream.Where(static sequence => sequence == TutorialManager.Sequence.Welcome).Subscribe(static _ => { }));
}
