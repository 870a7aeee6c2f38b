/*
 * Rewrites a label once per second with figures read from the injected game state, which it never
 * changes. EditorOnly starts it in test builds only, and otherwise destroys the object together
 * with its label.
 */
using Engine;
using Vesk.Test;

namespace Brambleway;

/// <summary>Shows the player's holdings in its object's label.</summary>
public sealed class Monitoring : EditorOnly
{
    /// <summary>
    /// These must be injected before the component is created, because the routine starts then and
    /// reads them all.
    /// </summary>
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly Fence fence = null!;
    [Inject] private readonly Tile tile = null!;
    [Inject] private readonly User user = null!;
    [Inject] private readonly Cafe.NamePersistence cafeName = null!;
    [Inject] private readonly MyArea myArea = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly PetAttacher petAttacher = null!;
    [Inject] private readonly WildlifeList wildlifeList = null!;
    [Inject] private readonly Catnip.AmountPersistence catnipAmountPersistence = null!;
    [Inject] private readonly DogSnack.AmountPersistence dogSnackAmountPersistence = null!;
    [Inject] private readonly Wallet wallet = null!;
    [Inject] private readonly FlyerPersistence flyerPersistence = null!;

    protected override void OnAwakeEditorEnv() => StartRoutine(Watch());

    /// <summary>
    /// Has no end of its own. The object has to be a Label, or the cast throws. The cafe's name is
    /// escaped, so that characters in it are not read as markup.
    /// </summary>
    private IEnumerable<Wait> Watch()
    {
        while (true)
        {
            ((Label)Object).Text = $"""
                {Markup.Escape(cafeName.Value)}: {user.CurrentLevel}, {user.Experience} experience, {myArea.GetOwnNum()} yards bought
                {pet.GetOwnNum()} pets, {petAttacher.Attached.Count} seated, {petAttacher.Waiting.Count} waiting
                {wildlifeList.ShowingCount} of {wildlifeList.All.Count} wild animals showing
                {catnipAmountPersistence.Value} catnip, {dogSnackAmountPersistence.Value} dog snacks
                {wallet.BalanceOf(PaymentMethod.ChristmasCandy).Value} candies, {wallet.BalanceOf(PaymentMethod.BestFriendCoupon).Value} coupons
                {furniture.GetOwnNum()} furniture, {fence.GetOwnNum()} fences, {tile.GetOwnNum()} tiles
                {wallet.BalanceOf(PaymentMethod.Coin).Value} coins, {wallet.BalanceOf(PaymentMethod.RecycleCoin).Value} recycle coins
                {wallet.BalanceOf(PaymentMethod.Clover).Value} clovers, {flyerPersistence.Value} flyers
                """;
            // Hands control back between two passes; without it the loop would never let the game
            // go on.
            yield return Wait.RealSeconds(1);
        }
    }
}
