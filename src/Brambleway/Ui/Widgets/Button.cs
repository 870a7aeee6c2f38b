using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A button with text, an icon, or both. Its colour shows what a tap costs; see <see cref="Theme"/>.</summary>
public sealed class Button : Touchable
{
    private const float Lip = 12;
    private const float LowLip = 6;

    /// <summary>The least room on both sides of the words, and the sign's size, as shares of the words' size.</summary>
    private const float Margin = .5f;
    private const float SignSize = 1.35f;

    /// <summary>The room on both sides of words that fit between, if need be in a smaller size.</summary>
    private const float WideMargin = .65f;

    /// <summary>Where the sign is smaller to leave the words their width.</summary>
    private const float TightSignSize = .85f;

    private readonly Surface surface;
    private readonly Icon? icon;
    private readonly Label label;
    private readonly Row content;
    private (Action<Pen> OnPale, Action<Pen> OnColor)? signs;

    /// <summary>From the middle of the button up to that of its face.</summary>
    private float lift;
    private bool isTight;
    private float margin = Margin;

    public Button(string name, string words, SKColor color, Action<Pen>? icon = null)
        : base(name)
    {
        surface = new(this);
        label = new("Words", words) { Wraps = false, Smallest = FontSize.Least };
        this.icon = icon == null ? null : new(icon);
        content = new("Content") { Gap = Gaps.S, Children = this.icon == null ? [label] : [this.icon, label] };
        Add(content);
        Add(new ButtonClickSoundEffector());
        Wide = false;
        Tall = false;
        TextSize = FontSize.Label;
        Color = color;
    }

    public SKColor Color
    {
        get;
        set
        {
            field = value;
            StateChanged();
        }
    }

    /// <summary>For tweens of the words.</summary>
    public Label Label => label;

    public string Words
    {
        get => label.Text;
        set
        {
            label.Text = value;
            label.Active = value != "";
        }
    }

    public Action<Pen> Sign
    {
        set
        {
            signs = null;
            icon!.Sign = value;
        }
    }

    /// <summary>Hides the sign while it does not apply.</summary>
    public bool ShowsSign { set => icon!.Active = value; }

    /// <summary>
    /// Where the words need the width, the sign becomes smaller. If even that has no room, it is hidden. The words become smaller before the
    /// room beside them does.
    /// </summary>
    public void FitContent(bool hasSign)
    {
        var words = label.PreferredSize(float.PositiveInfinity).X;
        var least = words * FontSize.Least / TextSize;
        var before = (isTight, margin);
        isTight = hasSign && words + Gaps.S + TextSize * (SignSize + WideMargin * 2) > Width;
        ShowsSign = hasSign && (!isTight || least + Gaps.S + TextSize * (TightSignSize + WideMargin * 2) <= Width);
        margin = Math.Clamp((Width - least) / TextSize / 2, Margin, WideMargin);
        if ((isTight, margin) != before)
            ArrangeContent();
    }

    /// <summary>A line above the words, for example what happens for the price that they name.</summary>
    public Element FirstLine
    {
        set
        {
            value.Floats = true;
            value.Pin = new(.5f, 1, 0, -10);
            content.Add(value);
            content.Pad = new(0, 0, 0, value.Height);
        }
    }

    /// <summary>A line below the words.</summary>
    public Element SecondLine
    {
        init
        {
            value.Floats = true;
            value.Pin = new(.5f, 0, 0, 4);
            content.Add(value);
            content.Pad = new(0, value.Height, 0, 0);
        }
    }

