/*
 * Lays a fixed set of slices along the path from top over middle to bottom. Created makes them
 * hidden, so Paint and Order reach nothing before it has run. LateUpdated advances the time by
 * Speed and, while IsFlowing is true, arranges the slices anew, wherever the three points have
 * moved.
 */
using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// Draws the stream through three points as a chain of overlapping slices. They travel downwards and waver, so that the
/// stream flows.
/// </summary>
public sealed class CreamStream(SceneObject top, SceneObject middle, SceneObject bottom) : Component
{
    /// <summary>
    /// The last slice starts 26 times .19, or 4.94, from the top; a longer stream needs more slices
    /// to reach its end.
    /// </summary>
    private const int Slices = 28;
    private const float Spacing = .19f;
    private const float FlowSpeed = 4.2f;
    private const float Waver = .1f;
    private const float Waves = 1.5f;

    /// <summary>The width of the lower end, as a share of the stream's.</summary>
    private const float EndWidth = .45f;

    [Inject] private readonly KitchenSprites sprites = null!;

    private readonly List<(SceneObject Place, Picture Face, Picture Rim)> slices = [];
    private float time;

    public bool IsFlowing
    {
        get;
        set
        {
            field = value;
            // Arranged at once, since LateUpdated no longer does it after the flow ends and the
            // slices would stay visible.
            Arrange();
        }
    }

    public float Speed { get; set; } = 1;

    public int Order
    {
        set
        {
            foreach (var (_, face, rim) in slices)
            {
                face.Order = value;
                // Rims lie one order below the faces, so that no rim crosses a neighbouring
                // slice's face.
                rim.Order = value - 1;
            }
        }
    }

    public void Paint(Swirl swirl)
    {
        foreach (var (_, face, rim) in slices)
        {
            face.Sprite = sprites.Stream(swirl);
            rim.Sprite = sprites.StreamRim(swirl);
        }
    }

    protected override void Created()
    {
        for (var i = 0; i < Slices; i++)
        {
            var (face, rim) = (new Picture(), new Picture());
            var place = new SceneObject("Slice") { Active = false, Depth = i * .001f, Components = [face, rim] };
            Object.Add(place);
            slices.Add((place, face, rim));
        }
    }

    protected override void LateUpdated(float seconds)
    {
        time += seconds * Speed;
        if (IsFlowing)
            Arrange();
    }

    /// <summary>The first and the last slice stay on the ends; those that have passed the lower end are hidden.</summary>
    private void Arrange()
    {
        // The minimum keeps the division below from failing when the points meet, as after
        // DropRemainsToCone.
        var length = MathF.Max(Vector2.Distance(top.Position, bottom.Position), .01f);
        // After one Spacing each slice jumps back to where the one before it began, which looks
        // like endless flow: at time 1, 4.2 % .19 leaves .02.
        var travelled = time * FlowSpeed % Spacing;
        for (var i = 0; i < slices.Count; i++)
        {
            var place = slices[i].Place;
            var distance = travelled + (i - 1) * Spacing;
            place.Active = IsFlowing && distance < length + Spacing;
            var along = Math.Clamp(distance / length, 0, 1);
            var (sway, slope) = MathF.SinCos(time * 10.5f - along * length * Waves);
            // No sway for the first .5 below the top, then growing to .14 at 1.9.
            var reach = Waver * Math.Clamp(along * length - .5f, 0, 1.4f);
            place.Scale = new(Math.Clamp(EndWidth + (length - distance) * .5f, EndWidth, 1), 1);
            place.Position = PointAt(along) + new Vector2(sway * reach, 0);
            // The cosine gives the slope of the sway, so each slice tilts along the wave.
            place.Rotation = -float.RadiansToDegrees(slope * reach * Waves);
        }
    }

    private Vector2 PointAt(float along) => along < .5f
        ? Vector2.Lerp(top.Position, middle.Position, along * 2)
        : Vector2.Lerp(middle.Position, bottom.Position, along * 2 - 1);
}
