using Brambleway;
using Engine;

namespace Vesk.UI;

/// <summary>A question with two answers. The preferred one is on the right and wider, unless it plays an advertisement.</summary>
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
            (left, right) = (left with { Color = Theme.Extra }, right with { Color = Theme.Pay });
        (leftOption.Grow, rightOption.Grow) = right.Ads && !isRefusal ? (1f, SmallShare) : (SmallShare, 1);
        Label.ShareSize(SetOption(leftOption, left).Label, SetOption(rightOption, right).Label);
        Ask(question);
    }
}
