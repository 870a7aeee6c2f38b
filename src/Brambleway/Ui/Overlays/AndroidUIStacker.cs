using Brambleway;
using Engine;
using Vesk.UI;

namespace Vesk.Android;

/// <summary>What the back key closes: whatever lies on top. With nothing open it asks whether to quit.</summary>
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

    /// <summary>Takes away what lies on top, without hiding it.</summary>
    public IShowable? Pop()
    {
        var top = stackedUI.LastOrDefault();
        if (top != null)
            stackedUI.RemoveAt(stackedUI.Count - 1);
        return top;
    }

    public void Clear() => stackedUI.Clear();

    /// <summary>Takes away something that is closed, wherever it lies; what never lay here takes the top with it.</summary>
    public void Remove(IShowable showable)
    {
        if (!stackedUI.Remove(showable))
            Pop();
    }

    /// <summary>For something that has ended while it was open.</summary>
    public void Forget(IShowable showable) => stackedUI.Remove(showable);

    public void SetQuit(IShowable asks) => quit = asks;

    /// <summary>
    /// What the back key does; while that is locked, only the question whether to quit comes and goes. What is closed takes
    /// itself from the stack.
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
