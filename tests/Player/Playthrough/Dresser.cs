/*
 * Keeps seated pets dressed: one errand visits the costume shop from level 3 on, to make yarn and
 * buy what can be paid, and the other puts an owned costume on a pet that wears none. They are
 * linked through the state of the game alone, as a costume bought by the first can make a pet due
 * for the second.
 */
using Brambleway;

namespace Player;

/// <summary>Spins fur balls into yarn, buys costumes and puts them on.</summary>
public sealed class Dresser(ScenePlayer play, Hand hand, Shopper shopper)
{
    public Errand[] Errands =>
    [
        new("Costume shop", () => play.Get<User.LevelPersistence>().Value >= 3, VisitShop, RestSeconds: 660),
        new("Dress", () => Undressed != null, Dress, RestSeconds: 60),
    ];

    private Costume Costumes => play.Get<Costume>();

    /// <summary>A seated pet that wears nothing although it has a costume.</summary>
    private PetGameObject? Undressed => play.Get<PetAttacher>().Attached.FirstOrDefault(pet =>
        pet is { Costumes: null or [], Status: Pet.Status.Idle, IsPicnicTipBalloonShowing: false }
        && play.Get<BreedScriptableDictionary>().Get(pet.Breed).CostumeIds.Any(Costumes.IsOwn));

    private void VisitShop()
    {
        var shop = play.Get<CostumeShop>().Object;
        hand.Tap(nameof(CostumeShopButton));
        if (play.Get<MakeYarnResultPopUp>().IsShowing)
            hand.Tap("ClaimButton");
        if (shop.FindActive("MakeButton") is { } make)
            hand.Tap(make);
        // The rows are fixed before the first purchase, but the filter below runs lazily, so
        // CanPay is asked about a row only after the earlier ones were bought.
        var offers = shop.GetBelow<ShopRow>().Where(row => row.Card.Name.StartsWith("Costume", StringComparison.Ordinal)).ToArray();
        foreach (var row in offers.Where(shopper.CanPay))
            hand.Tap(row.Card.Button);
    }

    private void Dress()
    {
        // Picked once and kept, as the property searches anew on each read and might give another
        // pet after the journey.
        var pet = Undressed!;
        hand.Travel(Areas.Id.My);
        hand.Tap(pet.GetTouchCollider().Object);
        hand.Tap(nameof(PetIdleChangeCostumeButton));
        var owned = play.Get<Closet>().Object.GetBelow<CostumeElement>()
            .FirstOrDefault(element => element.CostumeId is { } id && Costumes.IsOwn(id));
        hand.Tap(owned?.Object ?? throw new CoveredException("the closet"));
    }
}
