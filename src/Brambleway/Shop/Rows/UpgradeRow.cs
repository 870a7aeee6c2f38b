using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Sells the next level of something, and shows its value now and then.</summary>
public abstract class UpgradeRow : ShopRow
{
    private readonly Label currentText = new("CurrentText", size: FontSize.Small) { Accent = Theme.Text, IsLight = true };
    private readonly Icon arrow = new(Icons.Next, 36) { Tint = Theme.Gain };
    private readonly Label upgradeText = new("UpgradeText", size: FontSize.Body + 2) { Color = Theme.Gain, Wraps = false };

    protected UpgradeRow(string name, PaymentMethod currency, CardStyle? style = null)
        : base(name, currency, new WideCard(style ?? CardStyles.Upgrade)) => Card.Details.Add(FactPlate.Around(currentText, arrow, upgradeText));

    public override RowState State => Level.Value >= Level.GetMax() ? RowState.TopLevel : RowState.Open;

    public override int Price => State == RowState.Open ? LevelPrices[CurrentLevel - 1] : 0;

    protected abstract IntPersistence Level { get; }

    /// <summary>The upgrade from level n is at index n - 1.</summary>
    protected abstract IReadOnlyList<int> LevelPrices { get; }

    /// <summary>Names the value, for example "Capacity".</summary>
    protected abstract Language.Id Measure { get; }

    /// <summary>A damaged stored level must not point outside the prices.</summary>
    protected int CurrentLevel => Math.Clamp(Level.Value, Level.GetMin(), Level.GetMax());

    protected abstract string ValueAt(int level);

    /// <summary>Shows the thing in the place where it belongs. The name is for the cache, which keeps both drawings.</summary>
    protected void ShowPicture(string name, Action<Pen> thing, PaintSurface place, float foot, float head = 8)
    {
        Card.Scenery = new Drawing($"UpgradePlace {name}", place);
        Card.SetPicture(new Drawing($"Upgrade {name}", Icon.Paint(thing)) { Inset = new(0, foot, 0, head) });
    }

    protected override void Describe()
    {
        currentText.Text = $"<color=#FFFFFFFF>{Measure.Text()} <color=#FFF2B1FF>{ValueAt(CurrentLevel)}";
        upgradeText.Text = ValueAt(CurrentLevel + 1);
        arrow.Active = upgradeText.Active = State == RowState.Open;
    }

    protected override void OnPaymentSuccess() => Level.AddValue(1);
}
