using System.Numerics;
using R3;

namespace Engine;

/// <summary>The base of sliders: a value that the player drags sideways.</summary>
public class Slidable : Layers
{
    public Slidable(string name)
        : base(name)
    {
        var area = Add(new HitArea { DragsAlong = Vector2.UnitX });
        area.Pressed.Subscribe(Follow);
        area.Dragged.Subscribe(Follow);
    }

    /// <summary>Called when the player has moved it, not when the game does.</summary>
    public Action<float>? Changed { get; set; }

    public bool IsInteractable { get; set; } = true;

    public float Least { get; init; }

    public float Most { get; init; } = 1;

    /// <summary>The step between values; 0 allows any.</summary>
    public float Step { get; init; }

    public float Value
    {
        get;
        set
        {
            value = Math.Clamp(value, Least, Most);
            if (field == value)
                return;
            field = value;
            ValueChanged();
        }
    }

    /// <summary>The value, normalised to 0 to 1.</summary>
    public float Share => (Value - Least) / (Most - Least);

    /// <summary>The distance from the element's edges to the ends of the track.</summary>
    protected virtual float Margin => 0;

    protected virtual void ValueChanged() { }

    private void Follow(Pointing at)
    {
        if (!IsInteractable)
            return;
        var share = (FromWorld(at.Point).X - Area.Left - Margin) / MathF.Max(1, Width - 2 * Margin);
        var value = Least + Math.Clamp(share, 0, 1) * (Most - Least);
        if (Step > 0)
            value = Least + MathF.Round((value - Least) / Step) * Step;
        var before = Value;
        Value = value;
        if (Value != before)
            Changed?.Invoke(Value);
    }
}
