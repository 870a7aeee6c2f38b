using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shows the membership in force and its discount, which also holds for costumes.</summary>
public sealed class AppliedMembership : UpdatableUIView
{
    private readonly Layers sign = new("Sign") { Width = 60, Height = 60 };
    private readonly Label text = new("Text") { Wraps = false };

    [Inject] private readonly Membership membership = null!;
    [Inject] private readonly ShopRow.SoldSubject soldSubject = null!;

    public Row Build() => new(nameof(AppliedMembership)) { Gap = Gaps.S, Components = [this], Children = [sign, text] };

    public override void UpdateView()
    {
        var tier = membership.Applied;
        text.Text = tier == Membership.Id.Empty ? Language.Id.NoMembership.Text() : $"{MathF.Round(membership.DiscountRate * 100)}% Off";
        ShowSign(tier);
    }

    protected override void Created() => Own(soldSubject.Stream.Subscribe(_ => UpdateView()));

    private void ShowSign(Membership.Id tier)
    {
        sign.ReplaceChildren(new Icon($"Paw {tier}", pen => Icons.Paw(pen, StorePictures.ColorOf(tier)), 60));
        if (tier == Membership.Id.Diamond)
            sign.Add(new Sparkles(3));
    }
}
