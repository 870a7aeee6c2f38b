using Engine;

namespace Vesk.UI;

/// <summary>A question with two answers; the preferred one is on the right and wider.</summary>
public sealed class DoubleOptionDialog : OptionDialog<DoubleOptionDialog>
{
    private readonly Layers leftOption = PlaceOf("LeftOption", .7f);
    private readonly Layers rightOption = PlaceOf("RightOption", 1);

    protected override Layers[] Places => [leftOption, rightOption];

    public DoubleOptionDialog SetLeftOption(Option answer) => SetOption(leftOption, answer);

    public DoubleOptionDialog SetRightOption(Option answer) => SetOption(rightOption, answer);
}
