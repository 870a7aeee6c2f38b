using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Sells a gift box in the shop; a tap on its picture lists what it may hold.</summary>
public sealed class GiftBoxCard<TBox>(Purchaser purchaser) : UpdatableUIView
    where TBox : GiftBox
{
    /// <summary>Room for four lines beside it, so that the cards of both boxes are equally high.</summary>
    private const float PictureHeight = 380;

    [Inject] private readonly TBox box = null!;
    [Inject] private readonly BoxItemListDialog itemListDialog = null!;
    [Inject] private readonly Membership membership = null!;

    public Element Build(Language.Id title, Language.Id description, ParcelStyle style)
    {
        var card = new WideCard(PictureHeight)
        {
            Button = purchaser.BuildButton(),
            Title = "",
            Remark = description.Text(),
            Ground = style.Tape.Light(.65f),
            Grow = 1,
        };
        card.SetPicture(BoxPicture.Of(style, 320));
        card.SetMarks(new Touchable("ViewItemList")
        {
            Clicked = () => itemListDialog.Show(box, title.Text()),
            Components = [new ButtonClickSoundEffector()],
        });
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
        return new ShopSection(typeof(TBox).Name, title.Text(), style.Paper, card) { Components = [this] };
    }

    public override void UpdateView() => purchaser.Price = Discount.Rounded(box.Price, membership.DiscountRate);

    protected override void Created()
    {
        purchaser.OnReward = box.OnPaymentSuccess;
        purchaser.ToastPositiveMessage = false;
    }
}
