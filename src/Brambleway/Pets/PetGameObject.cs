/*
 * Ties a pet's record to a pooled scene object that sits on furniture. SetData hands over the
 * record, SetAttachable then seats the pet, and with null it clears the balloons and sends the
 * object back to the pool. Status, hunger and the like are only read from Data here; changes go
 * through pet. The handlers made in Created show, hide or lock the pet as the world, the editor
 * and its status change, and isFadedOut carries the hidden state over to a new animation.
 */
using System.Numerics;
using Engine;
using Vesk.Animation;
using Vesk.Event;

namespace Brambleway;

/// <summary>A pet in the park. It is active only while it sits on a piece of furniture; otherwise it is in its pool.</summary>
public sealed partial class PetGameObject : Selectable, IGuest
{
    /// <summary>
    /// Space between the balloon position of the pose and the anchor.
    /// </summary>
    private const float BalloonGap = .05f;
    private const float BalloonScale = .74f;

    private readonly BreedScriptableDictionary.Value breed;
    private readonly SceneObject balloonAnchor = new("BalloonAnchor") { Scale = new(BalloonScale) };

    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly Pools pools = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject editorTransitSubject = null!;
    [Inject] private readonly Pet.StatusChangeSubject petChangeStatusSubject = null!;
    [Inject] private readonly Pet.ChangeCostumeSubject changeCostumeSubject = null!;

    private readonly PicnicTips tips;
    /// <summary>
    /// The furniture that the pet left last, kept while it is in the pool so that SitDown can
    /// compare.
    /// </summary>
    private AttachableFurnitureGameObject? lastAttachable;
    /// <summary>
    /// Kept apart from the animations, because Play must give the same state to the next one and
    /// the touch collider depends on it.
    /// </summary>
    private bool isFadedOut;

    private PetGameObject(BreedScriptableDictionary.Value breed)
    {
        this.breed = breed;
        uniquePetAnimations = SeatPoses.UniqueAnimationsOf(breed);
        // Must be set from the start: Play compares with it and lets the new view follow it.
        CurrentPetAnimation = normalPetAnimation;
        SelectSoundEffect = breed.SoundId;
        balloonAnchor.Add(BalloonAnchor);
        tips = new(this, balloonAnchor);
        order = new(this, this, () => balloonAnchor, OnHook, OnReturnFromKitchen);
    }

    /// <summary>
    /// Null until SetData is called, so the properties that read it must not be used before.
    /// </summary>
    public Pet.Data Data { get; private set; } = null!;

    /// <summary>The furniture that the pet sits on.</summary>
    public AttachableFurnitureGameObject? Attachable { get; private set; }

    public BreedScriptableDictionary.Key Breed => breed.Key;

    public BreedScriptableDictionary.Species Species => breed.Species;

    public int InstanceId => Data.InstanceId;

    public Pet.Status Status => Data.Status;

    public int Hunger => Data.Hunger;

    public int Furball => Data.Furball;

    public int Friendship => Data.Friendship;

    public bool CanGainFriendship => !pet.IsMaxLevel(Data);

    public string NickName => pet.GetNickName(Breed);

    public IReadOnlyList<Costume.Id>? Costumes => Data.Costumes;

    public int Level => pet.GetPetLevel(Data);

    public bool IsAttaching => Attachable != null;

    bool IGuest.IsPresent => IsAttaching;

    public bool IsPicnicTipBalloonShowing => tips.IsWaiting;

    /// <summary>
    /// Moves with the pose, as PlayPetAnimation places the anchor anew each time.
    /// </summary>
    public Vector2 BalloonPos => balloonAnchor.WorldPosition;

    public BalloonAnchor BalloonAnchor { get; } = new();

    /// <summary>
    /// Builds the pet with its children. The costumes are passed as a function, because there is no
    /// record yet and a pooled pet may get another one later.
    /// </summary>
    public static SceneObject Build(BreedScriptableDictionary.Value breed)
    {
        var petGo = new PetGameObject(breed);
        return new($"{breed.Key}Pet")
        {
            Components = [petGo, petGo.order],
            Children =
            [
                new("SortingGroup")
                {
                    // One group holds all the animations, so the sorting order stays right
                    // whichever of them plays.
                    Components = [petGo.animationSortingGroup],
                    Children = [.. petGo.Animations.Select(animation => animation.Build(breed.Key, breed.CostumeIds, () => petGo.Costumes))],
                },
                petGo.balloonAnchor,
                petGo.tips.Build(),
            ],
        };
    }

    /// <summary>Called by the furniture when the pet has sat down, and with null when it leaves its seat.</summary>
    public void SetAttachable(AttachableFurnitureGameObject? attachable)
    {
        if (attachable != null)
            SitDown(attachable);
        else
            LeaveSeat();
    }

    /// <summary>
    /// Goes by way of the furniture, which calls SetAttachable with null in turn. Does nothing if
    /// the pet has no seat.
    /// </summary>
    public void Detach() => Attachable?.Detach(this);

