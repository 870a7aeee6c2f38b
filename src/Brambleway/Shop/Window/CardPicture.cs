using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>
/// The goods on a <see cref="ShopCard"/>, on their ground. In landscape, where cards are wide, they are larger than in a phone.
/// </summary>
public sealed class CardPicture : Layers
{
    private readonly CardStyle style;
    private readonly Well ground = new("Ground") { Color = Theme.Lawn };
    private readonly Layers goods = new("Goods");
    private readonly Layers marks = new("Marks");
    private readonly Icon padlock = new(Padlock, 60) { Name = "Lock", Pin = new(1, 1, -6, -6), Active = false };

    private readonly FactTag soldOut = new("SoldOut", new Label("Words", Language.Id.ShopSoldOut.Text(), FontSize.Small + 2) { Wraps = false });

    public CardPicture(CardStyle style)
        : base("Picture")
    {
        this.style = style;
        Tall = false;
        Grow = 1;
        foreach (var part in new Element[] { ground, goods, marks, padlock, soldOut })
            Add(part);
    }

    public SKColor Color { set => ground.Color = value; }

    /// <summary>Behind the goods. It doesn't move with them.</summary>
    public Element? Scenery
    {
        get;
        set
        {
            field?.Destroy();
            field = value;
            if (value == null)
                return;
            Add(value);
            value.SiblingIndex = goods.SiblingIndex;
        }
    }

    /// <summary>Fades the goods under a mark: they are sold out.</summary>
    public bool IsFaded
    {
        set
        {
            goods.Opacity = value ? .7f : 1;
            soldOut.Active = value;
        }
    }

    /// <summary>A padlock on the picture: the player's level is too low.</summary>
    public bool IsLocked { set => padlock.Active = value; }

    /// <summary>Room below the goods, for facts that hang there.</summary>
    public float Foot { set => goods.Inset = new(0, value, 0, 0); }

    public void Show(Element content) => goods.ReplaceChildren(content);

    /// <summary>Stars, stickers and glints, over the goods.</summary>
    public void SetMarks(params Element[] content) => marks.ReplaceChildren(content);

    /// <summary>The goods hop in a flash of stars.</summary>
    public void Celebrate()
    {
        goods.Punch(.22f, .45f, swings: 2).InRealTime();
        var burst = new Burst(Tone.Sun, 300) { Scale = new(.4f) };
        Add(burst);
        burst.ScaleTo(1.25f, .55f).InRealTime();
        burst.FadeTo(0, .3f).After(.3f).InRealTime().OnEnd(burst.Destroy);
    }

    protected override Vector2 Measure(float room) =>
        new(room, style.PictureHeight(Scene!.Stage.View, page: ((Element)Canvas.Over(this)!.Object).Height, width: room));

    /// <summary>On a pale ground, since the picture may be as golden as the padlock.</summary>
    private static void Padlock(Pen pen)
    {
        pen.Shape(Paths.Oval(0, 0, 46, 46), Theme.Paper, 4);
        pen.At(0, -2, 0, .64f, () => Icons.Lock(pen));
    }
}
