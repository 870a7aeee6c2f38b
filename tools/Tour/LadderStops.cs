/*
 * Photographs the decor ladder for a small, a middling and a large park. The three nested classes
 * each supply a place name and a Furnish, and the shared Visit furnishes, opens the park, sets the
 * points to its real total, claims rewards and opens the dialog.
 */
using Brambleway;
using Player;
using Things = Brambleway.Furniture.Id;

namespace Tour;

/// <summary>The ladder of decor points in three parks, which have as many points as it shows.</summary>
public abstract class LadderStops(string place) : Stops
{
    public override string Name => "progress-ladder";

    protected abstract void Furnish();

    /// <summary>The last reward that the player has reached is not claimed yet, unless it is the highest.</summary>
    protected override void Visit()
    {
        Furnish();
        Play.OpenPark();
        // The total is read from the opened park, so Furnish and OpenPark must come first.
        var points = Play.Get<ParkDecor>().Total;
        Play.Get<DecorPoints.Persistence>().Value = points;
        Play.Get<DecorPoints.TopRecordPersistence>().Value = points;
        var ladder = Play.Get<DecorLadder>();
        var reached = ladder.Rungs.Count(rung => rung.DecorPoints <= points);
        // With 3 of 5 rungs reached, 2 are claimed and the third stays open. With all 5 reached,
        // all are claimed. With none reached, Take gets -1 and yields nothing.
        foreach (var rung in ladder.Rungs.Take(reached == ladder.Rungs.Count ? reached : reached - 1))
            ladder.SetRewarded(rung);
        Play.Tap("DecorPointsDialogButton");
        Play.Wait(seconds: 1.3);
        // The middle park alone is shown in every language.
        if (place == "middle")
            InEveryLanguage(place, pause: .2);
        else
            Photograph(place);
    }

    public sealed class AtFoot() : LadderStops("foot")
    {
        protected override void Furnish()
        {
            GameStates.Prepare(Play.Application, GameState.TutorialsDone);
            var yard = new Gardener(Play.Application);
            yard.Put(Things.Tent, 2, 2);
            yard.Put(Things.Fountain, 11, 11);
            yard.Put(Things.Bench1, 11, 8);
            yard.Put(Things.RosePot, 15, 10);
        }
    }

    public sealed class InMiddle() : LadderStops("middle")
    {
        protected override void Furnish() => GameStates.Prepare(Play.Application, GameState.Level7WithFriends);
    }

    public sealed class AtTop() : LadderStops("top")
    {
        protected override void Furnish()
        {
            Estate.Furnish(Play.Application, yards: 12);
            GameStates.SetLevel(Play.Application, 12);
        }
    }
}
