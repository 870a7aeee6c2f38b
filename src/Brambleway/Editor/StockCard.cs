using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A card for one kind of item in the inventory, with its count.</summary>
public sealed class StockCard : Touchable
{
    public const float UsualWidth = 260;
    public const float UsualHeight = 324;
    public const float PictureHeight = 216;

    private const float PressedScale = .95f;

    private readonly Card card;
    private readonly Goods goods;

    /// <summary>In the corner that fences leave free.</summary>
    private readonly Label number = new("Number", size: FontSize.Body - 2) { Wraps = false };
    private readonly FactTag count;
    private readonly Flash newMark = new(Language.Id.NewBadge.Text(), size: 90) { Name = "NewMark", Pin = new(0, 1, 4, 12), Active = false };

    public StockCard(string name, IItemValue value)
        : base(name)
    {
        (Width, Height) = (UsualWidth, UsualHeight);
        goods = new Goods(value.Key, value.Drawing) { Height = PictureHeight, Wide = true, Foot = 38 };
        card = new Card
        {
            Tall = true,
            Wide = true,
            Children =
            [
                goods,
                new Label("Name", value.Name.Text(), FontSize.Small) { Wide = true, Height = 60, LineHeight = 1 },
            ],
        };
        goods.Add(new Label("Size", $"{value.Size.x} x {value.Size.y}", FontSize.Small)
        {
            Color = Theme.Hint,
            Wraps = false,
            Pin = new(0, 0, 14, 4),
        });
        goods.Add(count = new FactTag("Count", number) { Pin = new(1, 1, 4, 4) });
        card.Add(newMark);
        Add(card);

        // The sound of the selected piece is skipped while the one before is still being put down.
        Add(new ButtonClickSoundEffector());
        this.Get<HitArea>().Pressed.Subscribe(at => Pressed?.Invoke(at));
    }

    public Action<Pointing>? Pressed { get; init; }

    /// <summary>A single piece shows no number.</summary>
    public int Count
    {
        set
        {
            number.Text = $"{value}";
            count.Active = value > 1;
        }
    }

    public bool IsNew
    {
        set => newMark.Active = value;
    }

    /// <summary>Its words don't come before its picture.</summary>
    protected override void Draw(Painter painter)
    {
        base.Draw(painter);
        if (!goods.IsPainted)
            painter.Opacity *= Canvas.Unseen;
    }

    protected override void StateChanged()
    {
        if (IsActive)
            card.ScaleTo(IsPressed ? PressedScale : 1, .05f).InRealTime();
    }
}
