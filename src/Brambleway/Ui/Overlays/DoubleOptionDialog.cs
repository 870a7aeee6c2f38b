using Brambleway;
using Engine;

namespace Vesk.UI;

/// <summary>A question with two answers. The preferred one is on the right and wider, unless that is a minor one.</summary>
public sealed class DoubleOptionDialog : OptionDialog
{
    private const float SmallShare = .7f;

    private readonly Layers leftOption = PlaceOf("LeftOption", SmallShare);
    private readonly Layers rightOption = PlaceOf("RightOption", 1);

    protected override bool ClosesFromBeside => false;

    protected override Layers[] Places => [leftOption, rightOption];

    public void Ask(Question question, Option left, Option right)
    {
        // A refusal is never the wider answer, nor the more colourful one.
        var isRefusal = left.Color == Theme.Close;
        if (isRefusal)
        {
            left = left with { Color = Theme.Extra };
            right = right with { Color = Theme.Pay };
        }
        var isLeftMain = right.IsMinor && !isRefusal;
        (leftOption.Grow, rightOption.Grow) = isLeftMain ? (1f, SmallShare) : (SmallShare, 1);
        Label.ShareSize(SetOption(leftOption, left, isLeftMain).Label, SetOption(rightOption, right, !isLeftMain).Label);
        Ask(question, hasVerb: left.Verb + right.Verb != "");
    }
}
