/*
 * Lays out an order on a clipboard of 850 by 1030. The constructor sets up the lasting parts; Show
 * fills them from an OrderPad and can be called again, since it empties the picture and the list
 * before it adds to them. OrderLines supplies the picture and the rows, and Entry turns each row
 * into an icon, a name and a dotted line. The sheet doesn't follow the order, so a new one appears
 * only after another Show.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>The clipboard with an order: the guest's photo, the drawn ice cream, its parts by name, and perhaps a note.</summary>
public sealed class OrderSheet : Drawing
{
    private const float PhotoSize = 176;
    private const float NameWidth = 500;
    private const float ListWidth = 400;
    private const float ListHeight = 690;

    /// <summary>Without a note, the list begins right below the name.</summary>
    private const float TallListHeight = 750;
    private const float MostLineHeight = 176;

    private readonly Image photo = new("Photo") { Width = PhotoSize, Height = PhotoSize };
    private readonly Label guestName = new("GuestName", size: FontSize.Title)
    {
        Pin = new(0, 1, 284),
        Width = NameWidth,
        Height = 100,
        Align = 0,
        Wraps = false,
        Color = Theme.Close.Line(),
    };

    private readonly Element picture = new("Picture") { Pin = new(0, 0, 54, 66), Width = 330, Height = 690 };
    private readonly Column list = new("Lines") { Pin = new(1, 0, -48, 58), Width = ListWidth, Align = .5f };
    private readonly Label message = new("OrderMessage", size: FontSize.Body) { Inset = new(24, 14) };
    private readonly Drawing rule = new("Rule", NameWidth, 12, Stationery.DottedLine) { Pin = new(0, 1, 280, -200) };
    private readonly Drawing postIt = new("PostIt", 480, 112, Stationery.PostIt) { Pin = new(0, 1, 284, -176), Rotation = -1.5f };

    public OrderSheet()
        : base("OrderSheet", 850, 1030, Stationery.Clipboard)
    {
        postIt.Add(message);
        Children =
        [
            rule,
            guestName,
            picture,
            list,
            new Drawing("Snapshot", 206, 206, Stationery.Snapshot) { Pin = new(0, 1, 48, -58), Rotation = 5, Children = [photo] },
            postIt,
        ];
    }

    public void Show(OrderPad order, OrderLines lines, SystemLanguage words)
    {
        // The thumbnail comes from the stage's cache, so the sheet must already belong to a scene.
        photo.Sprite = Scene!.Stage.SpriteCache.Thumbnail(order.Guest.Breed, PhotoSize, Mood.Happy);
        guestName.Text = order.GuestName;
        // The note and the dotted rule take turns in the space under the name. With a note, the
        // name moves up from -112 to -78 to make room.
        postIt.Active = order.OrderMessage != "";
        rule.Active = !postIt.Active;
        guestName.AnchoredPosition = guestName.AnchoredPosition with { Y = postIt.Active ? -78 : -112 };
        message.Text = order.OrderMessage;
        picture.DestroyChildren();
        list.DestroyChildren();
        picture.Add(lines.Picture(order, picture.Width, picture.Height));
        OrderLines.Line[] all = [.. lines.Cone(order, words), .. lines.Cream(order, words), .. lines.Toppings(order, words)];
        // The rows share this height evenly, up to 176 each. With a note, six rows get 690 / 6 =
        // 115, while three get 176 instead of 230. The loop doesn't run for an order without rows,
        // so nothing is divided by zero.
        list.Height = postIt.Active ? ListHeight : TallListHeight;
        foreach (var line in all)
            list.Add(Entry(line, MathF.Min(list.Height / all.Length, MostLineHeight)));
    }

    private static Layers Entry(OrderLines.Line line, float height) => new("Line")
    {
        Height = height,
        Children =
        [
            new Icon(line.Thumb, 96) { Pin = Pin.Left },
            new Label("Text", line.Name, FontSize.Label) { Pin = Pin.Right, Width = ListWidth - 108, Height = 92, Align = 0, LineHeight = 1.05f },
            new Drawing("Rule", ListWidth, 8, Stationery.DottedLine) { Pin = Pin.Bottom },
        ],
    };
}
