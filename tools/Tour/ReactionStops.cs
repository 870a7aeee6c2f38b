/*
 * Serves one order for each possible number of hearts to each species and photographs the guest's
 * reaction. Visit picks a guest and a mistake, and Serve lets the shared cook welcome, prepare,
 * hand over and leave, in that order. The order with empty hands also shows the faces of waiting,
 * once per species.
 */
using Brambleway;
using Player;
using R3;
using Species = Brambleway.BreedScriptableDictionary.Species;

namespace Tour;

/// <summary>A cat and a dog at the window: their waiting, and their reactions to 0 to 5 hearts.</summary>
public sealed class ReactionStops : Stops
{
    /// <summary>Indexed by the number of hearts that result.</summary>
    private static readonly Mistake[] Mistakes =
    [
        Mistake.EmptyHands, Mistake.WrongCone | Mistake.TooMuchCream, Mistake.WrongFlavor | Mistake.TooManyPieces,
        Mistake.TooLittleCream, Mistake.TooManyPieces, Mistake.None,
    ];

    private Cook cook = null!;

    public override string Name => "kitchen-reaction";

    protected override void Visit()
    {
        Play.Begin(GameState.OwnsEverything);
        cook = new(Play);
        foreach (var species in Enum.GetValues<Species>())
        {
            var guests = Play.Get<PetAttacher>().Attached.Where(pet => pet.Species == species).ToArray();
            // Takes the guests in turn: with two of a species, 0 to 5 hearts go to guests 0, 1, 0,
            // 1, 0, 1. A species without an attached pet would divide by zero.
            foreach (var (hearts, mistake) in Mistakes.Index())
                Serve(guests[hearts % guests.Length], mistake, $"{species}-{hearts}");
        }
    }

    private void Serve(PetGameObject guest, Mistake mistake, string name)
    {
        cook.Welcome(guest, Recipes.Fountain[1]);
        cook.MakeOrder(mistake);
        cook.GoTo(Station.Guest);
        if (mistake == Mistake.EmptyHands)
            ShowWaiting(guest.Species);
        var isRated = false;
        // Subscribes before the hand-over, so that a verdict given during it is not missed.
        using var verdict = Play.Get<Picket.ShowCompleteSubject>().Stream.Subscribe(_ => isRated = true);
        cook.HandOver();
        Play.WaitUntil(() => isRated, "the verdict");
        Photograph(name);
        cook.Leave();
        Play.Wait(3);
    }

    private void ShowWaiting(Species species)
    {
        foreach (var face in Enum.GetValues<WaitingGuest.SatisfactionType>())
        {
            // GetValues yields the faces in ascending order, so one wait can carry on from the
            // last.
            while (Play.Get<WaitingGuest>().Satisfaction < face)
                Play.Wait(1);
            Play.Wait(1);
            Photograph($"{species}-waiting-{face}");
        }
    }
}
