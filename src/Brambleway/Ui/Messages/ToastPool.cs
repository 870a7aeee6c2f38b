using Engine;

namespace Vesk.UI;

/// <summary>The pool of toasts; those in use are drawn over everything else.</summary>
public sealed class ToastPool([Inject("ToastPool")] SceneObject place, [Inject("ToastSorting")] SceneObject toastSorting)
    : Pool<Toast>(place, Toast.Build, size: 10)
{
    public int ShowingCount => toastSorting.Children.Count;

    /// <summary>In front of a tutorial's shade and caption, or the player could not read why a click was refused.</summary>
    protected override void Spawned(Toast item)
    {
        toastSorting.SiblingIndex = int.MaxValue;
        item.Object.MoveTo(toastSorting);
    }
}
