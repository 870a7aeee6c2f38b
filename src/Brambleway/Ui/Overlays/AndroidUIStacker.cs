using Brambleway;
using Engine;
using Vesk.UI;

namespace Vesk.Android;

/// <summary>
/// The stack of things that the back key (Escape) closes, topmost first.
/// </summary>
public sealed class AndroidUIStacker : Component
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private readonly List<IShowable> stackedUI = [];
    private readonly HashSet<object> holders = [];

    /// <summary>Called when nothing is open.</summary>
    public Action? GoBack { get; set; }

    /// <summary>Whether somebody holds the back key, which then does nothing.</summary>
    public bool IsLock => holders.Count > 0;

    public bool IsUIStacked => stackedUI.Count > 0;

    /// <summary>Locks the back key until the same holder releases it.</summary>
    public void Hold(object holder) => holders.Add(holder);

    public void Release(object holder) => holders.Remove(holder);

    public void Push(IShowable showable) => stackedUI.Add(showable);

    /// <summary>Removes a closed entry from any position, if it is there.</summary>
    public void Remove(IShowable showable) => stackedUI.Remove(showable);

    protected override void Created() => Own(Stage.Input.BackPressed.Where(_ => !IsLock).Subscribe(_ => TestBackKey()));

    /// <summary>Closed entries remove themselves from the stack. One that a tutorial keeps open makes no sound.</summary>
    private void TestBackKey()
    {
        if (stackedUI.LastOrDefault() is not { } top)
        {
            GoBack?.Invoke();
            return;
        }
        top.Close();
        if (!stackedUI.Contains(top))
            soundPlayer.PlayOneShotEffect(SoundId.WindowClose);
    }
}
