using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>What the finger shows in one part of the game.</summary>
public interface IHints
{
    /// <summary>Null while the player can't do anything for the step.</summary>
    Hint? For(Step step);

    /// <summary>What belongs to the target of a hint, and what is around it now.</summary>
    GuideTarget TargetOf(Hint hint);
}
