using Brambleway;
using Engine;
using Vesk.UI;

namespace Vesk.Android;

/// <summary>
/// The stack of things that the back key (Escape) closes, topmost first. When it is empty, the key leads home from a wild place, and
/// otherwise opens the quit dialog.
/// </summary>
public sealed class AndroidUIStacker : Component
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly AndroidQuitDialog quitDialog = null!;
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly MapButton mapButton = null!;
    [Inject] private readonly HomeFastTravelButton homeButton = null!;

    private readonly List<IShowable> stackedUI = [];
    private readonly HashSet<object> holders = [];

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
            if (!GoHome())
                quitDialog.Show();
            return;
        }
        top.Close();
        if (!stackedUI.Contains(top))
            soundPlayer.PlayOneShotEffect(SoundId.WindowClose);
    }

    /// <summary>False in the park, and while the way over the map is closed, too: during an order or a tutorial.</summary>
    private bool GoHome()
    {
        if (areas.Current == Areas.Id.My || !mapButton.OpensMap)
            return false;
        soundPlayer.PlayOneShotEffect(SoundId.WindowClose);
        homeButton.Travel();
        return true;
    }
}
