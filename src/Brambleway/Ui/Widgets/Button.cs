using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A button with text, an icon, or both. Its colour shows what a tap costs; see <see cref="Theme"/>.</summary>
public sealed class Button : Touchable
{
    internal const float Lip = 12;
    private const float LowLip = 6;

    private readonly Surface surface;
    private readonly ButtonContent content;
    private (Action<Pen> OnPale, Action<Pen> OnColor)? signs;

    public Button(string name, string words, SKColor color, Action<Pen>? icon = null)
        : base(name)
    {
        surface = new(this);
        content = new(words, icon);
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
    public Label Label => content.Label;

    public string Words { get => content.Words; set => content.Words = value; }

    public Action<Pen> Sign
    {
        set
        {
            signs = null;
            content.Sign = value;
        }
    }

    /// <summary>Hides the sign while it does not apply.</summary>
    public bool ShowsSign { set => content.ShowsSign = value; }

    /// <summary>
    /// Where the words need the width, the sign becomes smaller. If even that has no room, it is hidden. The words become smaller before the
    /// room beside them does.
    /// </summary>
    public void FitContent(bool hasSign) => content.Fit(Width, hasSign);

    /// <summary>A line above the words, for example what happens for the price that they name.</summary>
    public Element FirstLine { set => content.FirstLine = value; }

    /// <summary>A line below the words.</summary>
    public Element SecondLine { init => content.SecondLine = value; }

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

    public float TextSize { get => content.TextSize; set => content.TextSize = value; }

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

    protected override Vector2 Measure(float room) => content.ButtonSize;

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
        Label.Color = isOff ? Theme.Hint : Ink;
        Label.Rim = isOff || IsUnaffordable || IsQuiet || IsPale ? default : Color.Line();
        ShowSign();
        content.SignOpacity = isOff ? .75f : 1;
        content.LiftTo(lip / 2 - down, isSmooth: IsActive);
    }

    private void ShowSign()
    {
        if (signs is { } both)
            content.Sign = IsQuiet || IsUnaffordable || IsPale ? both.OnPale : both.OnColor;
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
