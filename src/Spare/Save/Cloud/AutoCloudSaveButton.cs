using Engine;
using Vesk.Persistence;
using Vesk.UI;

namespace Brambleway;

/// <summary>The switch for an automatic cloud save. There is none, so it hides itself.</summary>
public sealed class AutoCloudSaveButton(SceneObject checkMark) : UpdatableUIView
{
    [Inject] private readonly CloudManager cloudManager = null!;

    public void Toggle()
    {
        cloudManager.IsAutoCloudSave = !cloudManager.IsAutoCloudSave;
        UpdateView();
    }

    public override void UpdateView() => checkMark.Active = cloudManager.IsAutoCloudSave;

    protected override void Created() => Object.Active = false;
}
