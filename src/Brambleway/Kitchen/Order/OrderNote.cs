using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>
/// What the part-timer says about a new order: which ingredients the player has yet to buy. If there are none, it explains the
/// gauge of <see cref="WaitingGuest"/>, once.
/// </summary>
public sealed class OrderNote : Component
{
    private const float ShownSeconds = 6;
    private const float FadeSeconds = .2f;

    /// <summary>From the opening of the kitchen. The note comes with the guest's gauge, or not at all.</summary>
    private const float MostDelay = PatienceCountdown.StartDelay + .1f;

    /// <summary>It lies on the cupboards, clear of the order and of the stations, and hides the whole towel that hangs there.</summary>
    private const float BottomInLandscape = 138;

    /// <summary>Right below the price that the guest will pay.</summary>
    private const float TopInPhone = 316;

    /// <summary>More would not fit in a phone's window.</summary>
    private const int MostNames = 2;

    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly IceCreamPersistence ownedFlavors = null!;
    [Inject] private readonly ToppingPersistence ownedToppings = null!;
    [Inject] private readonly IceCreamScriptableDictionary flavorDic = null!;
    [Inject] private readonly ToppingScriptableDictionary toppingDic = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly KnowsPatiencePersistence knowsPatience = null!;
    [Inject] private readonly ConeStand.ConeSelectedSubject coneSelectedSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;

    private readonly GuideBubble bubble = new("Bubble") { Active = false };

    private bool mayCome;

    private IEnumerable<string> Missing =>
    [
        .. orderPad.Cream is { } flavor && !ownedFlavors.IsOwn(flavor)
            ? [language.GetTranslatedFlavorName(flavorDic.Get(flavor).Name)]
            : Array.Empty<string>(),
        .. orderPad.Toppings.Where(info => !ownedToppings.IsOwn(info.Topping)).Select(info => toppingDic.Get(info.Topping).Name.Text()),
    ];

    /// <summary>Whether it is shown, or may be in a moment.</summary>
    public bool NeedsRoom => mayCome || bubble.Active;

    public void ShowForOrder()
    {
        var missing = string.Join(" · ", Missing.Take(MostNames));
        if (missing != "")
        {
            Show(language.Compose(Language.Id.MissingForOrder, missing), Language.Id.DoWithout);
        }
        else if (!knowsPatience.Value)
        {
            knowsPatience.Value = true;
            Show(Language.Id.GuidePatience.Text(), remark: null);
        }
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
            bubble.Pin = new(.5f, 0, 0, Stage.View.IsLandscape ? BottomInLandscape : TopInPhone - bubble.Size.Y);
    }

    protected override void Created()
    {
        Object.Add(bubble);
        Own(kitchenTransitSubject.Stream.Subscribe(_ =>
        {
            mayCome = true;
            CallLater(() => mayCome = false, MostDelay);
        }));

        // It would cover the cone in the player's hand.
        Own(coneSelectedSubject.Stream.Subscribe(_ => Hide()));
    }

    private void Show(string words, Language.Id? remark)
    {
        bubble.Words = words;
        bubble.Remark = remark;
        bubble.Active = true;
        bubble.Opacity = 0;
        bubble.FadeTo(1, FadeSeconds).InRealTime();
        CallLater(Hide, ShownSeconds);
    }
}
