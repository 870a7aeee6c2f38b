/*
 * Unfolds and folds a pop-up while holding the stage's clocks. Show registers it with the stacker
 * and takes the hold; Hide unregisters it at once but only starts the fold, and OnFolded then
 * hides the object, releases the hold and reports the closing.
 */
using Brambleway;
using Engine;
using Vesk.Android;
using Vesk.UI;

namespace Vesk.Engage;

/// <summary>A pop-up whose button opens a URL. Game time is paused until it has closed.</summary>
public sealed class LinkDialog(SceneObject dialog) : Component, IShowable
{
    [Inject] private readonly AndroidUIStacker stacker = null!;
    [Inject] private readonly LinkSettings settings = null!;
    [Inject] private readonly ILinks links = null!;

    public Action? OnShow { get; set; }

    public Action? OnHide { get; set; }

    public bool IsShowing { get; private set; }

    public void Show()
    {
        stacker.Push(this);
        dialog.Active = true;
        // Starts flat at .7 of its width; the width is full after .15 seconds, the height after
        // .3.
        dialog.Scale = new(.7f, 0);
        // Runs in real time, because the hold taken below stops game time.
        dialog.ScaleXTo(1, .15f).By(Easing.InOutSine).InRealTime();
        dialog.ScaleYTo(1, .3f).By(Easing.InOutSine).InRealTime();
        Stage.Clocks.Hold(this);
        OnShow?.Invoke();
        IsShowing = true;
    }

    public void GoLink()
    {
        links.Open(settings.PopUp);
        Hide();
    }

    public void Hide()
    {
        stacker.Remove(this);
        dialog.ScaleYTo(0, .2f).By(Easing.InOutSine).InRealTime().OnEnd(OnFolded);
    }

    protected override void Created() => dialog.Active = false;

    private void OnFolded()
    {
        IsShowing = dialog.Active = false;
        // Must pass the same owner as the Hold in Show.
        Stage.Clocks.Release(this);
        OnHide?.Invoke();
    }
}
