/*
 * Travels to each place that has slots and lets a subclass photograph it. The sealed Visit
 * prepares the game once, then for each wanted place fills the zones, goes there, ends any snow
 * and calls the subclass's Visit. Subclasses take their pictures through PhotographIn and
 * PhotographInSnow, which do nothing for unwanted names.
 */
using Brambleway;
using Player;

namespace Tour;

/// <summary>The seven places, with every zone filled.</summary>
public abstract class PlaceStops : Stops
{
    /// <summary>What a picture's name has before the place.</summary>
    protected abstract string[] Kinds { get; }

    protected sealed override void Visit()
    {
        GameStates.Prepare(Play.Application, GameState.TutorialsDone);
        GameStates.SetLevel(Play.Application, 11);
        Play.Application.Get<Cafe.NamePersistence>().Value = "Sunny Scoops";
        Play.OpenPark();
        Play.Get<SnowingPlayer>().Stop();
        foreach (var row in WildlifeAreaCatalog.Rows.Where(row => row.Slots.Count > 0))
        {
            var name = $"{row.Id}".ToLowerInvariant();
            // Saves the journey when no picture of the place is wanted. A kind missing from Kinds
            // can get its place skipped even when its picture was asked for.
            if (!Kinds.Any(kind => IsWanted(kind + name, out _)))
                continue;
            var zones = Play.Get<WildlifeAreaList>().Find(row.Id)!.Gens.Select(gen => gen.Zone).ToList();
            zones.ForEach(zone => zone.Gen());
            Play.Travel(row.Id);
            Play.Wait(seconds: 2);
            if (Play.Get<SnowingPlayer>().HasSnow)
                EndSnow();
            Visit(name, zones);
        }
    }

    protected abstract void Visit(string name, IReadOnlyList<WildlifeZone> zones);

    /// <summary>
    /// Checks the name first, to save the sixteen seconds that snow takes to come and go. It ends
    /// the snow itself, so the next picture starts without it.
    /// </summary>
    protected void PhotographInSnow(int width, int height, string name)
    {
        if (!IsWanted(name, out _))
            return;
        Play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        Play.Wait(seconds: 8);
        PhotographIn(width, height, name);
        EndSnow();
    }

    private void EndSnow()
    {
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 8);
    }

    protected void PhotographIn(int width, int height, string name)
    {
        if (!IsWanted(name, out _))
            return;
        Play.Stage.View.Resize(width, height);
        Play.Wait(seconds: 1.5);
        Photograph(name);
    }
}
