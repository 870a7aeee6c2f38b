using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Switches to full screen and back. It also follows the key that does the same.</summary>
public sealed class FullScreenToggleButton : ToggleButton
{
    protected override bool IsToggleOn => Stage.IsFullScreen;

    protected override void SetToggleOn() => Stage.IsFullScreen = true;

    protected override void SetToggleOff() => Stage.IsFullScreen = false;

    protected override void Created()
    {
        base.Created();
        Own(Stage.View.Resized.Subscribe(_ => UpdateView()));
    }
}