    /// <summary>The order counts within the furniture.</summary>
    public void SetSortingOrderAndZDepth(int order, float z)
    {
        animationSortingGroup.Order = order;
        TouchSelectable.Object.Depth = ZDepth = TouchFrontZ + z;
    }

    public void PlayAttachAnim()
    {
        // A punch that was cut short would leave a wrong scale for the next one to start from.
        Object.StopTweens();
        Object.Scale = Vector2.One;
        animPreset.PunchScale(Object);
    }

    /// <summary>Pays a waiting tip.</summary>
    public void ForceClickPicnicTipBalloonIfShowing() => tips.PayWaiting();

    /// <summary>A little hop of delight.</summary>
    public void PlayJoy() => Actor.Joy();

    public override void FadeIn(float duration)
    {
        // Set before UpdateTouchCollider, which reads it; FadeOut keeps the same order.
        isFadedOut = false;
        CurrentPetAnimation.FadeIn(duration);
        UpdateTouchCollider();
    }

    public override void FadeOut(float duration)
    {
        isFadedOut = true;
        CurrentPetAnimation.FadeOut(duration);
        UpdateTouchCollider();
    }

    /// <summary>In the editor a touch on the hidden pet would drag its furniture.</summary>
    public override void UpdateTouchCollider() => GetTouchCollider().On = !IsLock && IsVisible && !isFadedOut;

    /// <summary>The subscriptions outlast the pool: their handlers ask whether the pet is seated.</summary>
    protected override void Created()
    {
        // Each animation has its own touch part, and Play can switch to any of them.
        foreach (var animation in Animations)
            animation.TouchSelectable.Tag = Tag.WildlifeSelectable;
        base.Created();
        // Shows the wishes that SetData held back until the game had started.
        Own(startGameSubject.Stream.Where(_ => IsAttaching).Subscribe(_ => ShowWish()));
        Own(worldTransitSubject.Stream.Where(_ => IsAttaching).Subscribe(OnWorldTransit));
        Own(editorTransitSubject.Stream.Where(_ => IsAttaching).Subscribe(_ => OnEditorTransit()));
        // Not limited to seated pets, unlike the others: the lock follows the record whenever its
        // status changes.
        Own(petChangeStatusSubject.Stream.Where(change => change.Data == Data).Subscribe(_ => ApplyStatusLock()));
        // Costumes are changed by breed, so each seated pet of that breed reacts.
        Own(changeCostumeSubject.Stream.Where(record => IsAttaching && record.Breed == Breed).Subscribe(_ => OnChangeCostume()));
    }

    protected override void OnSelectThis() => Actor.Nod();

    private void SitDown(AttachableFurnitureGameObject attachable)
    {
        Attachable = attachable;
        // A pet that is seated again on the furniture it left last does not pop up anew.
        if (attachable != lastAttachable)
            PlayAttachAnim();
        SetAnimationMaskInteraction(MaskBehavior.None);
        // The pose depends on the neighbours, so it is chosen again when they change. LeaveSeat
        // must remove this, or a pet without a seat would be asked for a pose.
        attachable.OnUpdateAttached += PlayPetAnimation;
        PlayPetAnimation();
        // A pet seated while another scene is open stays hidden until OnWorldTransit fades it in.
        if (SubScene.Current == SubScene.Scene.World)
            FadeIn(0);
        else
            FadeOut(0);
        // SetData leaves only statuses that ApplyStatusLock does not lock, so a pet just seated
        // can be touched.
        IsLock = false;
        tips.Restart();
    }

    private void LeaveSeat()
    {
        tips.Stop();
        HideAllBalloons();
        // Saved before Attachable is cleared, as the next lines still need the furniture to
        // unsubscribe from it.
        lastAttachable = Attachable;
        Attachable = null;
        lastAttachable?.OnUpdateAttached -= PlayPetAnimation;
        SetAnimationMaskInteraction(MaskBehavior.None);
        // Comes last, when balloons, tips and the link to the furniture are gone.
        pools.Despawn(this);
    }

    /// <summary>
    /// Locks the pet while it reads a flyer, waits for its ice cream or reacts to it.
    /// </summary>
    private void ApplyStatusLock() => IsLock = Status is not (Pet.Status.Idle or Pet.Status.WantIceCream or Pet.Status.WantComb);

    /// <summary>Also after the kitchen: a pet that was seated meanwhile has not been shown yet.</summary>
    private void OnWorldTransit(World.TransitSubject.Event transit)
    {
        // Comes before FadeIn, which updates the touch collider from the lock.
        ApplyStatusLock();
        FadeIn(0);
    }

    /// <summary>
    /// Ends the look of a selection and hides the pet, both at once with a duration of 0.
    /// </summary>
    private void OnEditorTransit()
    {
        PlayDeselectAnim(0);
        FadeOut(0);
    }

    private void OnChangeCostume()
    {
        CurrentPetAnimation.PlayCostume();
        PlayJoy();
    }

    /// <summary>The pet's last fur ball was combed out.</summary>
    public sealed class HasNoFurballSubject : Subject<HasNoFurballSubject.Event>
    {
        public readonly record struct Event(PetGameObject PetGo);
    }
}
