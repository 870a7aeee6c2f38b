using Engine;

namespace Vesk.UI;

/// <summary>The pool of toasts; those in use are drawn over everything else.</summary>
public sealed class ToastPool([Inject("ToastPool")] SceneObject place, [Inject("ToastSorting")] SceneObject toastSorting)
    : Pool<Toast>(place, Toast.Build, size: 10)
{
    public bool IsAnyShowing => toastSorting.Children.Count > 0;

    protected override void Spawned(Toast item) => item.Object.MoveTo(toastSorting);
}
