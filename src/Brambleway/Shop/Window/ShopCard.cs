using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>One offer: the goods on their ground, a name, an optional remark, and a low button.</summary>
public sealed class ShopCard : Card
{
    public const float ButtonHeight = 72;

    /// <summary>How far the facts hang below the picture in landscape.</summary>
    private const float FactsDrop = 30;

    /// <summary>Of the pictures of cards with remarks, in landscape.</summary>
    private const float HeightInRow = 384;

    /// <summary>How wide the frame of a card that <see cref="TurnsWide"/> may be above the rest, in heights.</summary>
    private const float WidestFrame = 2.6f;

    private readonly GoodsName title = new();
    private readonly Label remark = new("Remark", size: FontSize.Small) { Color = Theme.Hint, IsLight = true, Wide = true, Active = false };
    private readonly FactTag facts;
    private readonly Space roomForFacts = new() { Height = FactsDrop - 4, Active = false };
    private readonly Row limit;
    private readonly Label count = Words("Count");
    private readonly Label stockTitle = Words("StockTitle");
    private readonly Label stock = Words("Stock");
    private readonly Row footprint = Fact("Size", Icons.Tile);
    private readonly Row seats = new("Attachable") { Wide = false, Active = false };
    private readonly Seal seal = new() { Name = "Applied", Active = false };
    private readonly CardPicture picture;
    private readonly Column frame = new("Frame") { Grow = 1 };
    private readonly bool hasPicture;

    /// <summary>
    /// A wide card has its picture on the left and everything else on the right. With a picture height of 0 it is only a
    /// button with its stock, as a part of another card.
    /// </summary>
    public ShopCard(string name, Button button, float pictureHeight = 240, bool isWide = false)
        : base(name)
    {
        Button = button;
        button.Wide = true;
        button.Height = ButtonHeight;
        button.TextSize = FontSize.Body + 2;
        button.IsLow = true;
        hasPicture = pictureHeight > 0;
        picture = new(pictureHeight);
        Details = new("Details")
        {
            Gap = 4,
            Align = .5f,
            Pad = new(isWide ? 12 : 2, 6, isWide ? 12 : 2, 4),
        };
        Buttons = new(isWide) { Children = [button] };
        Gap = 4;
        if (isWide)
        {
            limit = facts = new("Facts", footprint, count, seats, stockTitle, stock) { Gap = Gaps.S, Pin = new(1, 0, 4, -6) };
            picture.Add(facts);
            picture.HeightInLandscape = pictureHeight;
            Details.Add(title);
            Details.Add(remark);
            LayOutWide();
        }
        else
        {
            facts = new("Facts", footprint, count, seats) { Gap = Gaps.S };
            limit = new("Limit") { Height = 54, Gap = Gaps.S, Children = [stockTitle, stock] };
            if (hasPicture)
            {
                foreach (var line in new Element[] { roomForFacts, title, facts, limit, remark })
                    Details.Add(line);
                Children = [picture, Details, Buttons];
                Add(new Fit());
            }
            else
            {
                Wide = true;
                Pad = 0;
                Children = [limit, Buttons];
            }
        }
        facts.Active = limit.Active = false;
        Add(seal);
    }

    public Button Button { get; }

    /// <summary>Between the picture and the button; rows add their own lines.</summary>
    public Column Details { get; }

    /// <summary>Holds the button, and those that take its place.</summary>
    public ButtonPlace Buttons { get; }

    public Element Seal => seal;

    public string Title
    {
        get => title.Text;
        set
        {
            title.Text = value;
            title.Active = value != "";
        }
    }

    /// <summary>In place of a height that suits the card's width.</summary>
    public float PictureHeightInLandscape { set => picture.HeightInLandscape = value; }

    /// <summary>Where the card is so wide that its picture would be lost in the frame, the picture stands beside the rest.</summary>
    public bool TurnsWide
    {
        get;
        set
        {
            field = value;
            Change();
        }
    }

    /// <summary>The width of a wide card's picture, as a multiple of the part beside it.</summary>
    public float PictureShare { set => frame.Grow = value; }

    /// <summary>For the card that leads its page.</summary>
    public void Emphasize()
    {
        Buttons.IsNarrow = true;
        title.TextSize = FontSize.Heading;
        title.Height = 68;
        remark.TextSize = FontSize.Small + 2;
    }

    public string Remark
    {
        get => remark.Text;
        set
        {
            remark.Text = value;
            remark.Active = value != "";
            Details.Pad = Details.Pad with { Bottom = remark.Active ? 20 : 4 };
        }
    }

    /// <summary>Most goods have shorter names than what is sold by the bundle, which leaves room for a higher picture.</summary>
    public void ExpectShortName() => title.RoomForOneLine = 320;

    /// <summary>For cards with remarks of different length in a row: all have pictures of one height, so that their names line up.</summary>
    public void LineUp()
    {
        PictureHeightInLandscape = HeightInRow;
        title.Height = 52;
        picture.Grow = 0;
        Details.Grow = 1;
        Details.Align = 0;
        remark.LeastLines = 3;
        remark.VerticalAlign = 0;
    }

    /// <summary>How many one purchase gives, for example "x12".</summary>
    public string Count { get => count.Text; set => Show(count, count, value); }

