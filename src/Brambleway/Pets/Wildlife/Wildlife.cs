using System.Numerics;
using Engine;
using Vesk.Animation;
using Vesk.Persistence;
using Vesk.Tutorial;
using Vesk.Util;

namespace Brambleway;

/// <summary>A wild animal in its zone. It orders ice cream until its friendship is full, and then becomes a pet.</summary>
public sealed partial class Wildlife(
    BreedScriptableDictionary.Key breed,
    IReadOnlyList<Wildlife.RandomHunger> randomHunger,
    AnimalView view,
    SceneObject balloonAnchor) : Component, IGuest
{
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly WildlifeList list = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly BreedOwnableCountPersistence breedOwnableCountPersistence = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Dusts dusts = null!;
    [Inject] private readonly SnowingPlayer weather = null!;
    [Inject] private readonly StatusChangeSubject statusChangeSubject = null!;
    [Inject] private readonly FriendShipChangeSubject friendShipChangeSubject = null!;

    private WildlifeAreaGameObject myArea = null!;
    private WildlifeZone myZone = null!;
    private string saveKey = "";
    private Routine? arrival;

    public enum StatusType
    {
        Hide,
        Idle,
        ReadFlyer,
        WantIceCream,
        WaitIceCream,
        FeedbackIceCream,
    }

    public BreedScriptableDictionary.Key Breed => breed;

    public Actor Actor => view.Actor;

    bool IGuest.IsPresent => IsShowing();

    string IGuest.NickName => "";

    Vector2 IGuest.BalloonPos => GetSpriteTopCenterPos();

    public AnimalView View => view;

    public WildlifeArea.Id AreaId => myArea.Id;

    public BreedScriptableDictionary.Species Species => Entry.Species;

    public string Sound => Entry.SoundId;

    public required Activity Idling { get; init; }

    /// <summary>What it does while it snows, if that differs.</summary>
    public Activity? InSnow { get; init; }

    public required Activity Ordering { get; init; }

    /// <summary>What it does while it reads a flyer; null for an animal that keeps its pose.</summary>
    public Activity? Reading { get; init; }

    /// <summary>Added to the top of the sprite for balloons and effects, and as large as the animal.</summary>
    public Vector2 FixSpriteCenter { get; init; }

    public StatusType Status
    {
        get;
        set
        {
            var from = field;
            field = value;
            statusChangeSubject.Publish(new(this, from, value));
        }
    }

    /// <summary>At most the breed's target. Writes are ignored once the player owns the breed.</summary>
    public int Friendship
    {
        get => preferences.Get(saveKey + "FriendShip", 0);
        set
        {
            if (!IsBreedMoreOwnable())
                return;
            var (old, next) = (Friendship, Math.Min(value, Entry.Friendship));
            preferences.Set(saveKey + "FriendShip", next);
            friendShipChangeSubject.Publish(new(this, next - old));
        }
    }

    public bool CanGainFriendship => IsBreedMoreOwnable();

    /// <summary>How many ice creams it still wants.</summary>
    public int Hunger
    {
        get => preferences.Get(saveKey + "Hunger", 0);
        set => preferences.Set(saveKey + "Hunger", Math.Max(value, 0));
    }

    public bool IsTookFirstOrder
    {
        get => preferences.Get(saveKey + "IsTookFirstOrder", false);
        set
        {
            if (value == IsTookFirstOrder)
                return;
            preferences.Set(saveKey + "IsTookFirstOrder", value);
        }
    }

    private BreedScriptableDictionary.Value Entry => breedDic.Get(breed);

    /// <summary>The names of the area and the zone belong to the key.</summary>
    public static string KeyOf(string area, string zone, BreedScriptableDictionary.Key breed) => $"save{area}{zone}{breed}";

    public void Show(float showAnimDelay = 0)
    {
        Status = StatusType.Idle;
        View.Object.Active = true;
        Object.StopTweens();
        Object.Scale = Vector2.One;
        Idle();
        if (areas.Current == (Areas.Id)AreaId)
            StartRoutine(ref arrival, Appear(showAnimDelay));
        else
            animPreset.PunchScale(Object).After(showAnimDelay);
        if (IsHungry())
            Status = StatusType.WantIceCream;
    }

    /// <summary>To be called when the player comes to its place: an animal that is still being painted appears later.</summary>
    public void Greet()
    {
        View.Prepare();
        if (View.IsPainted)
            return;
        order.HideWish();
        StartRoutine(ref arrival, Appear());
    }

    /// <summary>Hunger, friendship and the recipe stay as they are.</summary>
    public void Hide()
    {
        arrival?.Stop();
        Status = StatusType.Hide;
        order.HideBalloons();
        View.Object.Active = false;
    }

    public void Feed(int hearts)
    {
        Hunger--;
        AddFriendship(hearts);
    }

    public void AddFriendship(int friendship) => Friendship += friendship;

    public void Taming()
    {
        if (IsTamable())
            Friendship = 0;
    }

    public Vector2 GetSpriteTopCenterPos() => View.Top + FixSpriteCenter * Object.ToWorld.M11;

    public WildlifeAreaGameObject GetWildlifeAreaGO() => myArea;

    public bool IsFriendshipEnough() => Friendship == Entry.Friendship;

    public bool IsBreedMoreOwnable() => breedOwnableCountPersistence.IsMoreOwnable(breed);

    public bool IsTamable() => IsFriendshipEnough() && IsBreedMoreOwnable();

    /// <summary>The player owns the breed, however it was obtained.</summary>
    public bool IsTamed() => !IsBreedMoreOwnable();

    public bool IsShowing() => Status != StatusType.Hide;

    public bool IsHungry() => Hunger > 0;

    /// <summary>Answers a tap.</summary>
    public void Nod() => View.Actor.Nod();

    protected override void Created()
    {
        list.Add(this);
        myArea = Object.GetAbove<WildlifeAreaGameObject>()!;
        myZone = Object.GetAbove<WildlifeZone>()!;
        balloonAnchor.Scale = new(BalloonScale);
        saveKey = KeyOf(myArea.Object.Name, myZone.Object.Name, breed);
        if (!tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome))
        {
            IsTookFirstOrder = false;
            Friendship = 0;
        }
        if (Hunger != 0)
            WantIceCream = ChooseIceCream();
        ListenForOrders();
    }

    protected override void FirstFrame() => Idle();

    private void Idle() => Actor.Do(weather.IsPlaying && InSnow != null ? InSnow : Idling);

    /// <summary>Its hop, the puff of dust and its balloon wait until it is painted.</summary>
    private IEnumerable<Wait> Appear(float delay = 0)
    {
        var isPainted = View.PrepareToAppear();
        if (!isPainted())
            yield return Wait.Until(isPainted);
        dusts.Show(Object.WorldPosition, Dusts.Order);
        animPreset.PunchScale(Object).After(delay);
        if (IsWaitingToOrder)
            order.ShowWish();
    }

    /// <summary>A number of ice creams with its weight.</summary>
    public readonly record struct RandomHunger(int Hunger, int Prob) : IRandomable
    {
        public int GetProbability() => Prob;
    }
}
