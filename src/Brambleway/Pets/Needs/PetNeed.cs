using Engine;
using Vesk.Serializable;
using Vesk.Tutorial;
using Vesk.Util;

namespace Brambleway;

/// <summary>A need that comes in waves to some of the pets in the park.</summary>
public abstract class PetNeed(string timerId, long interval, string stampKey, int refreshInterval)
    : Waves(timerId, interval, stampKey, refreshInterval)
{
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly PetAttacher petAttacher = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly Pet.InviteSubject inviteSubject = null!;
    [Inject] private readonly Pet.DisinviteSubject disinviteSubject = null!;

    protected Pet Pet => pet;

    protected Random Random => random;

    /// <summary>A pet without a seat keeps its need, but nobody can serve it.</summary>
    protected override bool IsRemaining => pet.Invited.Any(record => HasNeed(record) && petAttacher.IsAttached(record.InstanceId));

    protected override bool IsAnyBusy => pet.IsNoneRefreshableStatusPetExist();

    protected abstract bool HasNeed(Pet.Data record);

    protected override bool Concerns(IGuest guest) => guest is PetGameObject;

    protected override void Created()
    {
        base.Created();
        Own(startGameSubject.Stream.Subscribe(_ => OnStartGame()));

        // Pets also lose a need without being served: when their furniture is put away, and when they are sent home.
        Own(worldTransitSubject.Stream.Subscribe(_ => StartTimerAfterWelcome()));
        Own(disinviteSubject.Stream.Subscribe(_ => StartTimerAfterWelcome()));

        // A wave that came while the park was empty has reached nobody. The attacher must have seated a pet that brings its own need.
        Own(inviteSubject.Late.Subscribe(_ => StartTimerAfterWelcome()));
    }

    /// <summary>Called when the tutorial that explains the need is over.</summary>
    protected void Begin()
    {
        StampIfMissing();
        Restart();
    }

    protected void StampIfMissing()
    {
        if (!HasStamp)
            Stamp();
    }

    protected PetGameObject? FindPresent(Pet.Data record) => petAttacher.FindAttached(record.InstanceId);

    /// <summary>From x to y - 1 different pets of the park, or all if there are fewer.</summary>
    protected PetGameObject[] ChoosePresent(Vector2Int number) =>
        [.. random.GetRandomIndexes(petAttacher.Attached, random.Next(number.x, number.y)).Select(i => petAttacher.Attached[i])];

    private void StartTimerAfterWelcome()
    {
        if (tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome))
            StartTimerIfServed();
    }

    private void OnStartGame()
    {
        StampIfMissing();
        Resume();
    }
}
