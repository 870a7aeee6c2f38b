using Engine;

namespace Vesk.UI;

/// <summary>A message with one answer.</summary>
public sealed class SingleOptionDialog : OptionDialog<SingleOptionDialog>
{
    private readonly Layers option = new("Option") { Width = 560 };

    protected override Layers[] Places => [option];

    public SingleOptionDialog SetOption(Option answer) => SetOption(option, answer);
}
