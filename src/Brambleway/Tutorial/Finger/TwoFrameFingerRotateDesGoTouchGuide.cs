using System.Numerics;
using Brambleway;
using Vesk.Localize;

namespace Vesk.Tutorial;

/// <summary>A guide with a caption that names its gesture. The caption stays on the screen and clear of the hand.</summary>
public sealed class TwoFrameFingerRotateDesGoTouchGuide : TwoFrameFingerRotateTouchGuide
{
    private readonly GuideCaption caption = new("Description") { Active = false };
    private Vector2 localPos;

    public enum DesType
    {
        None = 0,
        Touch,
        SwipeLeft,
        SwipeRight,
        DragAndHold,
        TouchAndHold,
    }

    public DesType Description { get; private set; }

    /// <summary>Captions the gesture that plays, at an offset from its start in design units.</summary>
    public void Describe(DesType type, Vector2 offset)
    {
        (Description, localPos, caption.Active) = (type, offset, type != DesType.None);
        if (caption.Active)
            caption.Words = WordOf(type).Text();
    }

    public override void StopGuide()
    {
        base.StopGuide();
        Describe(DesType.None, default);
    }

    protected override void Created()
    {
        base.Created();
        Guide.Add(caption);
        caption.SiblingIndex = 0;
    }

    protected override void LateUpdated(float seconds)
    {
        base.LateUpdated(seconds);
        if (!caption.IsActive)
            return;
        var point = Screen.FromWorld(Guide.WorldPosition);
        var room = (Screen.Size - caption.Size) / 2 - new Vector2(Gaps.M);
        var offset = IsFromAbove ? localPos with { Y = MathF.Abs(localPos.Y) } : localPos;
        caption.AnchoredPosition = Vector2.Clamp(point + offset, -room, room) - point;
    }

    private static Language.Id WordOf(DesType type) => type switch
    {
        DesType.SwipeLeft => Language.Id.GuideDragLeft,
        DesType.SwipeRight => Language.Id.GuideDragRight,
        DesType.DragAndHold => Language.Id.GuideDragAndHold,
        DesType.TouchAndHold => Language.Id.GuidePressAndHold,
        _ => Language.Id.GuidePress,
    };
}
