/*
 * Runs the cone stacks: shows what each slot offers and passes the cone that is taken on to the
 * rest of the kitchen. Clicks and drags both lead to Take, which publishes the selection and
 * starts the glide from the stack. The offer of each slot lives in the preferences, and UpdateUI
 * brings the pictures in line with it at each transit. Slots, the ConeType values and the object
 * names in ConeStandScene have to agree, because a slot is looked up by index and then by name.
 */
using Engine;
using Vesk.Event;
using Vesk.Persistence;
using Vesk.UI;
using Cone = Brambleway.ConeScriptableDictionary.Key;

namespace Brambleway;

/// <summary>The second station: three stacks of cones. A tap takes the cone on top of one.</summary>
public sealed class ConeStand : Component
{
    /// <summary>By <see cref="ConeType"/>.</summary>
    public static readonly (string Name, string Key, Cone Default)[] Slots =
    [
        ("OriginalCone", "OriginalTypeCone", Cone.Original),
        ("SpecialCone", "SpecialTypeCone", Cone.Special),
        ("Cup", "CupType", Cone.Cup),
    ];

    [Inject] private readonly ConeScriptableDictionary cones = null!;
    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly IceCreamMover mover = null!;
    [Inject] private readonly IceCreamDragger dragger = null!;
    [Inject] private readonly Stations stations = null!;
    [Inject] private readonly FullScreenXScrollView scrollView = null!;
    [Inject] private readonly KitchenSprites sprites = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly ConeSelectedSubject selectedSubject = null!;

    /// <summary>Once cream was poured, a click can only make the station the one in use.</summary>
    private bool IsClickable => stations.InUse == Station.ConeStand ? maker.IsReadyToSelectCone() : stations.CanSwitchByClick(Station.ConeStand);

    public void UpdateUI()
    {
        foreach (var type in Enum.GetValues<ConeType>())
            Store(type, Offer(type));
    }

    public void OnOriginalConeClick() => Take(ConeType.Original);

    public void OnSpecialConeClick() => Take(ConeType.Special);

    public void OnCupClick() => Take(ConeType.Cup);

    protected override void Created()
    {
        foreach (var type in Enum.GetValues<ConeType>())
            SlotOf(type).Get<HitArea>().ClickableWhen = () => IsClickable;
        SlotOf(ConeType.Original).Get<GOButton>().OnClick += _ => OnOriginalConeClick();
        SlotOf(ConeType.Special).Get<GOButton>().OnClick += _ => OnSpecialConeClick();
        SlotOf(ConeType.Cup).Get<GOButton>().OnClick += _ => OnCupClick();
        Own(kitchenTransitSubject.Stream.Subscribe(_ => UpdateUI()));
        Own(scrollView.Object.Get<HitArea>().DragBegan.Subscribe(DragOut));
    }

    /// <summary>In a wide window, a cone can be dragged from its stack to the machine. In a phone's, the drag is a swipe.</summary>
    private void DragOut(Pointing at)
    {
        // The place where the finger came down decides, as it may have left the stack by the time
        // the drag begins.
        var start = at.Camera.WindowToWorld(at.Finger.Start);
        // If no slot covers the point, FirstOrDefault gives an empty tuple whose Name is null, and
        // the pattern ends the method there.
        if (!scrollView.IsWide || scrollView.IsLock || !maker.IsReadyToSelectCone()
            || Slots.FirstOrDefault(slot => Object.Find(slot.Name).Get<HitArea>().Covers(start)).Name is not { } name)
        {
            return;
        }
        // The scroll view must let go of the finger first, or it would scroll along with the
        // dragged cone.
        scrollView.GiveUpDrag();
        if (!stations.SwitchByClick(Station.ConeStand))
            return;
        // The click takes the cone at once, so the dragger has one to catch in the next step.
        Object.Find(name).Get<GOButton>().OnClick?.Invoke(at);
        dragger.Catch(at);
    }

    private SceneObject SlotOf(ConeType type) => Object.Find(Slots[(int)type].Name);

    private Picture TopOf(ConeType type) => SlotOf(type).Find("ConeStack/ConeTop").Get<Picture>();

    /// <summary>
    /// The number of the enum value is what is saved, so renumbering Cone would change the meaning
    /// of stored preferences.
    /// </summary>
    private Cone Offer(ConeType type) => (Cone)preferences.Get(Slots[(int)type].Key, (int)Slots[(int)type].Default);

    private void Store(ConeType type, Cone cone)
    {
        preferences.Set(Slots[(int)type].Key, (int)cone);
        var shape = cones.Get(cone).Shape;
        TopOf(type).Sprite = shape == null ? null : sprites.ConeTop(shape);
        SlotOf(type).Find("ConeStack").Get<Picture>().Sprite = shape == null ? null : sprites.ConeStack(shape);
    }

    private void Take(ConeType type)
    {
        // DragOut and the public click methods come here without passing ClickableWhen, so the
        // state is checked again.
        if (!maker.IsReadyToSelectCone())
            return;
        // Hides the top of the chosen stack and gives the others theirs back, so a change from a
        // cone to the cup returns the cone.
        foreach (var each in Enum.GetValues<ConeType>())
            TopOf(each).On = each != type;
        soundPlayer.PlayOneShotEffect(SoundId.PickCone);
        selectedSubject.Publish(new(Offer(type), cones.Get(Offer(type))));
        mover.GlideFrom(TopOf(type).Object.WorldPosition, .38f, ConeStandScene.ConeScale);
    }

    /// <summary>A cone was taken.</summary>
    public sealed class ConeSelectedSubject : Subject<ConeSelectedSubject.Event>
    {
        public readonly record struct Event(Cone Cone, ConeScriptableDictionary.Value Value);
    }
}
