/*
 * Runs the waves that give fur balls to a few seated pets. MakeWave first clears what is left of
 * the last wave, then divides a random total among the chosen pets and closes with EndWave. The
 * base class supplies the choice of pets and the timer, which relies on HasNeed to tell whether a
 * pet still carries any. Tutorial steps and pets that run out of fur balls also drive the timer.
 */
using Engine;
using Vesk.Serializable;
using Vesk.Tutorial;
using static Vesk.Util.Util;

namespace Brambleway;

/// <summary>Distributes fur balls among some of the pets.</summary>
public sealed class PetFurballs() : PetNeed("MyAreaFurballTimer", interval: 600, "lastFurballTimeStamp", refreshInterval: 1800)
{
    /// <summary>
    /// The upper bounds are exclusive: 1 to 3 pets share 6 to 10 fur balls.
    /// </summary>
    public static readonly Vector2Int HasFurballPetNum = new(1, 4);
    public static readonly Vector2Int TotalRandomFurball = new(6, 11);

    [Inject] private readonly FurBallPersistence furBallPersistence = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialChangeSubject = null!;
    [Inject] private readonly PetGameObject.HasNoFurballSubject hasNoFurballSubject = null!;

    public override void MakeWave()
    {
        Logger.Debug("TryToRefreshFurball MakePetFurball", nameof(PetFurballs));
        // Above this limit the wave is dropped whole: pets keep the fur balls they have, and
        // EndWave is not reached.
        if (furBallPersistence.Value > FurBallPersistence.MakeMax)
            return;
        foreach (var record in Pet.Invited.Where(HasNeed))
        {
            // A seated pet is changed through its game object. One without a seat has none, so its
            // record is changed directly.
            if (FindPresent(record) is { } petGo)
                petGo.SetFurball(0);
            else
                Pet.SetFurball(record.InstanceId, 0);
        }
        var chosen = ChoosePresent(HasFurballPetNum);
        var total = Random.Next(TotalRandomFurball.x, TotalRandomFurball.y);
        // With nobody seated there is nothing to divide, but the wave still ends below.
        if (chosen.Length > 0)
        {
            foreach (var (petGo, share) in chosen.Zip(DivideFairly(total, Math.Min(total, chosen.Length))!))
                petGo.SetFurball(share);
        }
        EndWave();
    }

    protected override bool HasNeed(Pet.Data record) => record.Furball != 0;

    protected override void Created()
    {
        base.Created();
        Own(tutorialChangeSubject.Stream.Subscribe(OnTutorialChange));
        Own(hasNoFurballSubject.Stream.Subscribe(_ => StartTimerIfServed()));
    }

    private void OnTutorialChange(TutorialManager.Tutorial step)
    {
        // The welcome only sets a missing time stamp. The timer restarts when the fur ball
        // tutorial is done.
        if (step == TutorialManager.Tutorial.DoneWelcome)
            StampIfMissing();
        else if (step == TutorialManager.Tutorial.DoneFurball)
            Begin();
    }
}
