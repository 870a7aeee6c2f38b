using Engine;
using Vesk.Persistence;
using Vesk.UI;

namespace Vesk.Privacy;

/// <summary>A developer's panel for the consent flow. It is hidden unless <see cref="IsGDPRTest"/> is set.</summary>
public sealed class GDPRTest(SceneObject panel) : UpdatableUIView
{
    private const string Rule = "========================";

    [Inject] private readonly AdmobGDPRCMP admobGDPRCMP = null!;
    [Inject] private readonly PrefsOptimizer optimizer = null!;

    public bool IsGDPRTest { get; init; }

    public override void UpdateView()
    {
        panel.Active = IsGDPRTest;
        base.UpdateView();
    }

    public void ResetConsent() => admobGDPRCMP.Reset();

    public void SetEEAMode(bool isEEA)
    {
        admobGDPRCMP.SetEEADebugMode(isEEA);
        optimizer.SaveImmediately();
        Logger.Debug($"[ GDPRTest ] {Rule} For apply {(isEEA ? "EEA" : "NO EEA")} mode, please restart App {Rule}", nameof(GDPRTest));
    }
}
