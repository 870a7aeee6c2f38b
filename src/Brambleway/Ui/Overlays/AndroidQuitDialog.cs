/*
 * Builds its tree once in Created and then only switches it on and off. Show holds the game clocks
 * and refreshes what depends on the current state, the helper and the hint; Hide releases the
 * clocks. Quitting goes straight to the stage, while staying just hides the dialog.
 */
using Art;
using Brambleway;
using Engine;
using Vesk.Android;
using Vesk.Localize;

namespace Vesk.UI;

/// <summary>Asks whether to quit; the stand's helper says good-bye. It is not an overlay: the back key handles it directly.</summary>
public sealed class AndroidQuitDialog : Component, IShowable
{
    [Inject] private readonly AndroidUIStacker androidUIStacker = null!;
    [Inject] private readonly IAPOfflinePartTimerPersistence iapOfflinePartTimerPersistence = null!;

    [Inject] private readonly SubScene subScene = null!;

    private readonly Dimmer background = new("Background");
    private readonly Layers partTimer = new("PartTimer") { Width = 300, Height = 300, Pin = new(.5f, 0, 10, 30) };
    private readonly Label wayOut = new("WayOut", Language.Id.HowToEndOrder.Text()) { Color = Theme.Hint };
    /// <summary>
    /// Null until Created has run, so Show and Hide must not be called earlier.
    /// </summary>
    private DialogBody container = null!;

    public bool IsShowing { get; private set; }

    public void Show()
    {
        IsShowing = true;
        // Hide must release this with the same holder, or the clocks stay held.
        Stage.Clocks.Hold(this);
        Object.SiblingIndex = int.MaxValue;
        // Chosen anew each time, since the persisted value can change between showings.
        partTimer.ReplaceChildren(iapOfflinePartTimerPersistence.Value ? PartTimers.Pro(height: 290) : PartTimers.Clumsy(height: 290));
        wayOut.Active = subScene.Current == SubScene.Scene.Kitchen;
        background.FadeIn();
        container.Active = true;
        container.Open();
    }

    public void Hide()
    {
        IsShowing = false;
        background.FadeOut();
        Stage.Clocks.Release(this);
        // Goes off at once, while the background still fades.
        container.Active = false;
    }

    protected override void Created()
    {
        androidUIStacker.SetQuit(this);
        container = Build();
        Object.Add(background);
        Object.Add(container);
    }

    protected override void FirstFrame()
    {
        // Skipped if Show has already been called before the first frame; otherwise the open
        // dialog would vanish with the clocks still held.
        if (!IsShowing)
            background.Active = container.Active = false;
    }

    private DialogBody Build() => Windows.Dialog(
        "Container",
        title: "",
        Theme.Go,
        Hide,
        guest: null,
        new Vignette(ParkIllustrations.Bedtime, partTimer),
        new Label("Message", Language.Id.QuitDialogMessage.Text(), FontSize.Label),
        wayOut,
        Windows.Answers(
            new Button("Quit", Language.Id.Leave.Text(), Theme.Close) { Clicked = Stage.Quit },
            new Button("Stay", Language.Id.Stay.Text(), Theme.Pay) { Clicked = Hide }));
}
