using Engine;

namespace Brambleway;

/// <summary>Puts dog snacks on the tapped point.</summary>
public sealed class DogSnackBehaviour(SceneObject particleRoot) : AdsToppingBehaviour(particleRoot)
{
    [Inject] private readonly DogSnack dogSnack = null!;

    protected override BonusTopping Stock => dogSnack;
}
