using Engine;
using Vesk.UI;

namespace Vesk.Privacy;

/// <summary>Shows the button for the privacy options where the regulation applies.</summary>
public sealed class GDPROption(Touchable panel) : UpdatableUIView
{
    [Inject] private readonly AdmobGDPRCMP admobGDPRCMP = null!;

    public override void UpdateView() => panel.Active = admobGDPRCMP.IsEAA();

    protected override void Created() => panel.Clicked = admobGDPRCMP.ShowPrivacyOptionsForm;
}
