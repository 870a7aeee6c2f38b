/*
 * Runs the pour and the choice of flavour, and turns the handle's events into sound and into the
 * machine's own start and stop events. A pull calls StartExtract, which publishes
 * StartExtractSubject, the signal on which CreamNozzle opens; the pull's speed sets the pitch of
 * the hum, and letting go calls StopExtract. IsExtracting stays true in between, also while a pour
 * is interrupted, and locks the flavour.
 */
using Engine;
using Vesk.Animation;
using Vesk.Event;
using Vesk.Localize;
using Vesk.UI;
using Vesk.Util;
using Flavor = Brambleway.IceCreamScriptableDictionary.Key;

namespace Brambleway;

/// <summary>The third station: pours the selected flavour for as long as its handle is pulled.</summary>
public sealed class IceCreamMachine(Picture screen, Label name, GOButton previous, GOButton next) : Component
{
    [Inject] private readonly IceCreamScriptableDictionary flavors = null!;
    [Inject] private readonly IceCreamPersistence ownedFlavors = null!;
    [Inject] private readonly AnimationPreset.Settings animPresetSettings = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly KitchenSprites sprites = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly StartExtractSubject startSubject = null!;
    [Inject] private readonly StopExtractSubject stopSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleStartSubject pullStartSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleSubject pullSubject = null!;
    [Inject] private readonly IceCreamMachineHandle.RotateHandleEndSubject pullEndSubject = null!;

    private Tween? swelling;
    private Tween? runningDown;

    public bool IsExtracting { get; private set; }

    /// <summary>
    /// The setter also refreshes the screen and the name. The initial value goes straight to the
    /// field, so both are first filled when something sets the property, such as Reset.
    /// </summary>
    public Flavor Selected
    {
        get;
        set
        {
            field = value;
            var flavor = flavors.Get(value);
            screen.Sprite = sprites.FlavorScreen(flavor.Swirl);
            name.Text = flavor.Name.Text();
        }
    } = Flavor.Vanilla;

    public void SelectPreviousIceCream() => Select(-1);

    public void SelectNextIceCream() => Select(1);

    public void StartExtract()
    {
        // The pull that resumes an interrupted pour arrives here too, and must not start a second
        // one.
        if (!maker.IsReadyToIceCreamPut() || IsExtracting)
            return;
        IsExtracting = true;

        // The previous pour's hum may still be fading out, and would stop this one's.
        runningDown?.Stop();
        soundPlayer.LoopEffect.Volume = 0;
        soundPlayer.PlayLoopEffect(SoundId.IcecreamMachineExtract);
        swelling = soundPlayer.FadeVolumeLoopEffect(1, 1);
        startSubject.Publish(new());
    }

    public void StopExtract()
    {
        // Published while IsExtracting is still true, so that is what subscribers see.
        stopSubject.Publish(new());
        IsExtracting = false;
        // Otherwise the swelling could go on raising the volume while the hum runs down.
        swelling?.Stop();
        runningDown = soundPlayer.FadeOutPitchLoopEffect(1.6f).OnEnd(() =>
        {
            // The run-down has lowered the pitch, so it goes back to 1 for the next loop.
            soundPlayer.LoopEffect.Pitch = 1;
            soundPlayer.StopLoopEffect();
        });
    }

    protected override void Created()
    {
        previous.OnClick += _ => SelectPreviousIceCream();
        next.OnClick += _ => SelectNextIceCream();
        Own(kitchenTransitSubject.Stream.Subscribe(_ => Reset()));
        Own(pullStartSubject.Stream.Subscribe(_ => StartExtract()));

        // Silent while the pour stands still, also under a dialog.
        Own(pullSubject.Stream.Subscribe(
            pull => soundPlayer.LoopEffect.Pitch = pull.Speed * Stage.Clocks.GameSpeed > 0 ? .94f + .007f * pull.Speed : 0));
        Own(pullEndSubject.Stream.Subscribe(_ => StopExtract()));
    }

    private void Reset()
    {
        IsExtracting = false;
        Selected = Flavor.Vanilla;
    }

    private void Select(int step)
    {
        if (IsExtracting)
            return;
        // With no flavour available the list is Vanilla alone, so it is never empty below.
        var owned = ownedFlavors.Available.DefaultIfEmpty(Flavor.Vanilla).ToList();
        var index = owned.IndexOf(Selected) + step;
        // From the first flavour a step back gives -1 and leads to the last. A selected flavour
        // that is not owned has index -1, so a step forward leads to the first.
        Selected = index < 0 ? owned[^1] : owned[owned.GetCircularIndex(index)];
        screen.Object.Position = screen.Object.Position with { X = step * .4f };
        screen.Object.MoveXTo(0, animPresetSettings.Duration);
        soundPlayer.PlayOneShotEffect(SoundId.IceCreamMachineFlavorButton);
        // Checked after each switch, against the same list that the buttons go through.
        if (orderPad.Cream is { } ordered && !owned.Contains(ordered))
            toaster.ToastPositive(Language.Id.FlavorLocked.Text());
    }

    /// <summary>The pour starts.</summary>
    public sealed class StartExtractSubject : Subject<StartExtractSubject.Event>
    {
        public readonly record struct Event;
    }

    /// <summary>The handle was let go.</summary>
    public sealed class StopExtractSubject : Subject<StopExtractSubject.Event>
    {
        public readonly record struct Event;
    }
}
