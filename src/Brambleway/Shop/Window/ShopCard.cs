using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>One offer: the goods on their ground, a name, facts, an optional remark, and a low button. Subclasses lay these out.</summary>
public abstract class ShopCard : Card
{
    public const float ButtonHeight = 72;

    private readonly Label count = Words("Count");
    private readonly Label stockTitle = Words("StockTitle");
    private readonly Label stock = Words("Stock");
    private readonly Row footprint = Fact("Size", Icons.Tile);

    protected ShopCard(CardStyle style)
    {
        Style = style;
        Gap = 4;
        Picture = new(style);
        TitleLabel = new(style);
        Facts = new("Facts", footprint, count) { Gap = 8 };
        Limit = new("Limit") { Wide = false, Height = 54, Gap = Gaps.S, Active = false, Children = [stockTitle, stock] };
        Add(new Fit());
    }

    public CardStyle Style { get; }

    public Button Button
    {
        get;
        set
        {
            field = value;
            value.Wide = true;
            value.Height = ButtonHeight;
            value.TextSize = FontSize.Body + 2;
            value.IsLow = true;
            Buttons.Add(value);
        }
    } = null!;

    /// <summary>Holds the button, and those that take its place.</summary>
    public ButtonPlace Buttons { get; } = new();

    /// <summary>What the card says about the goods; rows add their own lines.</summary>
    public Column Details { get; } = new("Details") { Gap = 4, Align = .5f, Pad = new(2, 6, 2, 4) };

    public SeatMarks Seats { get; } = new() { Pin = new(1, 0, -4, -10) };

    public Seal Seal { get; } = new() { Name = "Applied", Active = false };

    public string Title
    {
        get => TitleLabel.Text;
        set
        {
            TitleLabel.Text = value;
            TitleLabel.Active = value != "";
        }
    }

    public string Remark
    {
        set
        {
            RemarkLabel.Text = value;
            RemarkLabel.Active = value != "";
            Details.Pad = Details.Pad with { Bottom = RemarkLabel.Active ? 20 : 4 };
        }
    }

    /// <summary>How many one purchase gives, for example "x12".</summary>
    public string Count { set => Show(count, count, value); }

    /// <summary>Purchases used and allowed, for example "2/5".</summary>
    public string Stock { get => stock.Text; set => Show(stock, stock, value); }

    /// <summary>Says what the stock counts, for example "Today".</summary>
    public string StockTitle { set => Show(stockTitle, stockTitle, value); }

    public string Footprint { set => Show(footprint, (Label)footprint.Children[^1], value); }

    public SKColor Ground { set => Picture.Color = value; }

    /// <summary>A pale ground of this colour.</summary>
    public SKColor Hue { set => Ground = value.Mix(Theme.Paper, .6f); }

    /// <inheritdoc cref="CardPicture.Scenery"/>
    public Element? Scenery { set => Picture.Scenery = value; }

    /// <inheritdoc cref="CardPicture.IsFaded"/>
    public virtual bool IsFaded { set => Picture.IsFaded = value; }

    /// <inheritdoc cref="CardPicture.IsLocked"/>
    public bool IsLocked { set => Picture.IsLocked = value; }

    protected CardPicture Picture { get; }

    protected GoodsName TitleLabel { get; }

    protected Label RemarkLabel { get; } =
        new("Remark", size: FontSize.Small) { Color = Theme.Hint, IsLight = true, Wide = true, Active = false };

    protected FactTag Facts { get; }

    /// <summary>The stock with its title.</summary>
    protected Row Limit { get; }

    public void SetPicture(Element content) => Picture.Show(content);

    /// <inheritdoc cref="CardPicture.SetMarks"/>
    public void SetMarks(params Element[] content) => Picture.SetMarks(content);

    /// <summary>What the goods bring, for example more coins.</summary>
    public void AddGain(Action<Pen> sign, string words)
    {
        var gain = Fact("Gain", sign);
        Facts.Add(gain);
        Show(gain, (Label)gain.Children[^1], words);
    }

    /// <summary>The goods were bought.</summary>
    public virtual void Celebrate()
    {
        if (IsActive)
            Picture.Celebrate();
    }

    protected virtual void ShowFacts()
    {
        Limit.Active = Limit.Children.Any(static fact => fact.Active);
        Facts.Active = Facts.Children.Any(static fact => fact.Active);
    }

    /// <summary>Arranges the card for the shape of the window.</summary>
    protected virtual void FitTo(bool isLandscape)
    {
        Picture.Change();
        TitleLabel.Change();
        Buttons.Change();
    }

    private static Label Words(string name) =>
        new(name, size: FontSize.Small) { Color = Theme.Hint, IsLight = true, Wraps = false, Active = false };

    private static Row Fact(string name, Action<Pen> sign) => new(name)
    {
        Wide = false,
        Gap = 4,
        Active = false,
        Children = [new Icon(sign, 36), new Label("Words", size: FontSize.Small) { Color = Theme.Hint, IsLight = true, Wraps = false }],
    };

    private void Show(Element fact, Label label, string text)
    {
        label.Text = text;
        fact.Active = text != "";
        ShowFacts();
    }

    private sealed class Fit : Component
    {
        protected override void Created() => FitToWindow(() => ((ShopCard)Object).FitTo(Stage.View.IsLandscape));
    }
}
