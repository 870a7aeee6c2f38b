using Brambleway;
using Engine;

namespace Vesk.UI;

/// <summary>A question with two answers. The preferred one is on the right and wider, unless it plays an advertisement.</summary>
public sealed class DoubleOptionDialog : OptionDialog<DoubleOptionDialog>
{
    private const float SmallShare = .7f;

    private readonly Layers leftOption = PlaceOf("LeftOption", SmallShare);
    private readonly Layers rightOption = PlaceOf("RightOption", 1);

    /// <summary>A refusal is never the wider answer.</summary>
    private bool leftRefuses;

    protected override bool ClosesFromBeside => false;

    protected override Layers[] Places => [leftOption, rightOption];

    public DoubleOptionDialog SetLeftOption(Option answer)
    {
        leftRefuses = answer.Color == Theme.Close;
        return SetOption(leftOption, answer);
    }

    public DoubleOptionDialog SetRightOption(Option answer)
    {
        (leftOption.Grow, rightOption.Grow) = answer.Ads && !leftRefuses ? (1f, SmallShare) : (SmallShare, 1);
        return SetOption(rightOption, answer);
    }
}
