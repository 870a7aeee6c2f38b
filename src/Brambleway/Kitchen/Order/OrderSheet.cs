using Art;
using Engine;

namespace Brambleway;

/// <summary>The clipboard with an order: the guest's photo, the drawn ice cream, its parts by name, and perhaps a note.</summary>
public sealed class OrderSheet : Drawing
{
    private const float PhotoSize = 176;

    private readonly Image photo = new("Photo") { Width = PhotoSize, Height = PhotoSize };
    private readonly Label guestName = new("GuestName", size: FontSize.Title)
    {
        Pin = new(0, 1, 280, -112),
        Width = 430,
        Height = 100,
        Align = 0,
        Wraps = false,
        Color = Theme.Close.Line(),
    };

    private readonly Element picture = new("Picture") { Pin = new(0, 0, 54, 66), Width = 330, Height = 690 };
    private readonly Column list = new("Lines") { Pin = new(1, 0, -48, 66), Width = 340, Height = 690, Align = .5f };
    private readonly Label message = new("OrderMessage", size: FontSize.Body) { Inset = new(16, 24) };
    private readonly Drawing postIt = new("PostIt", 250, 170, Stationery.PostIt) { Pin = new(1, 1, -24, -84), Rotation = -5 };

    public OrderSheet()
        : base("OrderSheet", 790, 1030, Stationery.Clipboard)
    {
        postIt.Add(message);
        Children =
        [
            new Drawing("Rule", 430, 12, Stationery.DottedLine) { Pin = new(0, 1, 280, -216) },
            guestName,
            picture,
            list,
            new Drawing("Snapshot", 206, 206, Stationery.Snapshot) { Pin = new(0, 1, 48, -58), Rotation = 5, Children = [photo] },
            postIt,
        ];
    }

    public void Show(OrderPad order, OrderLines lines, SystemLanguage words)
    {
        photo.Sprite = Scene!.Stage.SpriteCache.Thumbnail(order.Guest.Breed, PhotoSize, Mood.Happy);
        guestName.Text = order.GuestName;
        guestName.Width = order.OrderMessage == "" ? 430 : 206;
        postIt.Active = order.OrderMessage != "";
        message.Text = order.OrderMessage;
        picture.DestroyChildren();
        list.DestroyChildren();
        picture.Add(lines.Picture(order, picture.Width, picture.Height));
        OrderLines.Line[] all = [.. lines.Cone(order, words), .. lines.Cream(order, words), .. lines.Toppings(order, words)];
        foreach (var line in all)
            list.Add(Entry(line, height: all.Length > 4 ? 106 : 140));
    }

    private static Layers Entry(OrderLines.Line line, float height) => new("Line")
    {
        Height = height,
        Children =
        [
            new Icon(line.Thumb, 96) { Pin = Pin.Left },
            new Label("Text", line.Name, FontSize.Label) { Pin = Pin.Right, Width = 232, Height = 100, Align = 0, LineHeight = 1.05f },
            new Drawing("Rule", 340, 8, Stationery.DottedLine) { Pin = Pin.Bottom },
        ],
    };
}
