using System.Numerics;
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>A hand that swipes to the left again and again while it is active, with words.</summary>
public sealed class SwipeHint : Element
{
    /// <summary>World units to each side: a copy of the gesture pulls the whole tape off, in any window.</summary>
    private const float Reach = 1.6f;

    /// <summary>Before each gesture, and before the words.</summary>
    private const float Interval = .3f;

    private readonly Card caption = new("Caption")
    {
        Wide = false,
        Tall = false,
        IsTouchable = false,
        AnchoredPosition = new(0, 280),
        Children = [new Row { Pad = new(Gaps.M, 0), Children = [new Label("Words", Language.Id.PullTheTape.Text(), FontSize.Heading) { Wraps = false }] }],
    };

    public SwipeHint()
        : base("TouchGuide")
    {
        (Width, Height) = (0, 0);
        var guide = Add(new TwoFrameFingerRotateDesGoTouchGuide { HasArrow = false });
        Add(caption);
        Add(new Swiping(guide, caption));
    }

    private sealed class Swiping(TouchGuide guide, Card caption) : Component
    {
        protected override void Enabled()
        {
            guide.PlayDragGuide(At(new(Reach, 0)), At(new(-Reach, .2f)), repeatInterval: Interval).InRealTime();
            caption.Opacity = 0;
            caption.FadeTo(1, .15f).After(Interval).InRealTime();
        }

        protected override void Disabled()
        {
            guide.StopTweens();
            caption.StopTweens();
        }

        private GuidePlace At(Vector2 point) => GuidePlace.World(Object.WorldPosition + point);
    }
}
