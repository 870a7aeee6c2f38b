/*
 * Runs act once for a short click, or repeatedly during a hold until the finger lifts, act returns
 * false or the button stops being interactable. The flag hasRepeated links both paths, so the
 * click that ends a long hold adds no extra action.
 */
using Brambleway;
using Engine;

namespace Vesk.UI;

/// <summary>Repeats its button's action while the button is held.</summary>
/// <param name="act">Returns false when it has refused, which ends the repetition.</param>
public sealed class PressingButton(Func<bool> act) : Component
{
    private const float PauseSeconds = .47f;
    private const float RepeatSeconds = .07f;

    private Routine? repetition;
    private bool hasRepeated;

    protected override void Created()
    {
        Object.Add(new ShrinksWhilePressed());
        var area = Object.Get<HitArea>();
        Own(area.Pressed.Subscribe(_ => StartRoutine(ref repetition, Repeat())));
        Own(area.Released.Subscribe(_ => repetition?.Stop()));
        Own(area.Clicked.Where(_ => !hasRepeated).Subscribe(_ => Act()));
    }

    private IEnumerable<Wait> Repeat()
    {
        hasRepeated = false;
        yield return Wait.RealSeconds(PauseSeconds);
        // A hold of .6 seconds acts at about .47 and .54, so twice.
        hasRepeated = true;
        while (Act())
            yield return Wait.RealSeconds(RepeatSeconds);
    }

    private bool Act() => ((Touchable)Object).IsInteractable && act();
}
