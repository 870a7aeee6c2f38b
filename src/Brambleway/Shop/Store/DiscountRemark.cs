using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// The discount of the membership in force, for the heading of goods that it makes cheaper, on a tag as red as the discounts on the cards
/// that sell memberships. Empty without a membership.
/// </summary>
public sealed class DiscountRemark : UpdatableUIView
{
    [Inject] private readonly Membership membership = null!;
    [Inject] private readonly ShopRow.SoldSubject soldSubject = null!;

    public static FactTag Build()
    {
        var words = new Label("Words", size: FontSize.Small)
        {
            Color = Theme.Paper,
            Wraps = false,
            Smallest = 20,
            Components = [new DiscountRemark()],
        };
        return new("Discount", words) { Color = Theme.NewsPlate, Active = true };
    }

    public override void UpdateView()
    {
        var words = (Label)Object;
        var tag = (FactTag)words.Parent!;
        words.Text = membership.Applied == Membership.Id.Empty ? "" : AppliedMembership.Words(membership.DiscountRate);
        tag.IsPlain = words.Text == "";
        tag.Pad = tag.IsPlain ? 0 : new Insets(14, 3, 14, 0);
    }

    protected override void Created() => Own(soldSubject.Stream.Subscribe(_ => UpdateView()));
}
