using System.Numerics;
using Art;
using Brambleway;
using Engine;
using Vesk.Localize;

namespace Vesk.Tutorial;

/// <summary>A guide with a caption that names its gesture.</summary>
public sealed class TwoFrameFingerRotateDesGoTouchGuide : TwoFrameFingerRotateTouchGuide
{
    private const float PopSeconds = .25f;

    private readonly GuideBubble caption = new("Description") { Active = false };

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

    public Vector2 DescriptionSize => caption.Active ? caption.Size : default;

    /// <summary>Captions the gesture that plays, with the general words of its type unless others are given.</summary>
    public void Describe(DesType type, Language.Id? words = null, Language.Id? remark = null, Mood? mood = Mood.Calm)
    {
        Description = type;
        caption.Active = type != DesType.None;
        if (caption.Active)
        {
            caption.Words = (words ?? WordOf(type)).Text();
            caption.Remark = remark;
            caption.Mood = mood;
        }
    }

    /// <summary>Both are design units from the start of the gesture; the caption's tail points at the subject, if there is one.</summary>
    public void PlaceDescription(Vector2 localPos, Area? subject)
    {
        if (!caption.Active)
            return;
        caption.AnchoredPosition = localPos;
        caption.Scale = new(.7f);
        caption.Opacity = 0;
        caption.PointAt(subject is { } area ? Area.Around(area.Middle - localPos, area.Size) : null);
        caption.ScaleTo(1, PopSeconds).By(PopTweens.Curve).InRealTime();
        caption.FadeTo(1, PopSeconds).InRealTime();
    }

    public override void StopGuide()
    {
        base.StopGuide();
        Describe(DesType.None);
    }

    protected override void Created()
    {
        base.Created();
        Guide.Add(caption);
        caption.SiblingIndex = Tip.SiblingIndex;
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
