using System.Numerics;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The part-timer's explanation of the gauge of <see cref="WaitingGuest"/>, shown to each player once.</summary>
public sealed class PatienceNote : Component
{
    private const float ShownSeconds = 6;
    private const float FadeSeconds = .2f;

    /// <summary>In a phone's window, it lies on the cupboards, clear of the order and of the stations.</summary>
    private static readonly Pin OnCupboards = new(.5f, 0, 0, 150);

    /// <summary>In a landscape window, it hangs below the gauge, which is in the status bar there.</summary>
    private const float TopBelowGauge = 186;

    [Inject] private readonly KnowsPatiencePersistence knowsPatience = null!;
    [Inject] private readonly ConeStand.ConeSelectedSubject coneSelectedSubject = null!;

    private readonly GuideBubble bubble = new("Bubble") { Active = false };
    private Element gauge = null!;

    public void ShowOnce(Element gauge)
    {
        this.gauge = gauge;
        if (knowsPatience.Value)
            return;
        knowsPatience.Value = true;
        bubble.Words = Language.Id.GuidePatience.Text();
        bubble.Active = true;
        bubble.Opacity = 0;
        bubble.FadeTo(1, FadeSeconds).InRealTime();
        CallLater(Hide, ShownSeconds);
    }

    public void Hide()
    {
        CancelCall(Hide);
        if (bubble.Active)
            bubble.FadeTo(0, FadeSeconds).InRealTime().OnEnd(() => bubble.Active = false);
    }

    protected override void Updated(float seconds)
    {
        if (!bubble.Active)
            return;
        if (!Stage.View.IsLandscape)
        {
            bubble.Pin = OnCupboards;
            bubble.PointAt(null);
            return;
        }
        var most = (((Element)Object).Width - bubble.Width) / 2 - Gaps.M;
        var x = MathF.Min(gauge.AnchoredPosition.X, most);
        bubble.Pin = new(.5f, 1, x, -TopBelowGauge);
        bubble.PointAt(Area.Around(new(gauge.AnchoredPosition.X - x, bubble.Height), Vector2.One));
    }

    protected override void Created()
    {
        Object.Add(bubble);

        // It would cover the cone in the player's hand.
        Own(coneSelectedSubject.Stream.Subscribe(_ => Hide()));
    }
}
