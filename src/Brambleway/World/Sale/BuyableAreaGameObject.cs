/*
 * Offers an unbought yard for sale and clears its land once it is bought. A tap on the sign leads
 * through Offer and the dialog to Buy, which only asks YardSale to sell. The land changes in
 * OnContract, when the purchase is announced. Each such yard hears about the purchase of others
 * too, because that can move the frontier and changes the next price.
 */
using Art;
using Engine;
using Vesk.Isometric;
using Vesk.Localize;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>
/// A yard that can be bought while the player arranges the park, as soon as the rings inside its own are complete. It comes
/// with fences and grass.
/// </summary>
public sealed class BuyableAreaGameObject(
    Yard yard, SceneObject soil, SceneObject container, Lot lot, SaleSign saleSign, SceneObject props, SceneObject guideLines)
    : MyAreaGameObject(yard)
{
    [Inject] private readonly MyArea.ContractCompleteSubject myAreaContractCompleteSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject editorTransitSubject = null!;
    [Inject] private readonly DiscountRewardAdsDialog discountRewardAdsDialog = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly PlatformScreens screens = null!;
    [Inject] private readonly YardSale yardSale = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly YardFloors floors = null!;
    [Inject] private readonly SnowingPlayer weather = null!;

    /// <summary>
    /// Remembered from the last change of scene, so that a purchase can refresh the view without
    /// knowing where the player is.
    /// </summary>
    private bool isArranging;

    private bool IsOnFrontier => Yard.Ring <= MyArea.GetFrontierRing();

    private bool IsForSale => isArranging && !IsOwn() && IsOnFrontier;

    protected override void Created()
    {
        props.Active = IsOnFrontier;
        saleSign.OnClickComplete = Offer;
        Own(myAreaContractCompleteSubject.Stream.Subscribe(bought => OnContract(bought.Id)));
        Own(editorTransitSubject.Stream.Subscribe(_ => UpdateView(isArranging: true)));
        Own(worldTransitSubject.Stream.Subscribe(_ => UpdateView(isArranging: false)));
    }

    private void UpdateView(bool isArranging)
    {
        this.isArranging = isArranging;
        props.Active = IsOnFrontier;
        guideLines.Active = IsForSale;
        // The price depends on how many yards were bought, so it is read anew at each update.
        if (guideLines.Active)
            saleSign.Show(MyArea.GetOriginPrice());
        else
            saleSign.Hide();
    }

    private void Offer()
    {
        // Requests the plants as separate sprites while the player is still deciding, since Clear
        // needs them right after a purchase.
        lot.Prepare();
        floors.At(new((int)Yard.Center.X, (int)Yard.Center.Y)).PrepareSnow();
        // With the default settings the first yard costs 1500, or 1050 at the discount of 30
        // percent.
        discountRewardAdsDialog.Ask(
            new(
                new YardPicture(lot, weather.IsWinter ? GroundSnow.Grass : Tiles.ColorOf($"{Tile.Id.SummerGrass}", inSnow: false)),
                Language.Id.BuyYard.Text(),
                MyArea.GetOriginPrice(),
                MyArea.GetDiscountedPrice(),
                MyArea.GetDiscountPercentage())
            {
                Note = Language.Id.PlotIsCleared.Text(),
            },
            AdsPlacement.DiscountYard,
            Buy);
    }

    private void Buy(DiscountRewardAdsDialog.CompleteType type)
    {
        // A failed dialog sells nothing. Any result other than Fail and DiscountedPrice sells at
        // the full price.
        if (type != DiscountRewardAdsDialog.CompleteType.Fail)
            yardSale.Sell(Yard, isDiscounted: type == DiscountRewardAdsDialog.CompleteType.DiscountedPrice);
    }

    private void OnContract(MyArea.Id bought)
    {
        // Another yard was bought: this one may have reached the frontier, and its sign needs the
        // new price.
        if (bought != Yard.Id)
        {
            UpdateView(isArranging);
            return;
        }
        // Held until the confetti ends. The release hangs on the end of lot.Clear, so that
        // callback has to run.
        screens.HoldsBanners = true;
        guideLines.Active = false;
        soil.Active = true;
        saleSign.Leave();
        // The delay and duration equal those of the first plant in Lot.Clear, so the props shrink
        // together with it.
        props.ScaleTo(0, .1f).After(.4f);
        // Ends with the last plant: with ten of them, the last starts after .4 + 9 * .04 = .76
        // seconds and is gone at .86. A lot without plants calls back after .4 seconds.
        lot.Clear(onEnd: () =>
        {
            container.Active = false;
            Object.Add(YardConfetti.Build(Stage.SpriteCache, onEnd: () => screens.HoldsBanners = false));
        });

        // After the offer has closed: a toast over a dialog lies where the editor has its buttons.
        CallLater(() => toaster.ToastPositive(Language.Id.NowYourYard.Text()), 0);
        soundPlayer.PlayOneShotEffect(SoundId.Purchase);
        mainCamera.Show(Isometric.PositionOf(Yard.Center));
    }
}
