/*
 * Offers the costumes of the day, one row per slot, and draws new ones when the daily offer asks
 * for them or a video has been watched. Draw returns either the fixed first set or a choice from
 * the catalog, and each DealRow reads its costume through the deals' indexer, so a redraw needs no
 * new rows. A purchase marks the costume as owned and closes its slot. The fur-ball tutorial
 * shapes much of this: it keeps the first set in place, holds back the refresh, and steers the
 * player to one row.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Third;
using Vesk.Tutorial;
using Vesk.UI;
using Vesk.Util;
using Id = Brambleway.Costume.Id;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>Six costumes a day, each sold once: one unique, two rare and three normal ones.</summary>
public sealed class CostumeShopSpecialDeal() : DailyOffer<CostumeShopSpecialDeal.DealSave>("costumeSpecialDeal", nameof(CostumeShopSpecialDeal))
{
    private const int LevelsAhead = 2;
    /// <summary>
    /// Index from zero, so the fifth row; in FirstSet that is LionMane.
    /// </summary>
    private const int TutorialDeal = 4;

    /// <summary>
    /// Runs parallel to FirstSet, whose length is the number of rows: entry k is the grade drawn
    /// for slot k and sets the row's first payment method. Change both arrays together, or a row
    /// will index past the end or a slot will go undrawn.
    /// </summary>
    private static readonly Grade[] SlotGrades = [Grade.Unique, Grade.Rare, Grade.Rare, Grade.Normal, Grade.Normal, Grade.Normal];
    public static readonly Id[] FirstSet = [Id.Crocodile, Id.CheeseHeadBand, Id.FinshingNod, Id.RedScarf, Id.LionMane, Id.GreenStripeTop];

    [Inject] private readonly Costume costume = null!;
    [Inject] private readonly CostumeScriptableDictionary costumeDic = null!;
    [Inject] private readonly CostumeShop costumeShop = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialRules tutorialRules = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialChangeSubject = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly Random random = null!;

    protected override int Count => FirstSet.Length;

    public ShopSection Build()
    {
        var payment = Payment.ByAds("costume_shop_special_deal_refresh", AdsPlacement.CostumeShopSpecialDeal);
        var refresh = new RefreshButton(payment, OnWatchAdsComplete, Language.Id.NewPicks) { OpensAfter = TutorialManager.Sequence.Furball };
        // A tap on the disabled refresh button still gets an answer: AllowsYarnTrade is called
        // here for its toast, and its result is not needed.
        refresh.Button.ClickedWhileOff = () => tutorialManager.AllowsYarnTrade(toaster);
        var board = ShopSection.Deals(Enumerable.Range(0, Count).Select(index => new DealRow(this, index)));
        var section = new ShopSection(nameof(CostumeShopSpecialDeal), Language.Id.CostumePicks.Text(), Tone.Coral, board) { Components = [this] };
        return section.With(refresh.Button);
    }

    public void OnWatchAdsComplete()
    {
        RefillContents();
        UpdateView();
    }

    protected override DealSave[] Draw()
    {
        // Until the fur-ball tutorial is done, every draw gives FirstSet again, so that the
        // tutorial's row holds the costume it expects.
        var isStarter = !HasOffers || !tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Furball);
        return [.. (isStarter ? FirstSet : DrawFromCatalog()).Select(id => new DealSave { key = id, isOpen = true })];
    }

    /// <summary>
    /// Rejects a stored id that the enum does not define.
    /// </summary>
    protected override bool IsValid(int index, DealSave save) => Enum.IsDefined(save.key);

    protected override void Created()
    {
        base.Created();
        // Brings this section into view when the tutorial reaches the step of buying a costume.
        Own(tutorialChangeSubject.Stream.Where(step => step == Step.BuyCostume)
            .Subscribe(_ => costumeShop.ScrollToTop((Element)Object)));
    }

    /// <summary>Prefers what the player lacks. A slot without a candidate keeps its costume.</summary>
    private Id[] DrawFromCatalog()
    {
        // Costumes up to two levels ahead may appear, but not beyond the highest level: at level 7
        // the reach is 9, and at the maximum it stays there.
        var reach = Math.Min(level.Value + LevelsAhead, level.GetMax());
        var drawn = new List<Id>();
        foreach (var (slot, grade) in SlotGrades.Index())
        {
            // Leaves out what earlier slots of this draw received, since the rare and normal
            // grades fill several slots from the same list.
            var candidates = costumeDic.GetCostumeShopKeyProbList(grade, reach).FindAll(candidate => !drawn.Contains(candidate.Id));
            var missing = candidates.FindAll(candidate => !costume.IsOwn(candidate.Id));
            // A costume the player owns is considered only when nothing of the grade is missing;
            // its row then shows as sold out.
            if (missing.Count > 0)
                drawn.Add(random.GetRandomElement(missing).Id);
            else if (candidates.Count > 0)
                drawn.Add(random.GetProbabilisticRandomElement(candidates).Id);
            else
                drawn.Add(this[slot].key);
        }
        return [.. drawn];
    }

    [Stored("CostumeShopSpecialDeal+DealSave")]
    public struct DealSave
    {
        [Stored("key")] public Id key;
        [Stored("isOpen")] public bool isOpen;
    }

    private sealed class DealRow(CostumeShopSpecialDeal deals, int index)
        : ShopRow($"CostumeDeal{index}", CostumeOffers.YarnOf(SlotGrades[index]), new UprightCard(CardStyles.CostumeDeal))
    {
        /// <summary>
        /// Ownership counts as well as the slot's own flag, because a costume can be won elsewhere
        /// while it is on offer here.
        /// </summary>
        public override RowState State => deals[index].isOpen && !IsYours ? RowState.Open : RowState.SoldOut;

        public override int Price => Value.Price;

        private CostumeScriptableDictionary.Value Value => deals.costumeDic.Get(deals[index].key);

        protected override bool IsYours => deals.costume.IsOwn(Value.Id);

        protected override void Describe()
        {
            if (IsNew(Value.Id))
                Card.ShowCostume(Value, CostumePictures.OnPodium(Value));
            // Follows the costume's own grade, which replaces the method the constructor took from
            // the slot.
            Purchaser!.Method = CostumeOffers.YarnOf(Value.Grade);
        }

        /// <summary>
        /// The tutorial's row passes without consulting the rules; the other rows ask them, and a
        /// refusal stops the purchase.
        /// </summary>
        protected override bool MayBuy() => index == TutorialDeal || !deals.tutorialRules.Refuse(TutorialRules.Deed.BuyOtherCostume);

        protected override void RefuseSoldOut()
        {
            // Asks MayBuy first, so that a tap the tutorial refuses is not also answered with the
            // already-bought toast.
            if (MayBuy())
                CostumeOffers.RefuseBought(Toaster, SoundPlayer);
        }

        protected override void OnPaymentSuccess()
        {
            deals.costume.SetOwn(Value.Id);
            // DealSave is a struct, so the changed copy has to be written back through the
            // indexer. The key stays, and the sold row goes on showing its costume.
            deals[index] = deals[index] with { isOpen = false };
        }
    }
}
