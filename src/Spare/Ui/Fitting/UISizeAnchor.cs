using System.Numerics;
using Engine;

namespace Vesk.UI;

/// <summary>
/// Stretches its element until one of its corners lies on a corner of another element; the opposite one stays. Corners run
/// from (0, 0), the lower left, to (1, 1).
/// </summary>
public sealed class UISizeAnchor(Element target, Vector2 targetAnchor, Vector2 myAnchor) : Component
{
    private const float FirstPause = .01f;
    private const float Pause = .1f;

    private Vector2 originPosition;
    private Vector2 originSize;

    /// <summary>Moves the corner away from that of the other element.</summary>
    public Vector2 Adjust { get; init; }

    /// <summary>Follows the other element while it is enabled.</summary>
    public bool UpdateOnEnable { get; init; }

    public void UpdateSizeAnchor()
    {
        var element = (Element)Object;
        element.AnchoredPosition = originPosition;
        element.SizeDelta = originSize;
        var fixedCorner = element.Parent!.FromWorld(CornerOf(element, Vector2.One - myAnchor));
        var corner = element.Parent.FromWorld(CornerOf(target, targetAnchor)) + Adjust;
        var size = Vector2.Abs(corner - fixedCorner);
        element.SizeDelta += size / element.Scale - element.Size;
        element.Position = Vector2.Min(corner, fixedCorner) + element.Pivot * size;
    }

    protected override void Created()
    {
        var element = (Element)Object;
        originPosition = element.AnchoredPosition;
        originSize = element.SizeDelta;
    }

    protected override void Enabled()
    {
        if (UpdateOnEnable)
            StartRoutine(Follow());
    }

    private IEnumerable<Wait> Follow()
    {
        yield return Wait.RealSeconds(FirstPause);
        while (true)
        {
            UpdateSizeAnchor();
            yield return Wait.RealSeconds(Pause);
        }
    }

    private static Vector2 CornerOf(Element element, Vector2 anchor) =>
        Vector2.Transform((anchor - element.Pivot) * element.Size, element.ToWorld);
}
