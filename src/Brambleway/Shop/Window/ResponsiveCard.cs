using System.Numerics;

namespace Brambleway;

/// <summary>Where this card is so wide that its picture would be lost in the frame, the picture stands beside the rest.</summary>
public sealed class ResponsiveCard(float pictureHeight) : UprightCard(pictureHeight)
{
    /// <summary>How wide the frame may be above the rest, in heights.</summary>
    public float WidestFrame { get; init; } = 2.6f;

    protected override Vector2 MeasureChildren(float room)
    {
        if (!IsPictureBeside(room))
            return base.MeasureChildren(room);
        var half = (room - Gaps.M) / 2;
        var sale = Details.PreferredSize(half).Y + Gap + ButtonHeight;
        return new(room, MathF.Max(Picture.PreferredSize(half).Y, sale));
    }

    protected override Vector2 Place(Vector2 inner)
    {
        if (!IsPictureBeside(inner.X))
            return base.Place(inner);
        var half = (inner.X - Gaps.M) / 2;
        var right = half + Gaps.M;
        var words = Details.PreferredSize(half).Y;
        var top = (inner.Y - words - Gap - ButtonHeight) / 2;
        Place(Picture, 0, 0, new(half, inner.Y));
        Place(Details, right, top, new(half, words));
        if (Facts.Parent == Picture)
            Facts.AnchoredPosition = new((half - Facts.PreferredSize(half).X) / 2 + 4, -6);
        var button = Buttons.PreferredSize(half);
        Place(Buttons, right + (half - button.X) / 2, top + words + Gap, button);
        return inner;
    }

    private bool IsPictureBeside(float room) => float.IsFinite(room) && room > Picture.PreferredSize(0).Y * WidestFrame;
}
