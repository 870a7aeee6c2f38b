using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Repeats at the edge of the screen the part of the order that belongs to the current station.</summary>
public sealed class OrderStickers(Column list) : EdgePiece(shownX: -443, hiddenX: -650)
{
    /// <summary>For a card and a narrow gap on both sides.</summary>
    public const float RoomBesideCabinet = 188;

    /// <summary>Fits "Strawberry", and between a phone's edge and the machine.</summary>
    private const float StickerWidth = 176;
    private const float StickerHeight = 190;

    /// <summary>From a phone's left edge to the right end of the cards.</summary>
    private const float RightEnd = 207;

    /// <summary>The width of the holder's frame around the card.</summary>
    private const float Frame = 7;

    /// <summary>12 pixels in a low landscape window.</summary>
    private const float TextSize = 28;

    /// <summary>For "Strawberries".</summary>
    private const float SmallestText = 25;

    /// <summary>The height of a card without an amount. It fits between the shelf and the cones in a phone's window.</summary>
    private const float LowHeight = 152;

    /// <summary>Keep them clear of the cabinet in a wide window, and of the cone stand, which is broader.</summary>
    private const float WideGap = 50;
    private const float WideGapAtCones = 76;

    /// <summary>In landscape, the button of the order is not above them.</summary>
    private const float WideRise = 50;

    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly OrderLines lines = null!;
    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly Kitchen.ScrollViewSnapStartSubject snapStartSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;
    [Inject] private readonly IceCreamMaker.AddToppingSubject addToppingSubject = null!;

    private Station current;
    private OrderLines.Line[] shown = [];

    protected override float Reach => base.Reach - list.AnchoredPosition.X;

    /// <summary>The cone stand leaves no room for a card between itself and the edge of the window.</summary>
    protected override bool IsAtNextStation =>
        current == Station.ConeStand && !stations.IsInView(Station.OrderPlace) && stations.IsInView(Station.IceCreamMachine);

    public static Element Build()
    {
        var list = new Column("List") { Pin = new(1, 1), Width = StickerWidth, Height = 780, Gap = Gaps.S };
        return new Layers(nameof(OrderStickers))
        {
            Pin = new(.5f, 1, 0, -436),
            Width = StickerWidth,
            Height = 780,
            Components = [new OrderStickers(list)],
            Children = [list],
        };
    }

    public void Show(Station station)
    {
        var words = lines.PadLanguage;
        var next = station switch
        {
            Station.ConeStand => lines.Cone(orderPad, words),
            Station.IceCreamMachine => lines.Cream(orderPad, words),
            Station.ToppingDrawers => lines.Toppings(orderPad, words),
            _ => [],
        };
        if (next.Length == 0)
        {
            Hide();
            return;
        }
        current = station;
        if (!next.SequenceEqual(shown))
        {
            shown = next;
            list.DestroyChildren();
        }
        Show();
        if (list.Children.Count == 0)
            Fill();
        TickOff();
    }

    protected override void Created()
    {
        base.Created();
        Own(snapStartSubject.Stream.Subscribe(Show));
        Own(takeIceCreamSubject.Stream.Subscribe(_ => Hide()));
        Own(addToppingSubject.Stream.Subscribe(_ => TickOff()));
    }

    protected override Tween Move()
    {
        Fit();
        return base.Move();
    }

    /// <summary>The cards keep the ordered amounts; a seal says that so many pieces are on the ice cream.</summary>
    private void TickOff()
    {
        // A quick tap still adds a topping while the kitchen slides on, and the cards are already those of the next station.
        if (current != Station.ToppingDrawers)
            return;
        foreach (var (card, ordered) in list.Children.Zip(orderPad.Toppings))
            card.Find(nameof(Seal)).Active = maker.AmountOf(ordered.Topping) == ordered.Amount;
    }

    private void Fill()
    {
        list.DestroyChildren();
        foreach (var line in shown)
        {
            var sticker = Sticker(line, lines.PadLanguage);
            list.Add(sticker);
            sticker.PopUp();
        }
    }

    private void Fit()
    {
        if (Stage.View.WindowShare.X > 1)
            list.AnchoredPosition = new(current == Station.ConeStand ? -WideGapAtCones : -WideGap, Stage.View.IsLandscape ? WideRise : 0);
        else
            list.AnchoredPosition = new(current == Station.ToppingDrawers ? (RoomBesideCabinet + StickerWidth) / 2 - RightEnd : 0, 0);
    }

    private static Drawing Sticker(OrderLines.Line line, SystemLanguage words)
    {
        var isLow = line.Amount == 0;
        var sticker = new Drawing("Sticker", DrawHolder) { Height = isLow ? LowHeight : StickerHeight };
        var name = new Label("Text", line.Name, TextSize)
        {
            Pin = new(.5f, 0, 0, Frame + 8),
            Width = StickerWidth - 2 * (Frame + 1),
            Height = isLow ? 56 : 72,
            LineHeight = 1,
            Smallest = SmallestText,
        };
        sticker.Add(new Icon(line.Thumb, isLow ? 68 : 80) { Pin = new(.5f, 1, isLow ? 0 : -40, -Frame - (isLow ? 4 : 8)) });
        sticker.Add(name);
        if (!isLow)
            AddAmount(sticker, line, words, new(1, 1, -Frame - 5, -Frame - 25));
        return sticker;
    }

    private static void AddAmount(Drawing sticker, OrderLines.Line line, SystemLanguage words, Pin place)
    {
        sticker.Add(new Label("Amount", $"{(words == SystemLanguage.Japanese ? "x" : "X ")}{line.Amount}", FontSize.Label)
        {
            Pin = place,
            Width = 76,
            Height = 46,
            Wraps = false,
            Color = Theme.Close.Line(),
        });
        sticker.Add(new Seal { Pin = new(1, 1, 10, 24), Scale = new(.7f), Active = false });
    }

    /// <summary>A card in a painted frame, like the labels of the cabinet beside it.</summary>
    private static void DrawHolder(Pen pen, SKRect box)
    {
        pen.Slab(box, 32, Tone.Coral.Light(.25f), 6, 4, .25f);
        var card = new SKRect(box.Left + Frame, box.Top + Frame, box.Right - Frame, box.Bottom - Frame - 5);
        pen.Rect(card.Left, card.Top, card.Width, card.Height, 24, Theme.Paper);
    }
}
