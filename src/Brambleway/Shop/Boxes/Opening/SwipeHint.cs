using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A hand that swipes to the left again and again while it is active, with a caption.</summary>
public sealed class SwipeHint : Element
{
    private const float Reach = 340;

    public SwipeHint()
        : base("TouchGuide")
    {
        (Width, Height) = (0, 0);
        Add(new Layers("Hand") { Width = 0, Height = 0, Components = [new Swiping()], Children = [new PointingHand()] });
        Add(new Label("Caption", Language.Id.PullTheTape.Text(), FontSize.Heading)
        {
            Width = 960,
            Height = 140,
            AnchoredPosition = new(0, -830),
            Color = Theme.Paper,
            Rim = Theme.Text,
        });
    }

    private sealed class Swiping : Component
    {
        private Element Hand => (Element)Object;

        protected override void Enabled() => StartRoutine(Repeat());

        private IEnumerable<Wait> Repeat()
        {
            Hand.StopMoves();
            Hand.Opacity = 0;
            while (true)
            {
                yield return Wait.RealSeconds(.3f);
                Hand.AnchoredPosition = new(Reach, 0);
                Hand.FadeTo(1, .15f).InRealTime();
                Hand.AnchoredTo(new(-Reach, 40), .9f).After(.25f).By(Easing.InOutSine).InRealTime();
                yield return Wait.RealSeconds(1.25f);
                Hand.FadeTo(0, .15f).InRealTime();
            }
        }
    }
}
