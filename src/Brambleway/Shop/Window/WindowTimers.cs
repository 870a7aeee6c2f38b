using Engine;
using Vesk.UI;

namespace Brambleway;

public static class WindowTimers
{
    /// <summary>Timers tick only while active, so this adds one to the window's own object, outside its container.</summary>
    public static void KeepRunningWhileClosed(this SceneObject insideWindow, Component timer) =>
        insideWindow.GetAbove<ModalOverlay>()!.Object.Add(timer);
}
