using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The part-timer's explanation of the gauge of <see cref="WaitingGuest"/>, shown to each player once.</summary>
public sealed class PatienceNote : Component
{
    private const float ShownSeconds = 6;
    private const float FadeSeconds = .2f;

    /// <summary>It lies on the cupboards, clear of the order and of the stations, and hides the whole towel that hangs there.</summary>
    private const float Bottom = 170;
    private const float BottomInLandscape = 138;

    [Inject] private readonly KnowsPatiencePersistence knowsPatience = null!;
    [Inject] private readonly ConeStand.ConeSelectedSubject coneSelectedSubject = null!;

    private readonly GuideBubble bubble = new("Bubble") { Active = false };

    public void ShowOnce()
    {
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
        if (bubble.Active)
            bubble.Pin = new(.5f, 0, 0, Stage.View.IsLandscape ? BottomInLandscape : Bottom);
    }

    protected override void Created()
    {
        Object.Add(bubble);

        // It would cover the cone in the player's hand.
        Own(coneSelectedSubject.Stream.Subscribe(_ => Hide()));
    }
}
