using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Where this card is so wide that its picture would be lost in the frame, the picture stands beside the rest.</summary>
public sealed class ResponsiveCard : UprightCard
{
    public ResponsiveCard(CardStyle style)
        : base(style)
    {
        Add(new NameFit());
    }

    /// <summary>How wide the frame may be above the rest, in heights.</summary>
    public float WidestFrame { get; init; } = 2.6f;

    /// <summary>Of the width, for a picture beside the rest.</summary>
    public float PictureShare { get; init; } = .5f;

    protected override Vector2 MeasureChildren(float room)
    {
        if (!IsPictureBeside(room))
            return base.MeasureChildren(room);
        var (left, right) = Widths(room);
        var sale = WordsHeight(right) + Gap + ButtonHeight;
        return new(room, MathF.Max(Picture.PreferredSize(left).Y, sale));
    }

    protected override Vector2 Place(Vector2 inner)
    {
        if (!IsPictureBeside(inner.X))
            return base.Place(inner);
        var (left, right) = Widths(inner.X);
        var start = left + Gaps.M;
        var words = WordsHeight(right);
        var top = (inner.Y - words - Gap - ButtonHeight) / 2;
        Place(Picture, 0, 0, new(left, inner.Y));
        Place(Details, start, top, new(right, words));
        if (Facts.Parent == Picture)
            Facts.AnchoredPosition = new((left - Facts.PreferredSize(left).X) / 2 + 4, -6);
        var button = Buttons.PreferredSize(right);
        Place(Buttons, start + (right - button.X) / 2, top + words + Gap, button);
        return inner;
    }

    private bool IsPictureBeside(float room) => float.IsFinite(room) && room > Picture.PreferredSize(0).Y * WidestFrame;

    private (float Picture, float Sale) Widths(float room)
    {
        var left = (room - Gaps.M) * PictureShare;
        return (left, room - Gaps.M - left);
    }

    /// <summary>That of the card beside this one if it has more to say, so that their names and buttons are level.</summary>
    private float WordsHeight(float width) => Parent!.Children.OfType<ResponsiveCard>().Max(card => card.Details.PreferredSize(width).Y);

    /// <summary>The name is larger beside the picture, where it has more room, and has line breaks only on a narrow card.</summary>
    private sealed class NameFit : Component
    {
        protected override void Updated(float seconds)
        {
            var card = (ResponsiveCard)Object;
            var isBeside = card.IsPictureBeside(card.Width - card.Pad.Left - card.Pad.Right);
            card.TitleLabel.TextSize = isBeside ? FontSize.Body + 2 : FontSize.Small + 2;
            card.TitleLabel.FitLineBreaks();
        }
    }
}
