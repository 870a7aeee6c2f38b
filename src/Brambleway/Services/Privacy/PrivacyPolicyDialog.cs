/*
 * Builds the privacy policy as a window with a picture, two cards of facts and an Ok button, where
 * the window and the button share Hide as their handler.
 */
using Art;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Says what the game stores, and what leaves the machine.</summary>
public sealed class PrivacyPolicyDialog : Dialog
{
    protected override bool ClosesFromBeside => false;

    /// <summary>
    /// The first card holds the facts about saves and the log, the second those about ads, the
    /// cloud and the time, so a new fact belongs in the card that matches its subject.
    /// </summary>
    protected override DialogBody Build() => Windows.Dialog(
        "Container",
        Language.Id.PrivacyPolicy.Text(),
        Theme.Go,
        Hide,
        guest: null,
        new Vignette(DiaryIllustrations.Guarded),
        Facts(new Fact(Icons.Home, Language.Id.PolicySaves), new Fact(Icons.Task, Language.Id.PolicyLog)),
        Facts(
            new Fact(Icons.Ad, Language.Id.PolicyAds),
            new Fact(Icons.Cloud, Language.Id.PolicyCloud),
            new Fact(Icons.Clock, Language.Id.PolicyTime)),
        new Button("Ok", Language.Id.Ok.Text(), Theme.Pay) { Width = 440, Height = 128, Clicked = Hide, Components = [new AnswersEnter()] })
        .Split(leftPart: 2);

    private static Card Facts(params Fact[] facts) => new("Facts") { Pad = new(Gaps.M, Gaps.M, Gaps.M, Gaps.S), Children = facts };
}
