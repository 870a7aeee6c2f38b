/*
 * Presents the result of a making as up to three cards that pop in one after another. SetYarn
 * fills the cards and must come before Show, since Arrive animates whichever cards are active at
 * that time. The pop-up changes no balance: its claim button merely hides it.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shows the yarn of a finished making, which the player already has.</summary>
public sealed class MakeYarnResultPopUp : PopUp
{
    private const float StageHeight = 500;

    /// <summary>
    /// The order bronze, silver, gold must match the amounts that SetYarn pairs with it. The cards
    /// are made with the pop-up itself, so SetYarn does not depend on Build having run.
    /// </summary>
    private readonly Yarn[] yarns = [new(PaymentMethod.BronzeYarn), new(PaymentMethod.SilverYarn), new(PaymentMethod.GoldYarn)];

    [Inject] private readonly SoundPlayer soundPlayer = null!;

    public MakeYarnResultPopUp SetYarn(int bronzeYarnAmount, int silverYarnAmount, int goldYarnAmount)
    {
        foreach (var (yarn, amount) in yarns.Zip([bronzeYarnAmount, silverYarnAmount, goldYarnAmount]))
        {
            // A colour with nothing drawn is hidden: 3, 2 and 0 leave the bronze and silver cards.
            // Setting this every time also brings back a card that an earlier result hid.
            yarn.Active = amount > 0;
            yarn.Amount.Text = $"x {amount}";
        }
        // Returned so that the caller can chain Show.
        return this;
    }

    protected override Element Build() => Windows.Dialog(
        "Container",
        Language.Id.MakeComplete.Text(),
        Tone.Lilac,
        Hide,
        guest: null,
        new Layers("Stage")
        {
            Height = StageHeight,
            Children =
            [
                new Drawing("YarnParty", CostumeBackgrounds.YarnParty),
                new Rays(Theme.Paper, StageHeight),
                new Sparkles(10),
                new AnimalImage(new Actor(Helpers.Penny, Pose.Cheer) { Facing = Facing.Front, Costumes = Helpers.PennyUniform }, height: 330)
                {
                    Pin = new(.5f, 0, 0, 50),
                },
            ],
        },
        new Row("Yarns") { Gap = Gaps.M, Children = yarns },
        new Button("ClaimButton", Language.Id.Claim.Text(), Theme.Pay) { Wide = true, Height = 128, Clicked = Hide, Components = [new AnswersEnter()] });

    protected override void Arrive()
    {
        ((DialogBody)Container).Open(grows: false);
        soundPlayer.PlayOneShotEffect(SoundId.LevelUp);
        // Numbers the cards after the inactive ones are dropped, so the delays have no gap: three
        // cards start at 0.2, 0.38 and 0.56 seconds.
        foreach (var (index, yarn) in yarns.Where(yarn => yarn.Active).Index())
        {
            // Shrinks the card at once, or it would stand at full size until its delay is over.
            yarn.Scale = Vector2.Zero;
            yarn.ScaleTo(1, .35f).By(PopTweens.Curve).After(.2f + .18f * index).InRealTime();
        }
    }

    private sealed class Yarn : Card
    {
        public Yarn(PaymentMethod currency)
            : base($"{currency}")
        {
            Width = 280;
            Align = .5f;
            Children =
            [
                new Icon(Wallet.SignOf(currency), 180),
                Amount,
                new Label("Name", Wallet.NameOf(currency).Text(), FontSize.Small + 2) { Color = Theme.Hint, Wraps = false },
            ];
        }

        /// <summary>
        /// The initializer runs before the constructor's body, which is why the body can already
        /// place this label among the children.
        /// </summary>
        public Label Amount { get; } = new("Amount", size: FontSize.Title) { Wraps = false };
    }
}
