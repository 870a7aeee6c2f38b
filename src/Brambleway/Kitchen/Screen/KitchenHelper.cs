/*
 * Listens for steps tried out of order and blinks one of two hint pictures, for the missing cone
 * or the missing cream. An attempt to hold ice cream without a cone asks for the cone; an attempt
 * to add a topping to a cone without cream asks for the cream. Beginning to pour hides the cream
 * hint, and a new visit hides both.
 */
using Engine;
using Vesk.Animation;
using Vesk.UI;

namespace Brambleway;

/// <summary>Blinks the outline of what is missing when the player tries a step too early.</summary>
public sealed class KitchenHelper(Picture coneEmptyHelper, Picture creamEmptyHelper, GOButton addToppingClickable) : Component
{
    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly Cream cream = null!;
    [Inject] private readonly OrderPad orderPad = null!;
    [Inject] private readonly ConeScriptableDictionary cones = null!;
    [Inject] private readonly KitchenSprites sprites = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly IceCreamMachine.StartExtractSubject startExtractSubject = null!;
    [Inject] private readonly IceCreamMachineHolder.TryToHoldIceCreamSubject tryToHoldSubject = null!;

    /// <summary>
    /// False without a cone, so a topping tried then blinks nothing here. A cream object that
    /// exists but is still empty counts as lacking.
    /// </summary>
    private bool LacksCream => maker.MakingCone != null && (maker.MakingIceCream == null || cream.IsEmpty());

    public void OnTryToAddTopping()
    {
        if (LacksCream)
            Blink(creamEmptyHelper);
    }

    protected override void Created()
    {
        addToppingClickable.OnClick += _ => OnTryToAddTopping();
        // The filter runs at each event, so it sees the cone as it is at that moment.
        Own(tryToHoldSubject.Stream.Where(_ => maker.MakingCone == null).Subscribe(_ => AskForCone()));
        Own(startExtractSubject.Stream.Subscribe(_ => Hide(creamEmptyHelper)));
        Own(kitchenTransitSubject.Stream.Subscribe(_ =>
        {
            Hide(coneEmptyHelper);
            Hide(creamEmptyHelper);
        }));
    }

    private void AskForCone()
    {
        // The outline takes the shape of the ordered cone, or of the original one when the pad
        // names none.
        coneEmptyHelper.Sprite = sprites.MissingCone(cones.Get(orderPad.Cone ?? ConeScriptableDictionary.Key.Original).Shape);
        Blink(coneEmptyHelper);
    }

    private static void Hide(Picture hint)
    {
        // Stopped first, or a blink still running could go on changing the picture after it is
        // hidden.
        hint.StopTweens();
        hint.Alpha = 0;
        hint.On = false;
    }

    private void Blink(Picture hint)
    {
        hint.On = true;
        animPreset.Blink(hint).OnEnd(() => hint.On = false);
        soundPlayer.PlayOneShotEffect(SoundId.Negative, delay: .06f);
    }
}
