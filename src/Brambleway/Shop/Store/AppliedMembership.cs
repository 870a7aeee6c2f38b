using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shows the discount in force: that of the furniture membership, or that of the costume membership.</summary>
public sealed class AppliedMembership : UpdatableUIView
{
    private readonly Layers sign = new("Sign") { Width = 60, Height = 60 };
    private readonly Label text = new("Text") { Wraps = false };

    [Inject] private readonly Membership membership = null!;
    [Inject] private readonly CostumeMembership costumeMembership = null!;
    [Inject] private readonly ShopRow.SoldSubject soldSubject = null!;

    public bool IsForCostumes { get; init; }

    public Row Build() => new(nameof(AppliedMembership)) { Gap = Gaps.S, Components = [this], Children = [sign, text] };

    public override void UpdateView()
    {
        var (tier, rate) = IsForCostumes
            ? ((Membership.Id)costumeMembership.Applied, costumeMembership.DiscountRate)
            : (membership.Applied, membership.DiscountRate);
        text.Text = tier == Membership.Id.Empty ? Language.Id.NoMembership.Text() : $"{MathF.Round(rate * 100)}% Off";
        ShowSign(tier);
    }

    protected override void Created() => Own(soldSubject.Stream.Subscribe(_ => UpdateView()));

    private void ShowSign(Membership.Id tier)
    {
        sign.ReplaceChildren(IsForCostumes ? new Icon(Icons.Costume, 60) : new Icon($"Paw {tier}", pen => Icons.Paw(pen, StorePictures.ColorOf(tier)), 60));
        if (tier == Membership.Id.Diamond)
            sign.Add(new Sparkles(3));
    }
}
