/*
 * Draws a tab whose look follows from three flags: chosen, on the rail, and always named. Each
 * flag's setter stores its value first and then calls Show, which works out label, icon, badge and
 * surface from all three. Tabs sets IsChosen when the choice changes, and the other two in each
 * layout pass. SizeDelta holds how far an unchosen tab stands back, and Tabs reads it again to
 * place tabs on the rail.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>One of the <see cref="Tabs"/>.</summary>
internal sealed class Tab : Touchable
{
    private const float Rise = 24;
    private const float IconSize = 72;

    private readonly Surface surface;
    private readonly Icon icon;
    private readonly Label label;

    public Tab(string name, Action<Pen> icon)
        : base(name)
    {
        surface = new(this);
        this.icon = new(icon, IconSize);
        label = new("Name", name, FontSize.Small + 2) { Wraps = false };
        Add(this.icon);
        Add(new ButtonClickSoundEffector());
        Add(label);
        Add(Badge);
        Pivot = new(.5f, 0);
        // The setter has no check for an equal value, so this gives the first look although false
        // is the default. It needs the label, icon and surface made above.
        IsChosen = false;
    }

    public Badge Badge { get; } = new(0);

    /// <summary>It is on the left of the page, with its name beside its icon.</summary>
    public bool IsOnRail
    {
        get;
        set
        {
            // Tabs sets this in each layout pass, so an equal value must not run Show again.
            if (field == value)
                return;
            field = value;
            Show();
        }
    }

    /// <summary>Shows its name also when it isn't chosen.</summary>
    public bool IsAlwaysNamed
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Show();
        }
    }

    /// <summary>The opacity of its icon while it isn't chosen.</summary>
    public float PaleIcon
    {
        get;
        set
        {
            field = value;
            icon.Opacity = IsChosen ? 1 : value;
        }
    } = 1;

    public bool IsChosen
    {
        get;
        set
        {
            field = value;
            Show();
            // An unchosen tab gets -24. In a row that lowers its height; on the rail Tabs.Place
            // turns it into an indent, 24 further right and 24 narrower.
            var size = new Vector2(0, value ? 0 : -Rise);
            var opacity = value ? 1 : PaleIcon;
            if (IsActive)
            {
                this.SizeTo(size, value ? .2f : .08f).InRealTime();
                icon.FadeTo(opacity, value ? .2f : .1f).InRealTime();
            }
            else
            {
                SizeDelta = size;
                icon.Opacity = opacity;
            }
        }
    }

    protected override void Draw(Painter painter) => surface.Draw(painter);

    protected override Vector2 Measure(float room) => default;

    private void Show()
    {
        var isChosen = IsChosen;
        var isOnRail = IsOnRail;
        // With five tabs in a row 1000 wide, 1000 is less than 5 * 260, so only the chosen one is
        // named.
        var isNamed = label.Active = isChosen || isOnRail || IsAlwaysNamed;

        // Where all show their names, none moves when another is chosen.
        Grow = isChosen && !IsAlwaysNamed ? 1.55f : 1;
        label.Color = isChosen ? Theme.Text : Theme.Hint;
        if (isOnRail)
        {
            icon.Pin = new(0, .5f, Gaps.M);
            label.Align = 0;
            label.TextSize = FontSize.Label;
            label.Inset = new(IconSize + 2 * Gaps.M - 6, 0, Gaps.M, 0);
        }
        else
        {
            icon.Pin = new(.5f, .5f, 0, isNamed ? 20 : 0);
            label.Align = .5f;
            label.TextSize = FontSize.Small + 2;
            label.Pin = new(.5f, 0, 0, 7);
            label.Wide = true;
            label.SizeDelta = new(-24, 40);
        }
        icon.Scale = new(isNamed && !isChosen && !isOnRail ? .8f : 1);
        Badge.Pin = isOnRail ? new(0, 1, -4, 4) : new(1, 1, 4, 4);
        // The name holds both flags that Paint receives, and the lambda captures the local copies,
        // so a later painting still matches its name.
        surface.Set($"Tab {isChosen} {isOnRail}", (pen, box) => Paint(pen, box, isChosen, isOnRail));
    }

    private static void Paint(Pen pen, SKRect box, bool isChosen, bool isOnRail)
    {
        var tone = isChosen ? Theme.Page : Theme.Page.Shade(.1f).Mix(Tone.Coral, .16f);

        // Its body goes on behind the page, and the chosen tab covers the page's line.
        var cover = isChosen ? 3 : -1;
        using var path = Bodies.Round(isOnRail ? box with { Right = box.Right + 60 } : box with { Bottom = box.Bottom + 60 }, 34);
        // The body reaches 60 past the box, so its far corners of radius 34 fall outside this
        // clip. The chosen tab is cut 3 beyond the box, the others 1 before its end.
        pen.Canvas.ClipRect(isOnRail
            ? new(box.Left - 30, box.Top - 10, box.Right + cover, box.Bottom + 10)
            : new(box.Left - 10, box.Top - 30, box.Right + 10, box.Bottom + cover));
        pen.Fill(path, tone.Light(.4f), tone);
        pen.Edge(path);
        pen.Line(path, Theme.Page.Line(), 4);
    }
}
