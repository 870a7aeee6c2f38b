using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Shows the <see cref="HoverName"/> of what the mouse rests on. A window in the shape of a phone shows none.</summary>
public sealed class HoverLabel : Component
{
    private const float DelaySeconds = .4f;
    private const float FadeSeconds = .1f;

    private readonly Label words = new("Words", size: FontSize.Small + 2) { Wraps = false };
    private readonly Card plate = new("Plate") { Wide = false, Tall = false, IsTouchable = false, Active = false };

    private HitArea? hovered;
    private double hoveredSince;

    private Vector2 pointer;

    /// <summary>Where the mouse clicked, or where a thing came under it. The name only shows when the mouse moves.</summary>
    private Vector2 restsAt;

    private Element Screen => (Element)Object;

    protected override void Created()
    {
        plate.Add(new Row { Pad = new(Gaps.S, 0), Children = [words] });
        Object.Add(plate);
    }

    protected override void Updated(float seconds)
    {
        var input = Stage.Input;
        var now = Stage.Clocks.Real.Seconds;
        var isClicking = input.Down.Count > 0;
        if (isClicking || (input.Hovered != hovered && input.Pointer == pointer))
            restsAt = input.Pointer;
        pointer = input.Pointer;
        if (isClicking || input.Hovered != hovered)
        {
            hovered = input.Hovered;
            hoveredSince = now;
            plate.Active = false;
        }
        else if (!plate.Active && Stage.View.IsLandscape && now - hoveredSince >= DelaySeconds && input.Pointer != restsAt
            && hovered?.Object.TryGet<HoverName>() is { Text: not "" } name)
        {
            ShowAt((Element)hovered.Object, name.Text);
        }
    }

    /// <summary>Below the icon, or above one at the lower edge of the window.</summary>
    private void ShowAt(Element icon, string name)
    {
        words.Text = name;
        plate.Active = true;
        var window = Screen.Area;
        var half = plate.Size / 2;
        var target = icon.WorldArea;
        var lowerLeft = Screen.FromWorld(new(target.Left, target.Bottom));
        var upperRight = Screen.FromWorld(new(target.Right, target.Top));
        var y = lowerLeft.Y - Gaps.S - half.Y;
        if (y - half.Y < window.Bottom)
            y = upperRight.Y + Gaps.S + half.Y;
        var farthest = window.Right - Gaps.M - half.X;
        plate.AnchoredPosition = new(Math.Clamp((lowerLeft.X + upperRight.X) / 2, -farthest, farthest), y);
        plate.Opacity = 0;
        plate.FadeTo(1, FadeSeconds).InRealTime();
    }
}
