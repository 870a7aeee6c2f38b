using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>The discount of the membership in force, for the heading of goods that it makes cheaper. Empty without a membership.</summary>
public sealed class DiscountRemark : UpdatableUIView
{
    [Inject] private readonly Membership membership = null!;
    [Inject] private readonly ShopRow.SoldSubject soldSubject = null!;

    public static Label Build() => new("Discount", size: FontSize.Small + 2)
    {
        Wraps = false,
        Inset = new(0, 0, Gaps.S / 2, 0),
        Color = Theme.Hint,
        Components = [new DiscountRemark()],
    };

    public override void UpdateView() =>
        ((Label)Object).Text = membership.Applied == Membership.Id.Empty ? "" : AppliedMembership.Words(membership.DiscountRate);

    protected override void Created() => Own(soldSubject.Stream.Subscribe(_ => UpdateView()));
}
