/*
 * Decides which topping drawer is open and closes it when the player moves on. Clicks, drags and
 * the snap to another station go through the OpenedToppingDrawer setter, which closes the old
 * drawer, opens the new one and then publishes the change. A kitchen transit runs Reset instead,
 * which closes the whole cabinet and shows just the drawers of owned toppings.
 */
using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>The fourth station: a drawer for each owned topping, of which at most one is open.</summary>
public sealed class ToppingDrawers(GOButton locks) : Component
{
    [Inject] private readonly ToppingPersistence ownedToppings = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly OpenedToppingDrawerChangeSubject changeSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly Kitchen.ScrollViewSnapCompleteSubject snapCompleteSubject = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialChangeSubject = null!;

    private ToppingDrawer? opened;

    public ToppingDrawer? OpenedToppingDrawer
    {
        get => opened;
        set
        {
            // Setting the open drawer again, or null when none is open, makes no sound and
            // publishes nothing.
            if (value == opened)
                return;
            soundPlayer.PlayOneShotEffect(SoundId.Drawer);
            opened?.Close();
            opened = value;
            opened?.Open();
            // When the value is null, this compares null with false, which doesn't match, so
            // closing a drawer shows no toast.
            if (opened?.Behaviour.IsFilled() == false)
                toaster.ToastPositive(Language.Id.ToppingUsedUp.Text());
            changeSubject.Publish(value);
        }
    }

    protected override void Created()
    {
        locks.OnClick += _ => toaster.ToastPositive(Language.Id.ToppingLocked.Text());
        Own(kitchenTransitSubject.Stream.Subscribe(_ => Reset()));
        Own(snapCompleteSubject.Stream.Where(static station => station != Station.ToppingDrawers).Subscribe(_ => OpenedToppingDrawer = null));
        Own(tutorialChangeSubject.Stream.Where(static step => step == TutorialManager.Tutorial.DragToGuest)
            .Subscribe(_ => opened?.HideGlow()));
    }

    /// <summary>
    /// Writes the field and not the property, so no drawer sound is played and changeSubject
    /// publishes nothing.
    /// </summary>
    private void Reset()
    {
        // An earlier reset made the drawers of toppings that weren't owned inactive. They must be
        // found here to appear once they are.
        foreach (var drawer in Object.GetBelow<ToppingDrawer>(alsoInactive: true))
        {
            drawer.Close();
            drawer.Object.Active = ownedToppings.IsOwn(drawer.Topping);
        }
        opened = null;
    }

    /// <summary>A drawer was opened; null when all are closed.</summary>
    public sealed class OpenedToppingDrawerChangeSubject : Subject<ToppingDrawer?>;
}
