using Engine;
using Vesk.Persistence;
using Vesk.UI;

namespace Brambleway;

/// <summary>The switch for an automatic cloud save. There is none, so it hides itself.</summary>
public sealed class AutoCloudSaveButton(SceneObject checkMark) : UpdatableUIView
{
    [Inject] private readonly Preferences preferences = null!;

    /// <summary>The choice is stored, and always reads as off.</summary>
    public bool IsAutoCloudSave
    {
        get => false;
        set => preferences.Set("autoCloudSave", value);
    }

    public void Toggle()
    {
        IsAutoCloudSave = !IsAutoCloudSave;
        UpdateView();
    }

    public override void UpdateView() => checkMark.Active = IsAutoCloudSave;

    protected override void Created() => Object.Active = false;
}
