using Art;
using Engine;

namespace Brambleway;

/// <summary>Repeats at the edge of the screen the part of the order that belongs to the current station.</summary>
public sealed class OrderStickers(Column list) : EdgePiece(shownX: -458, hiddenX: -650)
{
    /// <summary>Leaves a margin beside "Strawberry".</summary>
    private const float StickerWidth = 188;

    /// <summary>12 pixels in a low landscape window.</summary>
    private const float TextSize = 28;

    /// <summary>A wide window has room for larger ones on the left of the station.</summary>
    private const float WideScale = 1.2f;

    /// <summary>Keeps them clear of the cabinet there.</summary>
    private const float WideGap = 42;

    /// <summary>From the middle of the machine to the end of its lever, and from the cabinet's left side to its middle, with a margin.</summary>
    private const float LeverAndCabinet = 10.1f;

    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly OrderLines lines = null!;
    [Inject] private readonly Kitchen.ScrollViewSnapStartSubject snapStartSubject = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject takeIceCreamSubject = null!;

    private OrderLines.Line[] shown = [];

    protected override float Reach => StickerWidth * (list.Scale.X - .5f) - list.AnchoredPosition.X;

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
        Show();
        if (next.SequenceEqual(shown))
            return;
        shown = next;
        list.DestroyChildren();
        foreach (var sticker in next.Select(line => Sticker(line, words)))
        {
            list.Add(sticker);
            sticker.PopUp();
        }
    }

    protected override void Created()
    {
        base.Created();
        Own(snapStartSubject.Stream.Subscribe(Show));
        Own(takeIceCreamSubject.Stream.Subscribe(_ => Hide()));
    }

    protected override Tween Move()
    {
        Fit();
        return base.Move();
    }

    private void Fit()
    {
        var isWide = Stage.View.IsLandscape;
        list.Scale = new(isWide ? Math.Clamp((Stations.Spacing - LeverAndCabinet) * KitchenUnit / StickerWidth, 1, WideScale) : 1);
        list.AnchoredPosition = new(isWide ? -WideGap : 0, 0);
    }

    private static Drawing Sticker(OrderLines.Line line, SystemLanguage words)
    {
        var sticker = new Drawing("Sticker", StickerWidth, 184, static (pen, box) => pen.Slab(box, 30, Theme.Paper, 6, 4, .25f));
        var name = new Label("Text", line.Name, TextSize)
        {
            Pin = new(.5f, 0, 0, 12),
            Width = StickerWidth - 2 * Gaps.S,
            Height = 72,
            LineHeight = 1,
            Smallest = TextSize,
        };
        sticker.Add(new Icon(line.Thumb, 80) { Pin = new(.5f, 1, line.Amount == 0 ? 0 : -40, -12) });
        sticker.Add(name);
        if (line.Amount == 0)
            return sticker;
        sticker.Add(new Label("Amount", $"{(words == SystemLanguage.Japanese ? "x" : "X ")}{line.Amount}", FontSize.Label)
        {
            Pin = new(1, 1, -8, -30),
            Width = 76,
            Height = 46,
            Wraps = false,
            Color = Theme.Close.Line(),
        });
        return sticker;
    }
}
