/*
 * Runs the waves that make a few seated pets want ice cream. Each wave replaces the last one:
 * MakeWave sets leftover hunger to 0, draws new pets and ends the wave. HasNeed tells the base
 * class which pets are still hungry, and the end of the welcome tutorial begins the cycle.
 */
using Engine;
using Vesk.Serializable;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Makes some of the pets hungry.</summary>
public sealed class PetHunger() : PetNeed("MyAreaHungerTimer", HungerInterval, "lastHungerTimeStamp", refreshInterval: 420)
{
    public const int HungerInterval = 25;

    /// <summary>
    /// The upper bounds are exclusive: 2 or 3 pets, or fewer if fewer are seated, get a hunger of 1
    /// or 2 each.
    /// </summary>
    private static readonly Vector2Int HungryPetNum = new(2, 4);
    private static readonly Vector2Int RandomHunger = new(1, 3);

    [Inject] private readonly TutorialManager.ChangeSubject tutorialChangeSubject = null!;

    public override void MakeWave()
    {
        // Covers invited pets without a seat too, whose hunger can only be cleared in the record.
        foreach (var record in Pet.Invited.Where(HasNeed))
        {
            if (FindPresent(record) is { } petGo)
                petGo.SetHunger(0);
            else
                Pet.SetHunger(record.InstanceId, 0);
        }
        foreach (var petGo in ChoosePresent(HungryPetNum))
            petGo.SetHunger(Random.Next(RandomHunger.x, RandomHunger.y));
        EndWave();
    }

    protected override bool HasNeed(Pet.Data record) => record.Hunger != 0;

    protected override void Created()
    {
        base.Created();
        Own(tutorialChangeSubject.Stream.Where(step => step == TutorialManager.Tutorial.DoneWelcome).Subscribe(_ => Begin()));
    }
}
