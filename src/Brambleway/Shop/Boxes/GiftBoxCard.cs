/*
 * Builds the shop section of one gift box and connects its purchase to the box. Build assembles
 * the card and attaches this view to the section; Created sets the purchaser's guard and reward,
 * and UpdateView its discounted price. The type parameter selects which box is injected and names
 * the section.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Sells a gift box in the shop; a tap on its picture lists what it may hold.</summary>
public sealed class GiftBoxCard<TBox>(Purchaser purchaser, Language.Id description) : UpdatableUIView
    where TBox : GiftBox
{
    /// <summary>Room for three lines, also where the text of the other box has only two: their links and prices are level.</summary>
    private const float WordsHeight = 122;

    [Inject] private readonly TBox box = null!;
    [Inject] private readonly BoxItemListDialog itemListDialog = null!;
    [Inject] private readonly Membership membership = null!;
    [Inject] private readonly TutorialRules tutorialRules = null!;

    /// <summary>
    /// Exists from construction and is public, so that the two cards' descriptions can share a text
    /// size before either section is built.
    /// </summary>
    public Label Description { get; } = new("Description", description.Text(), FontSize.Small + 2)
    {
        Height = WordsHeight,
        Wide = true,
        Color = Theme.Hint,
        IsLight = true,
    };

    public Element Build(Language.Id title, ParcelStyle style, SKColor ribbon, SKColor ground)
    {
        // The card's own title stays empty because the section around it carries the name.
        var card = new WideCard(CardStyles.GiftBox)
        {
            Button = purchaser.BuildButton(),
            Title = "",
            Ground = ground,
            Grow = 1,
        };
        card.SetPicture(BoxPicture.Of(style, 320));
        card.SetMarks(new Touchable("ViewItemList")
        {
            Clicked = () => itemListDialog.Show(box, title.Text()),
            Components = [new ButtonClickSoundEffector()],
        });
        card.Details.Add(Description);
        // Opens the same dialog as a tap on the picture, as a visible hint that the contents can
        // be looked up.
        card.Details.Add(new Touchable("ItemListLink")
        {
            Height = 72,
            Clicked = () => itemListDialog.Show(box, title.Text()),
            Children =
            [
                new Row
                {
                    Gap = Gaps.S,
                    Inset = 0,
                    Children =
                    [
                        new Icon(Icons.Search, 52),
                        new Label("Words", Language.Id.ClickToViewItemList.Text(), FontSize.Small + 2) { Color = Theme.Go.Line() },
                    ],
                },
            ],
        });
        return new ShopSection(typeof(TBox).Name, title.Text(), ribbon, card) { Components = [this] }.WithDiscount();
    }

    /// <summary>
    /// Starts from the undiscounted box price each time, so a repeated update does not discount
    /// twice.
    /// </summary>
    public override void UpdateView() => purchaser.Price = Discount.Rounded(box.Price, membership.DiscountRate);

    protected override void Created()
    {
        // The purchase goes ahead only if the tutorial does not refuse this deed. Any box that is
        // not a SpecialBox is treated as the Christmas box, so a third kind would need its own
        // case.
        purchaser.Guard = () =>
            !tutorialRules.Refuse(box is SpecialBox ? TutorialRules.Deed.BuySpecialBox : TutorialRules.Deed.BuyChristmasBox);
        purchaser.OnReward = box.OnPaymentSuccess;
        purchaser.ToastPositiveMessage = false;
    }
}