    /// <summary>Flat and pale with a red-brown price: the player can't afford it. It still takes taps.</summary>
    public bool IsUnaffordable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            IsRefused = false;
            StateChanged();
        }
    }

    /// <summary>The price is bright red: the player has tried to pay it, and can't.</summary>
    public bool IsRefused
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            StateChanged();
        }
    }

    public float TextSize
    {
        get => label.TextSize;
        set
        {
            label.TextSize = value;
            label.Active = Words != "";
            ArrangeContent();
        }
    }

    /// <summary>Low and matt: for long lists, in which glossy buttons would outshine the goods.</summary>
    public bool IsLow
    {
        get;
        set
        {
            field = value;
            StateChanged();
        }
    }

    /// <summary>The colour while disabled.</summary>
    public SKColor OffColor
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            StateChanged();
        }
    } = Theme.Off;

    /// <summary>A button in the colour of a <see cref="Well"/> is secondary, and has plain dark text.</summary>
    private bool IsQuiet => Color == Theme.Hollow;

    /// <summary>In long lists, buttons are pale with dark words.</summary>
    private bool IsPale => IsLow && !IsQuiet;

    private SKColor Ink => (IsUnaffordable, IsQuiet, IsPale) switch
    {
        (true, _, _) => IsRefused ? Theme.NewsPlate : Theme.HighPrice,
        (_, true, _) => Theme.Text,
        (_, _, true) => Color.Line(),
        _ => Theme.Paper,
    };

    /// <summary>A currency may need a plate on a coloured button, and none on a price tag.</summary>
    public void SetSigns(Action<Pen> onPale, Action<Pen> onColor)
    {
        signs = (onPale, onColor);
        ShowSign();
    }

    /// <summary>For a key that does the same as a click.</summary>
    public void PressKey()
    {
        if (IsInteractable)
            Click();
    }

    /// <summary>A button whose sign is smaller or hidden still asks for the width of a usual one, which returns once it has room.</summary>
    protected override Vector2 Measure(float room)
    {
        var width = isTight
            ? label.PreferredSize(float.PositiveInfinity).X + Gaps.S + TextSize * SignSize
            : content.PreferredSize(float.PositiveInfinity).X;
        return new(width + TextSize * 1.9f, MathF.Max(Gaps.Touch, TextSize * 2.6f));
    }

    protected override void Draw(Painter painter) => surface.Draw(painter);

    protected override void HoverChanged() => StateChanged();

    protected override void StateChanged()
    {
        var isOff = !IsInteractable;
        var isFlat = isOff ? IsLow : IsUnaffordable;
        var raised = IsLow ? LowLip : Lip;
        var lip = isFlat ? 0 : raised;
        var down = IsPressed && !isFlat ? lip - 3 : 0;
        var color = IsPale ? Color.Mix(Theme.Paper, .5f) : Color;
        var face = IsUnaffordable ? Theme.Unaffordable : color;
        if (IsPressed)
            face = face.Shade(.14f);
        else if (IsHovered)
            face = face.Mix(Theme.Paper, .16f);
        var tone = isOff ? OffColor : face;
        surface.Set($"Button {tone} {down} {isOff} {lip}", (pen, box) => Paint(pen, box, tone, lip, down, isOff));
        label.Color = isOff ? Theme.Hint : Ink;
        label.Rim = isOff || IsUnaffordable || IsQuiet || IsPale ? default : Color.Line();
        ShowSign();
        if (icon != null)
            icon.Opacity = isOff ? .75f : 1;
        lift = lip / 2 - down;
        if (IsActive)
            content.AnchoredYTo(lift, .05f).InRealTime();
        else
            content.AnchoredPosition = content.AnchoredPosition with { Y = lift };
    }

    private void ArrangeContent()
    {
        var side = TextSize * margin;
        content.Inset = new(side, Lip / 2 + lift, side, Lip / 2 - lift);
        if (icon != null)
            icon.Width = icon.Height = TextSize * (isTight ? TightSignSize : SignSize);
    }

    private void ShowSign()
    {
        if (signs is { } both)
            icon!.Sign = IsQuiet || IsUnaffordable || IsPale ? both.OnPale : both.OnColor;
    }

    private static void Paint(Pen pen, SKRect box, SKColor tone, float lip, float down, bool isOff)
    {
        if (lip == 0)
        {
            pen.Plate(box, 40, tone);
            return;
        }
        var body = box with { Top = box.Top + down };
        var isLow = lip < Lip;
        pen.Slab(body, 40, tone, lip - down, line: isLow ? 3 : 4, shadow: isOff || isLow || down > 0 ? 0 : .24f);
    }
}
