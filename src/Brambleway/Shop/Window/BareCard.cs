using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Only a button with its stock, as a part of another card.</summary>
public sealed class BareCard : ShopCard
{
    public BareCard()
        : base(new CardStyle(Picture: 0))
    {
        Wide = true;
        Grow = 1;
        Pad = 0;
        Children = [Limit, Buttons];
    }

    /// <summary>Without a picture to fade, the stock says that nothing is left.</summary>
    public override bool IsFaded { set => StockTitle = (value ? Language.Id.ShopSoldOut : Language.Id.ShopToday).Text(); }

    public override void Celebrate()
    {
        if (IsActive)
            Buttons.Punch(.06f, .45f, swings: 2).InRealTime();
    }

    protected override void Draw(Painter painter) { }
}
