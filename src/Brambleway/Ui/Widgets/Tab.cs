using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>One of the <see cref="Tabs"/>.</summary>
internal sealed class Tab : Touchable
{
    private const float Rise = 24;

    private readonly Surface surface;
    private readonly Icon icon;
    private readonly Label label;
    private readonly bool alwaysNamed;

    public Tab(string name, Action<Pen> icon, bool alwaysNamed)
        : base(name)
    {
        this.alwaysNamed = alwaysNamed;
        surface = new(this);
        this.icon = new(icon, 72);
        label = new("Name", name, FontSize.Small + 2) { Wraps = false, Pin = new(.5f, 0, 0, 7), Wide = true, SizeDelta = new(-24, 40) };
        Add(this.icon);
        Add(new ButtonClickSoundEffector());
        Add(label);
        Add(Badge);
        Pivot = new(.5f, 0);
        IsChosen = false;
    }

    public Badge Badge { get; } = new(0) { Pin = new(1, 1, 4, 4) };

    public bool IsChosen
    {
        get;
        set
        {
            field = value;
            Grow = value ? 1.55f : 1;
            var isNamed = label.Active = value || alwaysNamed;
            label.Color = value ? Theme.Text : Theme.Hint;
            icon.AnchoredPosition = new(0, isNamed ? 20 : 0);
            icon.Scale = new(isNamed && !value ? .8f : 1);
            surface.Set($"Tab {value}", (pen, box) => Paint(pen, box, value));
            if (IsActive)
                this.SizeTo(new(0, value ? 0 : -Rise), .1f).InRealTime();
            else
                SizeDelta = new(0, value ? 0 : -Rise);
        }
    }

    protected override void Draw(Painter painter) => surface.Draw(painter);

    protected override Vector2 Measure(float room) => default;

    private static void Paint(Pen pen, SKRect box, bool isChosen)
    {
        var tone = isChosen ? Theme.Page : Theme.Page.Shade(.1f).Mix(Tone.Coral, .16f);
        using var path = Bodies.Round(box with { Bottom = box.Bottom + 60 }, 34);

        // The chosen tab covers the page's line.
        pen.Canvas.ClipRect(new(box.Left - 10, box.Top - 30, box.Right + 10, box.Bottom + (isChosen ? 3 : -1)));
        pen.Fill(path, tone.Light(.4f), tone);
        pen.Edge(path);
        pen.Line(path, Theme.Page.Line(), 4);
    }
}
