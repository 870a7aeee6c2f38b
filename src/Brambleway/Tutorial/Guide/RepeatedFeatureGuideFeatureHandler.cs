/*
 * Adds a unit to the current guide task when a matching event occurs, and moves on to the repeat
 * list when the welcome list ends. Created makes the subscriptions: AddOn ties a stream to the
 * kinds it counts for and leads to AddDoneTask. New fences and tiles take two steps, since a
 * purchase only sets a flag and a later placement counts if that flag is set. OnArrive clears the
 * flag, so each repetition asks for a new purchase.
 */
using Engine;
using Vesk.Engage;
using Vesk.Tutorial;
using Id = Vesk.Tutorial.FeatureGuide.Feature.Id;

namespace Brambleway;

/// <summary>Counts the features that take one unit per event, and starts the repeat list after the welcome list.</summary>
public sealed class RepeatedFeatureGuideFeatureHandler : FeatureHandler
{
    /// <summary>
    /// GuideTaskEvents has constants with the same two texts. Change them together, or the classes
    /// will no longer mean the same flag.
    /// </summary>
    public const string FenceBoughtKey = "RepeatedFeatureIsBuyNewFence";
    public const string TileBoughtKey = "RepeatedFeatureIsBuyNewTile";

    [Inject] private readonly FeatureGuide.DoneSubject listDone = null!;
    [Inject] private readonly Furniture.CreateSubject furnitureCreated = null!;
    [Inject] private readonly Fence.CreateSubject fenceCreated = null!;
    [Inject] private readonly Fence.PlaceSubject fencePlaced = null!;
    [Inject] private readonly Tile.CreateSubject tileCreated = null!;
    [Inject] private readonly Tile.PlaceSubject tilePlaced = null!;
    [Inject] private readonly Paw.TakeIceCreamSubject served = null!;
    [Inject] private readonly MyArea.ContractCompleteSubject yardBought = null!;
    [Inject] private readonly Recycle.RecycleSubject recycled = null!;
    [Inject] private readonly ScreenCapture.CaptureButtonPressSubject shutterPressed = null!;
    [Inject] private readonly ShopRandomBox.RewardSubject shopBoxOpened = null!;
    [Inject] private readonly WorldRandomBox.RewardSubject worldBoxOpened = null!;
    [Inject] private readonly PetCreator.TamingSubject tamed = null!;
    [Inject] private readonly Pet.LevelUpSubject petLevelledUp = null!;
    [Inject] private readonly FeatureGuideButton button = null!;
    [Inject] private readonly MyArea myArea = null!;
    [Inject] private readonly WildlifeList wildlifeList = null!;
    [Inject] private readonly Pet pet = null!;

    /// <summary>
    /// Does nothing without a current feature. The sum is capped at the task amount, so a further
    /// event at 5 of 5 leaves it at 5.
    /// </summary>
    public void AddDoneTask()
    {
        if (Guide.CurrentFeature is { } feature)
            Guide.DoneCurrentFeatureTask(Math.Min(Guide.GetDoneCurrentFeatureTaskAmount() + 1, feature.TaskAmount));
    }

    protected override void Created()
    {
        base.Created();
        AddOn(furnitureCreated.Stream, Id.GetNewFurniture1, Id.GetNewFurniture3, Id.GetNewFurniture3Repeat1);
        AddOn(served.Stream, Id.SellIceCream3, Id.SellIceCream7, Id.SellIceCream5Repeat1);
        AddOn(yardBought.Stream, Id.OpenNewMyArea1, Id.OpenNewMyArea1Repeat1);
        AddOn(recycled.Stream, Id.TryRecycle1, Id.TryRecycle1Repeat1);
        AddOn(shutterPressed.Stream, Id.CaptureScreen1Repeat1);
        // The flag is read when the fence is placed, not when the subscription is made, so a
        // purchase made in the meantime is noticed.
        AddOn(fencePlaced.Stream.Where(_ => IsSet(FenceBoughtKey)), Id.PlaceNewFence1Repeat1);
        AddOn(tilePlaced.Stream.Where(_ => IsSet(TileBoughtKey)), Id.PlaceNewTile1Repeat1);
        AddOn(shopBoxOpened.Stream, Id.OpenGiftBox1Repeat1, Id.OpenCloverBox1Repeat1);
        AddOn(worldBoxOpened.Stream, Id.OpenGiftBox1Repeat1, Id.OpenCloverBox1Repeat1);
        AddOn(tamed.Stream, Id.BeFriends1Repeat1);
        AddOn(petLevelledUp.Stream, Id.LevelUpFriend1Repeat1);

        // Buying adds no unit itself; it only opens the way for the placement filter above.
        While(fenceCreated.Stream, () => SetFlag(FenceBoughtKey, true), Id.PlaceNewFence1Repeat1);
        While(tileCreated.Stream, () => SetFlag(TileBoughtKey, true), Id.PlaceNewTile1Repeat1);
        // Only the end of the welcome list leads on. The end of any other list is filtered out
        // here.
        Own(listDone.Stream.Where(static list => list == FeatureGuide.Sequence.Welcome).Subscribe(_ => StartRepeat()));
    }

    protected override void OnArrive(FeatureGuide.Feature feature)
    {
        // Clearing comes before the base call, so whatever the base does on arrival already finds
        // the flag unset.
        if (feature.Kind == Id.PlaceNewFence1Repeat1)
            SetFlag(FenceBoughtKey, false);
        if (feature.Kind == Id.PlaceNewTile1Repeat1)
            SetFlag(TileBoughtKey, false);
        base.OnArrive(feature);
    }

    /// <summary>A task that can no longer be done counts as done.</summary>
    protected override void CheckAlreadyDone(FeatureGuide.Feature feature)
    {
        // Covers tasks for which the game may have nothing left to offer. Friends at their top
        // level aren't enough while an animal is still untamed, as that one could be levelled up
        // later.
        var isExhausted = feature.Kind switch
        {
            Id.OpenNewMyArea1 or Id.OpenNewMyArea1Repeat1 => myArea.IsAllContract(),
            Id.BeFriends1Repeat1 => wildlifeList.IsAllTamed(),
            Id.LevelUpFriend1Repeat1 => wildlifeList.IsAllTamed() && pet.IsAllMaxLevel(),
            _ => false,
        };
        // One unit completes these kinds, because GuideTasks gives each of them an amount of 1. A
        // kind with a larger amount would need that amount here.
        if (isExhausted)
            Guide.DoneCurrentFeatureTask(1);
    }

    private void AddOn<T>(R3.Observable<T> happened, params Id[] kinds) => While(happened, AddDoneTask, kinds);

    /// <summary>
    /// The id is the first row of the repeat families in GuideTasks, so the two have to change
    /// together.
    /// </summary>
    private void StartRepeat()
    {
        Guide.StartFeature(Id.GetNewFurniture3Repeat1);
        button.ShowExclamationMark();
    }
}
