using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>The sign and the words on a <see cref="Button"/>, and how they share its width.</summary>
internal sealed class ButtonContent : Row
{
    /// <summary>The least room on both sides of the words, and the sign's size, as shares of the words' size.</summary>
    private const float Margin = .5f;
    private const float SignSize = 1.35f;

    /// <summary>The room on both sides of words that fit between, if need be in a smaller size.</summary>
    private const float WideMargin = .65f;

    /// <summary>Where the sign is smaller to leave the words their width.</summary>
    private const float TightSignSize = .85f;

    private readonly Icon? icon;

    /// <summary>From the middle of the button up to that of its face.</summary>
    private float lift;
    private bool isTight;
    private float margin = Margin;

    public ButtonContent(string words, Action<Pen>? sign)
        : base("Content")
    {
        Label = new("Words", words) { Wraps = false, Smallest = FontSize.Least, Active = words != "" };
        icon = sign == null ? null : new(sign);
        Gap = Gaps.S;
        Children = icon == null ? [Label] : [icon, Label];
    }

    public Label Label { get; }

    public string Words
    {
        get => Label.Text;
        set
        {
            Label.Text = value;
            Label.Active = value != "";
        }
    }

    public float TextSize
    {
        get => Label.TextSize;
        set
        {
            Label.TextSize = value;
            Arrange();
        }
    }

    public Action<Pen> Sign { set => icon!.Sign = value; }

    public bool ShowsSign { set => icon!.Active = value; }

    public float SignOpacity { set => icon?.Opacity = value; }

    public Element FirstLine
    {
        set
        {
            value.Floats = true;
            value.Pin = new(.5f, 1, 0, -10);
            Add(value);
            Pad = new(0, 0, 0, value.Height);
        }
    }

    public Element SecondLine
    {
        set
        {
            value.Floats = true;
            value.Pin = new(.5f, 0, 0, 4);
            Add(value);
            Pad = new(0, value.Height, 0, 0);
        }
    }

    /// <summary>
    /// The size of a button around it. One whose sign is smaller or hidden still asks for the width of a usual one, which returns once it has
    /// room.
    /// </summary>
    public Vector2 ButtonSize
    {
        get
        {
            var width = isTight
                ? Label.PreferredSize(float.PositiveInfinity).X + Gaps.S + TextSize * SignSize
                : PreferredSize(float.PositiveInfinity).X;
            return new(width + TextSize * 1.9f, MathF.Max(Gaps.Touch, TextSize * 2.6f));
        }
    }

    /// <inheritdoc cref="Button.FitContent"/>
    public void Fit(float room, bool hasSign)
    {
        var words = Label.PreferredSize(float.PositiveInfinity).X;
        var least = words * FontSize.Least / TextSize;
        var before = (isTight, margin);
        isTight = hasSign && words + Gaps.S + TextSize * (SignSize + WideMargin * 2) > room;
        ShowsSign = hasSign && (!isTight || least + Gaps.S + TextSize * (TightSignSize + WideMargin * 2) <= room);
        margin = Math.Clamp((room - least) / TextSize / 2, Margin, WideMargin);
        if ((isTight, margin) != before)
            Arrange();
    }

    /// <summary>Follows the button's face, which sinks while it is pressed.</summary>
    public void LiftTo(float height, bool isSmooth)
    {
        lift = height;
        if (isSmooth)
            this.AnchoredYTo(lift, .05f).InRealTime();
        else
            AnchoredPosition = AnchoredPosition with { Y = lift };
    }

    private void Arrange()
    {
        var side = TextSize * margin;
        Inset = new(side, Button.Lip / 2 + lift, side, Button.Lip / 2 - lift);
        if (icon != null)
            icon.Width = icon.Height = TextSize * (isTight ? TightSignSize : SignSize);
    }
}
