using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shows the membership in force and its discount.</summary>
public sealed class AppliedMembership : UpdatableUIView
{
    private readonly Layers sign = new("Sign");
    private readonly Label text = new("Text") { Wraps = false };

    [Inject] private readonly Membership membership = null!;
    [Inject] private readonly CostumeMembership costumeMembership = null!;
    [Inject] private readonly ShopRow.SoldSubject soldSubject = null!;

    /// <summary>Shows the costume membership while there is no <see cref="Membership"/>, whose discount also holds for costumes.</summary>
    public bool IsForCostumes { get; init; }

    private bool IsRemark { get; init; }

    private float SignSize => IsRemark ? 44 : 60;

    public Row Build()
    {
        sign.Width = sign.Height = SignSize;
        return new(nameof(AppliedMembership)) { Gap = Gaps.S, Components = [this], Children = [sign, text] };
    }

    /// <summary>For the heading of goods that a membership makes cheaper: a smaller one, which is empty without a membership.</summary>
    public static Row BuildRemark()
    {
        var view = new AppliedMembership { IsRemark = true };
        view.text.TextSize = FontSize.Small + 2;
        view.text.Color = Theme.Hint;
        var remark = view.Build();
        remark.Name = "Discount";
        remark.Gap = Gaps.S / 2;
        return remark;
    }

    public override void UpdateView()
    {
        var tier = membership.Applied;
        sign.Active = text.Active = !IsRemark || tier != Membership.Id.Empty;
        if (IsForCostumes && tier == Membership.Id.Empty)
            Show(new(Icons.Costume, SignSize), costumeMembership.DiscountRate, isHighest: costumeMembership.Applied == CostumeMembership.Id.Velvet);
        else
            Show(PawOf(tier), membership.DiscountRate, isHighest: tier == Membership.Id.Diamond);
    }

    protected override void Created() => Own(soldSubject.Stream.Subscribe(_ => UpdateView()));

    private Icon PawOf(Membership.Id tier) => new($"Paw {tier}", pen => Icons.Paw(pen, StorePictures.ColorOf(tier)), SignSize);

    private void Show(Icon picture, float discount, bool isHighest)
    {
        text.Text = discount == 0 ? Language.Id.NoMembership.Text() : $"{MathF.Round(discount * 100)}% Off";
        sign.ReplaceChildren(picture);
        if (isHighest)
            sign.Add(new Sparkles(3));
    }
}
