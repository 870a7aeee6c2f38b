/*
 * Keeps hunger, fur balls, status and the balloon on the anchor in step. SetHunger and SetFurball
 * store the value through pet, then change the status if needed, and ShowWish shows the balloon
 * which that status asks for. Comb takes fur balls away, by a click on the balloon or all at once,
 * and goes through SetFurball too. Status must change before ShowWish is called, because that is
 * all it looks at.
 */
using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <content>Hunger and fur balls, and their balloons. Fur balls come first.</content>
public sealed partial class PetGameObject
{
    /// <summary>How far the balloon with a gain rises over the pet.</summary>
    public const float GainRise = .5f;

    private const float WantAfterCombSeconds = .6f;
    /// <summary>
    /// Quick taps on the fur balls must not count as a double tap.
    /// </summary>
    private const float NoZoomSeconds = .5f;

    [Inject] private readonly GameStarter gameStarter = null!;
    [Inject] private readonly FurballBalloons furballBalloons = null!;
    [Inject] private readonly GetBalloons getBalloons = null!;
    [Inject] private readonly FurBallPersistence furBallPersistence = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly HasNoFurballSubject hasNoFurballSubject = null!;

    private FurballBalloon? furballBalloon;

    public IceCream? WantIceCream { get; set; }

    public bool IsHungry => Hunger > 0;

    public bool HasFurball => Furball > 0;

    public bool IsWantIceCreamBalloonShowing => order.IsWishShowing;

    public bool IsFurballBalloonShowing => furballBalloon != null;

    /// <summary>Takes the record of the pet that is about to be seated. What it was busy with is forgotten.</summary>
    public void SetData(Pet.Data data)
    {
        // Comes first, as hunger, fur balls and status are all read from this record.
        Data = data;
        HideAllBalloons();
        WantIceCream = null;
        // The first match wins: a pet with 2 fur balls and hunger 1 gets WantComb.
        var status = (HasFurball, IsHungry) switch
        {
            (true, _) => Pet.Status.WantComb,
            (_, true) => Pet.Status.WantIceCream,
            _ => Pet.Status.Idle,
        };
        if (status != Status)
            ChangeStatus(status);
        // The old recipe was cleared above, so a hungry pet needs a new one.
        if (status == Pet.Status.WantIceCream)
            DrawOrder();
        // Before the transition has ended nothing is shown; the handler of startGameSubject does
        // it later.
        if (gameStarter.IsTransitEnd)
            ShowWish(isImmediate: true);
    }

    public void SetHunger(int hunger)
    {
        pet.SetHunger(InstanceId, hunger);
        // While the pet waits for its ice cream the recipe stays, even if its hunger drops to 0.
        if (!IsHungry && Status != Pet.Status.WaitIceCream)
            WantIceCream = null;
        if (Status == Pet.Status.WantIceCream && !IsHungry)
            EndWish();
        else if (Status == Pet.Status.Idle && IsHungry && !HasFurball)
            AskForIceCream();
    }

    public void SetFurball(int furball)
    {
        // Stored in any status, and never below 0. While the pet reads, waits or reacts, no case
        // below matches, and EndWish takes up the fur balls later.
        pet.SetFurball(InstanceId, Math.Max(furball, 0));
        switch (Status)
        {
            case Pet.Status.Idle or Pet.Status.WantIceCream when HasFurball:
                ChangeStatus(Pet.Status.WantComb);
                ShowWish();
                break;
            case Pet.Status.WantComb when !HasFurball && IsHungry:
                // The recipe is drawn now: the order can be taken before the balloon has come.
                DrawOrder();
                ChangeStatus(Pet.Status.WantIceCream);
                // Must come before CallLater, since HideWish cancels that very call.
                HideWish();
                CallLater(ShowIceCreamWantBalloon, WantAfterCombSeconds);
                break;
            case Pet.Status.WantComb when !HasFurball:
                EndWish();
                break;
        }
    }

