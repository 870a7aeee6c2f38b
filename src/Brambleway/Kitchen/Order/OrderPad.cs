/*
 * Draws up the order when the kitchen's transit event arrives, and keeps it until the next one for
 * other components to read. The handler sets the guest, then the recipe, then the toppings, and
 * only then hands itself to the sheet, which reads them back. Cone, cream, making time and message
 * are views of the one recipe, so they change together. Before the first event the recipe is empty
 * and there is no guest, so Breed and GuestName can't be read yet.
 */
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>The order of the current visit, shown on a pad at the first station.</summary>
public sealed class OrderPad(OrderSheet sheet) : Component
{
    private const int MostToppings = 4;
    private const int LastLevelWithEasyAmounts = 3;
    private const float ShowDelay = .33f;

    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly ToppingScriptableDictionary toppingDic = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly OrderLines lines = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;

    public static IceCream TutorialIceCream => Recipes.Tutorial;

    public IceCream Recipe { get; private set; } = new(null, null);

    public IReadOnlyList<ToppingsInfo> Toppings { get; private set; } = [];

    /// <summary>The guest of the current or the last visit.</summary>
    public IGuest Guest { get; private set; } = null!;

    public BreedScriptableDictionary.Value Breed => breedDic.Get(Guest.Breed);

    /// <summary>Markup: the nickname of a pet that has one, or the name of the breed.</summary>
    public string GuestName => Guest.NickName is { Length: > 0 } nickName ? Markup.Escape(nickName) : Breed.Name.Text();

    public ConeScriptableDictionary.Key? Cone => Recipe.Cone;

    public IceCreamScriptableDictionary.Key? Cream => Recipe.Flavor;

    public int MakingTime => Recipe.MakingTimeSeconds;

    public IceCream.OrderType OrderType => Recipe.Type;

    public string OrderMessage => Recipe.OrderPostItMessage is { } note ? language.GetTranslated(note) : "";

    /// <summary>0 for a topping that is not ordered.</summary>
    public int AmountOf(ToppingScriptableDictionary.Key topping) => Toppings.FirstOrDefault(info => info.Topping == topping)?.Amount ?? 0;

    protected override void Created() => Own(kitchenTransitSubject.Stream.Subscribe(OnKitchenTransit));

    private void OnKitchenTransit(Kitchen.TransitSubject.Event visit)
    {
        Guest = visit.Guest;
        // A guest with a wish of its own gets exactly that; for others the breed draws a recipe.
        // Breed looks up the Guest, which must therefore be set first.
        Recipe = Guest.WantIceCream ?? Breed.GetRandomOrderIceCream(random);
        // The amounts are drawn once and stored, so that the pad, the stickers and the overlay
        // agree for the whole visit. Toppings after the fourth are dropped.
        Toppings = [.. Recipe.Toppings.Take(MostToppings).Select(topping => new ToppingsInfo(topping, DrawAmount(topping)))];
        sheet.Show(this, lines, lines.PadLanguage);

        // Not 0: the sheet is painted while it waits.
        sheet.Opacity = Canvas.Unseen;
        sheet.FadeTo(1, .2f).After(ShowDelay);
        Object.Position = Object.Position with { Y = 2.67f };
        Object.MoveYTo(2.17f, .45f).After(ShowDelay);
    }

    /// <summary>
    /// The welcome tutorial has a fixed amount. Otherwise isPro is false up to level 3 and true
    /// from level 4.
    /// </summary>
    private int DrawAmount(ToppingScriptableDictionary.Key topping) =>
        tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome)
            ? TutorialSteps.Sprinkles
            : toppingDic.Get(topping).GetRandomAddAmount(random, isPro: level.Value > LastLevelWithEasyAmounts);

    public sealed record ToppingsInfo(ToppingScriptableDictionary.Key Topping, int Amount);
}
