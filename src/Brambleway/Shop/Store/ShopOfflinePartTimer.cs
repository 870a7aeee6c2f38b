/*
 * Sells the part-timer's hours level by level for coins, on a card that looks different once
 * partTimer.IsPro is true. From then on the state is TopLevel whatever level was reached, so the
 * title, stock, value and refusal all branch on IsPro. Created sets the scenery, which stays the
 * same in both cases, while Describe sets what depends on IsPro or the level.
 */
using System.Globalization;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Raises the clumsy part-timer's hours. The pro from the store takes over the card for good.</summary>
public sealed class ShopOfflinePartTimer() : UpgradeRow("PartTimerUpgrade", PaymentMethod.Coin, CardStyles.PartTimer)
{
    [Inject] private readonly OfflinePartTimer partTimer = null!;
    [Inject] private readonly OfflinePartTimer.LevelPersistence level = null!;
    [Inject] private readonly OfflinePartTimer.Settings settings = null!;

    public override RowState State => partTimer.IsPro ? RowState.TopLevel : base.State;

    /// <summary>Covers the button, which has nothing left to sell.</summary>
    protected override bool IsYours => partTimer.IsPro;

    protected override IntPersistence Level => level;

    protected override IReadOnlyList<int> LevelPrices => settings.Prices;

    protected override Language.Id Measure => Language.Id.Works;

    /// <summary>
    /// A pro has fixed hours, so the level is ignored for him. The invariant culture keeps the
    /// decimal point the same in each language: 1.5 is shown as 1.5, and 2 without decimals.
    /// </summary>
    protected override string ValueAt(int level) =>
        (partTimer.IsPro ? settings.IapHour : partTimer.HoursAt(level)).ToString("#.##", CultureInfo.InvariantCulture)
        + Language.Id.HourShort.Text();

    protected override void Created()
    {
        base.Created();
        Card.Scenery = StorePictures.WorkPlace(isPro: false);
    }

    protected override void Describe()
    {
        base.Describe();
        Card.SetPicture(partTimer.IsPro ? StorePictures.ProAtWork() : StorePictures.PartTimer(isPro: false));
        Card.Title = (partTimer.IsPro ? Language.Id.ProOfflinePartTimer : Language.Id.ClumsyOfflinePartTimer).Text();
        Card.Stock = partTimer.IsPro ? "" : $"{CurrentLevel}/{Level.GetMax()}";
        if (partTimer.IsPro)
            OwnedMark.Words = Language.Id.AtWork.Text();
    }

    /// <summary>
    /// A pro counts as top level too, so the message has to tell the two reasons apart.
    /// </summary>
    protected override void RefuseTopLevel()
    {
        Toaster.ToastPositive((partTimer.IsPro ? Language.Id.AlreayPurchaseInAppPartTimer : Language.Id.AlreadyMaxLevel).Text());
        SoundPlayer.PlayOneShotEffect(SoundId.Negative);
    }
}
