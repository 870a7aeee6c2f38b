using Brambleway;
using Engine;
using Vesk.UI;

namespace Vesk.Android;

/// <summary>The stack of things that the back key closes, topmost first. When it is empty, the key opens the quit dialog.</summary>
public sealed class AndroidUIStacker : Component
{
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private readonly List<IShowable> stackedUI = [];
    private IShowable? quit;

    /// <summary>While set, the back key does nothing.</summary>
    public bool IsLock { get; set; }

    public bool IsUIStacked => stackedUI.Count > 0;

    public bool AsksToQuit => quit is { IsShowing: true };

    public void Push(IShowable showable) => stackedUI.Add(showable);

    /// <summary>Removes a closed entry from any position, if it is there.</summary>
    public void Remove(IShowable showable) => stackedUI.Remove(showable);

    public void SetQuit(IShowable asks) => quit = asks;

    /// <summary>
    /// Handles the back key; while locked, it only toggles the quit dialog. Closed entries remove themselves from the stack.
    /// </summary>
    public void TestBackKey()
    {
        var top = IsLock ? null : stackedUI.LastOrDefault();
        if (top != null || AsksToQuit)
            soundPlayer.PlayOneShotEffect(SoundId.WindowClose);
        if (top is IOpenable openable)
            openable.Close();
        else if (top != null)
            top.Hide();
        else if (AsksToQuit)
            quit!.Hide();
        else
            quit?.Show();
    }

    protected override void Created() => Own(Stage.Input.BackPressed.Where(_ => !IsLock).Subscribe(_ => TestBackKey()));
}