    /// <summary>Called before the furniture is put away: the pet forgets its hunger, and its tip is paid.</summary>
    public void GiveUpWishes()
    {
        if (IsHungry)
            SetHunger(0);
        ForceClickPicnicTipBalloonIfShowing();
    }

    public void OnFurballBalloonClick()
    {
        // Without this, Comb would credit a fur ball that the pet does not have.
        if (!HasFurball)
            return;
        Comb(1, gainHeight: 2);
        touchController.LockDoubleTapFor(NoZoomSeconds);
        // The balloon is gone after the last fur ball, so the next quick tap would hit what lies
        // behind it.
        if (!HasFurball)
            touchController.IgnoreTapsHereFor(NoZoomSeconds);
    }

    public void ClickAllFurball()
    {
        // Fur balls hidden behind an order have no balloon and are left alone.
        if (HasFurball && IsFurballBalloonShowing)
            Comb(Furball, gainHeight: 1);
    }

    private void Comb(int count, float gainHeight)
    {
        SoundPlayer.PlayOneShotEffect(SoundId.Comb, ignorePlaying: true);
        furBallPersistence.AddValue(count);
        getBalloons.Show(BalloonPos + new Vector2(0, gainHeight), count, BalloonLook.Order + 1, Currency.FurBall, deltaY: GainRise);
        // May change the status and balloon as well. With 3 fur balls and a count of 1, 2 remain
        // and the pet only nods.
        SetFurball(Furball - count);
        if (HasFurball)
        {
            furballBalloon?.Count = Furball;
            Actor.Nod();
            return;
        }
        // Still needed after SetFurball: a pet that reads a flyer matches no case there, so its
        // balloon is still up.
        HideFurballBalloon();
        PlayJoy();
        hasNoFurballSubject.Publish(new(this));
    }

    private void ChangeStatus(Pet.Status status) => pet.ChangeStatus(InstanceId, status);

    private void DrawOrder() => WantIceCream = pet.GetRandomOrderIceCream();

    /// <summary>Fur balls that came during an order were hidden behind the wish for ice cream.</summary>
    private void EndWish()
    {
        ChangeStatus(HasFurball ? Pet.Status.WantComb : Pet.Status.Idle);
        HideWish();
        ShowWish();
    }

    private void AskForIceCream()
    {
        // Keeps a recipe that was already drawn, such as the one from OnHook.
        WantIceCream ??= pet.GetRandomOrderIceCream();
        ChangeStatus(Pet.Status.WantIceCream);
        ShowWish();
    }

    /// <summary>
    /// Has a name so that CallLater and CancelCall get the same method.
    /// </summary>
    private void ShowIceCreamWantBalloon() => ShowWish();

    /// <summary>Shows the balloon of the status in place of any other, unless it is there already.</summary>
    private void ShowWish(bool isImmediate = false)
    {
        if (Status == Pet.Status.WantComb && !IsFurballBalloonShowing)
        {
            ClearAnchor();
            furballBalloon = furballBalloons.Show(balloonAnchor, OnFurballBalloonClick);
            furballBalloon.Count = Furball;
        }
        else if (Status == Pet.Status.WantIceCream && !IsWantIceCreamBalloonShowing)
        {
            ClearAnchor();
            order.ShowWish(isImmediate);
        }
    }

    /// <summary>
    /// A waiting tip is paid and not lost when a wish takes its place.
    /// </summary>
    private void ClearAnchor()
    {
        ForceClickPicnicTipBalloonIfShowing();
        HideWish();
    }

    private void HideWish()
    {
        // Otherwise the delayed balloon could still appear after the pet has left its seat.
        CancelCall(ShowIceCreamWantBalloon);
        order.HideWish();
        HideFurballBalloon();
    }

    private void HideFurballBalloon()
    {
        furballBalloons.Hide(furballBalloon);
        furballBalloon = null;
    }
}
