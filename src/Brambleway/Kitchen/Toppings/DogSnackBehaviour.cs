using System.Numerics;
using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Puts dog snacks on the tapped point.</summary>
public sealed class DogSnackBehaviour(SceneObject particleRoot) : AdsToppingBehaviour(particleRoot)
{
    public const int TutorialAmount = 3;

    [Inject] private readonly DogSnack dogSnack = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    protected override BonusTopping Stock => dogSnack;

    protected override void Place(SceneObject piece, Vector2 at)
    {
        piece.Position = at;
        piece.Rotation = Random.Within(MinMaxRandomRotationZ);
    }

    protected override void OnAdded(Vector2 at)
    {
        base.OnAdded(at);
        if (AddedAmount >= TutorialAmount && tutorialManager.CurrentTutorial == TutorialManager.Tutorial.AddDogSnackToCone)
            tutorialManager.StepNext();
    }
}
