using Engine;

namespace Brambleway;

/// <summary>A bar with a knob. A click or a drag anywhere on it moves the knob there, in steps.</summary>
public sealed class Slider : Layers
{
    private const float KnobSize = 76;
    private const int Steps = 20;

    private readonly Progress bar = new(0, Theme.Pay);
    private readonly Drawing knob = new("Knob", KnobSize, KnobSize, static (pen, box) => pen.Slab(box, KnobSize / 2, Theme.Paper, 7));

    public Slider(string name, float width)
        : base(name)
    {
        (Width, Height) = (width, Gaps.Touch);
        bar.Pin = Pin.Left;
        bar.Width = width;
        var area = Add(new HitArea { ClickableWhen = static () => true });
        area.Pressed.Subscribe(Follow);
        area.Dragged.Subscribe(Follow);
        area.Released.Subscribe(_ => Released?.Invoke());
        Add(bar);
        Add(knob);
        Value = 0;
    }

    /// <summary>Called for each step that the player moves it.</summary>
    public Action<float>? Changed { get; set; }

    public Action? Released { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            bar.Value = field;
            knob.AnchoredPosition = new((field - .5f) * Way, 0);
        }
    }

    private float Way => SizeDelta.X - KnobSize;

    private void Follow(Pointing at)
    {
        var place = Math.Clamp(FromWorld(at.Point).X / Way + .5f, 0, 1);
        var value = MathF.Round(place * Steps) / Steps;
        if (value == Value)
            return;
        Value = value;
        Changed?.Invoke(value);
    }
}
