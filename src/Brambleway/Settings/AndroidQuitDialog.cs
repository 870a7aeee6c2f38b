/*
 * Asks for confirmation before Stage.Quit, under a picture of the helper. Build puts the two
 * elements kept in fields into the dialog, and Show brings them up to date before it calls the
 * base, so that each opening matches the current state of the game.
 */
using Art;
using Brambleway;
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Vesk.UI;

/// <summary>Asks whether to quit; the stand's helper says good-bye.</summary>
public sealed class AndroidQuitDialog : Dialog
{
    [Inject] private readonly IAPOfflinePartTimerPersistence iapOfflinePartTimerPersistence = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly Paw paw = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    /// <summary>
    /// A field and not a local of Build, because Show swaps the figure inside it.
    /// </summary>
    private readonly Layers partTimer = new("PartTimer") { Width = 300, Height = 300, Pin = new(.5f, 0, 10, 30) };
    private readonly Label wayOut = new("WayOut", Language.Id.HowToEndOrder.Text()) { Color = Theme.Hint };

    public override void Show()
    {
        // The stored flag picks the professional helper or the clumsy one. It is read at each
        // opening, so a change made since the last one is seen.
        partTimer.ReplaceChildren(iapOfflinePartTimerPersistence.Value ? PartTimers.Pro(height: 290) : PartTimers.Clumsy(height: 290));

        // The paw takes the ice cream only once, and the first tutorial lets it wait.
        wayOut.Active = subScene.Current == SubScene.Scene.Kitchen
            && !paw.IsTaking
            && !tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome);
        base.Show();
    }

    protected override DialogBody Build() => Windows.Dialog(
        "Container",
        title: "",
        Theme.Go,
        Hide,
        guest: null,
        new Vignette(ParkIllustrations.Bedtime, partTimer),
        new Label("Message", Language.Id.QuitDialogMessage.Text(), FontSize.Heading),
        wayOut,
        Windows.Answers(
            new Button("Quit", Language.Id.Leave.Text(), Theme.Extra) { Clicked = Stage.Quit },
            new Button("Stay", Language.Id.Stay.Text(), Theme.Pay) { Clicked = Hide }));
}
