using Engine;
using Vesk.UI;

namespace Vesk.Privacy;

/// <summary>A developer's panel for the consent flow. It is hidden unless <see cref="IsGDPRTest"/> is set.</summary>
public sealed class GDPRTest(SceneObject panel) : UpdatableUIView
{
    [Inject] private readonly AdmobGDPRCMP admobGDPRCMP = null!;

    public bool IsGDPRTest { get; init; }

    public override void UpdateView()
    {
        panel.Active = IsGDPRTest;
        base.UpdateView();
    }

    public void ResetConsent() => admobGDPRCMP.Reset();
}
