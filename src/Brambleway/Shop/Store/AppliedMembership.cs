/*
 * Shows a sign and a discount text for the membership in force. Build puts both into a row and
 * attaches this view to it. UpdateView picks the membership to show and passes its icon and rate
 * to Show; it runs again after each event from the sold stream.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shows the membership in force and its discount.</summary>
public sealed class AppliedMembership : UpdatableUIView
{
    private const float SignSize = 60;

    private readonly Layers sign = new("Sign") { Width = SignSize, Height = SignSize };
    private readonly Label text = new("Text") { Wraps = false };

    [Inject] private readonly Membership membership = null!;
    [Inject] private readonly CostumeMembership costumeMembership = null!;
    [Inject] private readonly ShopRow.SoldSubject soldSubject = null!;

    /// <summary>Shows the costume membership while there is no <see cref="Membership"/>, whose discount also holds for costumes.</summary>
    public bool IsForCostumes { get; init; }

    public Row Build() => new(nameof(AppliedMembership)) { Gap = Gaps.S, Components = [this], Children = [sign, text] };

    /// <summary>
    /// Rounding removes any float remainder, so .3f gives "30% Off".
    /// </summary>
    public static string Words(float discount) => $"{MathF.Round(discount * 100)}% Off";

    public override void UpdateView()
    {
        var tier = membership.Applied;
        // An owned Membership wins even here: with Gold, the costume view shows the gold paw and
        // 20%, whatever costume tier is owned.
        if (IsForCostumes && tier == Membership.Id.Empty)
            Show(new(Icons.Costume, SignSize), costumeMembership.DiscountRate, isHighest: costumeMembership.Applied == CostumeMembership.Id.Velvet);
        else
            Show(PawOf(tier), membership.DiscountRate, isHighest: tier == Membership.Id.Diamond);
    }

    protected override void Created() => Own(soldSubject.Stream.Subscribe(_ => UpdateView()));

    private Icon PawOf(Membership.Id tier) => new($"Paw {tier}", pen => Icons.Paw(pen, StorePictures.ColorOf(tier)), SignSize);

    private void Show(Icon picture, float discount, bool isHighest)
    {
        // The exact comparison holds because both rate switches return a literal 0 when no tier is
        // owned.
        text.Text = discount == 0 ? Language.Id.NoMembership.Text() : Words(discount);
        // Replacing the children first also drops earlier sparkles, so repeated updates don't pile
        // them up.
        sign.ReplaceChildren(picture);
        if (isHighest)
            sign.Add(new Sparkles(3));
    }
}