    /// <summary>Purchases used and allowed, for example "2/5".</summary>
    public string Stock { get => stock.Text; set => Show(stock, stock, value); }

    /// <summary>Says what the stock counts, for example "Today".</summary>
    public string StockTitle { set => Show(stockTitle, stockTitle, value); }

    public string Footprint { set => Show(footprint, (Label)footprint.Children[^1], value); }

    /// <summary>Keeps the line of the stock free even without one, for a card beside others that have one.</summary>
    public bool ReservesStock
    {
        get;
        set
        {
            field = value;
            ShowFacts();
        }
    }

    public SKColor Ground { set => picture.Color = value; }

    /// <summary>A pale ground of this colour.</summary>
    public SKColor Hue { set => Ground = value.Mix(Theme.Paper, .6f); }

    /// <inheritdoc cref="CardPicture.Scenery"/>
    public Element? Scenery { set => picture.Scenery = value; }

    /// <inheritdoc cref="CardPicture.IsFaded"/>
    public bool IsFaded { set => picture.IsFaded = value; }

    /// <inheritdoc cref="CardPicture.IsLocked"/>
    public bool IsLocked { set => picture.IsLocked = value; }

    public void SetPicture(Element content) => picture.Show(content);

    /// <summary>Who may sit on the goods.</summary>
    public void SetSeats(params Element[] content)
    {
        seats.ReplaceChildren(content);
        seats.Active = content.Length > 0;
    }

    /// <summary>What the goods bring, for example more coins.</summary>
    public void AddGain(Action<Pen> sign, string words)
    {
        var gain = Fact("Gain", sign);
        facts.Add(gain);
        Show(gain, (Label)gain.Children[^1], words);
    }

    /// <inheritdoc cref="CardPicture.SetMarks"/>
    public void SetMarks(params Element[] content) => picture.SetMarks(content);

    /// <summary>The goods were bought.</summary>
    public void Celebrate()
    {
        if (!IsActive)
            return;
        if (hasPicture)
            picture.Celebrate();
        else
            Buttons.Punch(.06f, .45f, swings: 2).InRealTime();
    }

    protected override Vector2 MeasureChildren(float room)
    {
        if (!IsPictureBeside(room))
            return base.MeasureChildren(room);
        var half = (room - Gaps.M) / 2;
        var sale = Details.PreferredSize(half).Y + Gap + ButtonHeight;
        return new(room, MathF.Max(picture.PreferredSize(half).Y, sale));
    }

    protected override Vector2 Place(Vector2 inner)
    {
        if (!IsPictureBeside(inner.X))
            return base.Place(inner);
        var half = (inner.X - Gaps.M) / 2;
        var right = half + Gaps.M;
        var words = Details.PreferredSize(half).Y;
        var top = (inner.Y - words - Gap - ButtonHeight) / 2;
        Place(picture, 0, 0, new(half, inner.Y));
        Place(Details, right, top, new(half, words));
        if (facts.Parent == picture)
            facts.AnchoredPosition = new((half - facts.PreferredSize(half).X) / 2 + 4, -6);
        var button = Buttons.PreferredSize(half);
        Place(Buttons, right + (half - button.X) / 2, top + words + Gap, button);
        return inner;
    }

    protected override void Draw(Painter painter)
    {
        if (hasPicture)
            base.Draw(painter);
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

    private bool IsPictureBeside(float room) => TurnsWide && float.IsFinite(room) && room > picture.PreferredSize(0).Y * WidestFrame;

    /// <summary>In landscape, the facts hang on the picture as on a wide card, which leaves room for larger goods.</summary>
    private void FitTo(bool isLandscape)
    {
        facts.IsPlain = !isLandscape;
        picture.Foot = isLandscape ? Gaps.S : 0;
        if (isLandscape)
        {
            facts.MoveTo(picture);
            facts.Pin = new(.5f, 0, 0, -FactsDrop);
        }
        else
        {
            facts.MoveTo(Details);
            facts.SiblingIndex = title.SiblingIndex + 1;
            facts.Pin = new(.5f, .5f);
        }
        ShowFacts();
    }

    private void Show(Element fact, Label label, string text)
    {
        label.Text = text;
        fact.Active = text != "";
        ShowFacts();
    }

    private void ShowFacts()
    {
        facts.Active = facts.Children.Any(static fact => fact.Active);
        limit.Active = ReservesStock || limit.Children.Any(static fact => fact.Active);
        roomForFacts.Active = facts.Active && facts.Parent == picture;
    }

    private void LayOutWide()
    {
        title.TextSize = FontSize.Label;
        title.Height = 56;
        remark.TextSize = FontSize.Small + 2;
        frame.Add(picture);
        Add(new Row
        {
            Grow = 1,
            Gap = Gaps.M,
            Children =
            [
                frame,
                new Column { Grow = 1, Gap = Gaps.S, Align = .5f, Pad = new(0, 0, Gaps.S, 0), Children = [Details, Buttons] },
            ],
        });
    }

    private sealed class Fit : Component
    {
        protected override void Created() => FitToWindow(() => ((ShopCard)Object).FitTo(Stage.View.IsLandscape));
    }
}
