using System.Numerics;
using Engine;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>A wild animal in its zone. It orders ice cream until its friendship is full, and then becomes a pet.</summary>
public sealed partial class Wildlife(BreedScriptableDictionary.Key breed) : Component
{
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly StatusChangeSubject statusChangeSubject = null!;
    [Inject] private readonly FriendShipChangeSubject friendShipChangeSubject = null!;
    [Inject] private readonly TakingOrderSubject takingOrderSubject = null!;
    [Inject] private readonly PromoteSubject promoteSubject = null!;

    private bool isTakingOrder;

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

    public WildlifeArea.Id AreaId { get; init; }

    public StatusType Status
    {
        get;
        set
        {
            var from = field;
            field = value;
            statusChangeSubject.subject.OnNext(new(this, from, value));
        }
    }

    public int Friendship { get; set; }

    public int Hunger { get; set; }

    public bool IsTookFirstOrder => preferences.Get($"{breed}IsTookFirstOrder", false);

    public void AddFriendship(int friendship)
    {
        Friendship += friendship;
        friendShipChangeSubject.subject.OnNext(new(this, friendship));
    }

    public void OnTakingOrder()
    {
        isTakingOrder = true;
        Status = StatusType.WaitIceCream;
        takingOrderSubject.subject.OnNext(new(this));
    }

    public void OnPromoted() => promoteSubject.subject.OnNext(new(this));

    public bool IsTakingOrder() => isTakingOrder;

    public Vector2 GetSpriteTopCenterPos() => Object.WorldPosition;

    public bool IsFriendshipEnough() => Friendship > 0;

    public bool IsBreedMoreOwnable() => Hunger >= 0;

    public bool IsTamable() => IsFriendshipEnough() && IsBreedMoreOwnable();

    public bool IsTamed() => !IsBreedMoreOwnable();

    public void Taming()
    {
        if (IsTamable())
            Friendship = 0;
    }

    public bool IsShowing() => Status != StatusType.Hide;

    public bool IsHungry() => Hunger > 0;

    public bool IsNomad() => WildlifeArea.IsNomad(AreaId);
}
