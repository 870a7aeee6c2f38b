/*
 * Visits each wildlife area that has slots and photographs it under its id in lower case, with the
 * snowfall stopped beforehand.
 */
using Brambleway;
using Player;

namespace Tour;

public sealed class WideWildStops : Stops
{
    protected override void Visit()
    {
        GameStates.Prepare(Play.Application, GameState.TutorialsDone);
        GameStates.SetLevel(Play.Application, 11);
        Play.Application.Get<Cafe.NamePersistence>().Value = "Sunny Scoops";
        Play.OpenPark();
        Play.Get<SnowingPlayer>().Stop();
        foreach (var row in WildlifeAreaCatalog.Rows.Where(row => row.Slots.Count > 0))
        {
            var name = $"{row.Id}".ToLowerInvariant();
            var zones = Play.Get<WildlifeAreaList>().Find(row.Id)!.Gens.Select(gen => gen.Zone).ToList();
            // Zones are filled before travelling, so the two seconds below also give the new
            // arrivals time to settle.
            zones.ForEach(zone => zone.Gen());
            Play.Travel(row.Id);
            Play.Wait(seconds: 2);
            Photograph($"{name}");
        }
    }
}
