/*
 * Fills its only answer place first, then passes the question to the inherited Ask, which is given
 * no answer.
 */
using Engine;

namespace Vesk.UI;

/// <summary>A message with one answer.</summary>
public sealed class SingleOptionDialog : OptionDialog
{
    private readonly Layers option = new("Option") { Width = 560 };

    protected override Layers[] Places => [option];

    public void Ask(Question question, Option answer)
    {
        SetOption(option, answer, isMain: true);
        Ask(question);
    }
}
