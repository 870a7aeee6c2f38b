/*
 * Ties one animal to a selectable spot. Gen and Clear show and hide the animal and then call the
 * OnGen and OnClear hooks for subclasses, whereas Show and Hide switch the whole object. Created
 * subscribes to the streams that drive the lock: a base editor transit locks the spot, and the
 * next status change of this animal or world transit works the lock out again from the status.
 */
using Engine;
using SkiaSharp;
using Vesk.Tutorial;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>The spot of one wild animal. It can be selected while the animal is idle or hungry.</summary>
public class WildlifeZone : Selectable
{
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject baseEditorTransitSubject = null!;
    [Inject] private readonly Wildlife.StatusChangeSubject statusChangeSubject = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    /// <summary>The tint of the animal while it is not selected.</summary>
    public SKColor Light
    {
        get => NormalColor;
        init => NormalColor = value;
    }

    /// <summary>
    /// Searched on the first read and then cached. Inactive objects are searched too, so an animal
    /// that is hidden at that moment is still found.
    /// </summary>
    public Wildlife Wildlife => field ??= Object.GetBelow<Wildlife>(alsoInactive: true).First();

    /// <summary>Shows the animal, unless it is there already.</summary>
    public void Gen(float showAnimDelay = 0)
    {
        if (IsGened())
            return;
        Wildlife.Show(showAnimDelay);
        OnGen();
    }

    public void Clear()
    {
        Wildlife.Hide();
        OnClear();
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;

    public bool IsGened() => Wildlife.IsShowing();

    public void ApplyWildlifeStatus(Wildlife.StatusType status) =>
        IsLock = status is not (Wildlife.StatusType.Idle or Wildlife.StatusType.WantIceCream);

    protected override void Created()
    {
        base.Created();
        TintTo(Light, 0);
        Own(statusChangeSubject.Stream.Where(change => change.Wildlife == Wildlife)
            .Subscribe(change => ApplyWildlifeStatus(change.To)));
        Own(worldTransitSubject.Stream.Subscribe(_ => ApplyWildlifeStatus(Wildlife.Status)));
        Own(baseEditorTransitSubject.Stream.Subscribe(_ => IsLock = true));
    }

    protected override void OnSelect(Finger? finger)
    {
        // During these two tutorial steps only Goldie reacts. Returning before the base call means
        // that other animals neither nod nor get selected.
        if (tutorialManager.CurrentTutorial is Step.ClickGoldie or Step.ClickTakeOrderButton
            && Wildlife.Breed != BreedScriptableDictionary.Key.Goldie)
        {
            return;
        }
        SelectSoundEffect = IsGened() ? Wildlife.Sound : SoundId.ButtonClick;
        Wildlife.Nod();
        base.OnSelect(finger);
    }

    protected virtual void OnGen() { }

    protected virtual void OnClear() { }
}
