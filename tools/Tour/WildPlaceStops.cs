using Brambleway;
using Player;

namespace Tour;

/// <summary>The seven places, with every zone filled, in the narrowest window, with nobody hungry, and with nobody there.</summary>
public sealed class WildPlaceStops : Stops
{
    private static readonly string[] Kinds = ["place", "tall", "fed", "empty", "wide", "cinema", "tablet", "double"];

    public override string Name => "wild";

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
            if (!Kinds.Any(kind => IsWanted($"{kind}-{name}", out _)))
                continue;
            var zones = Play.Get<WildlifeAreaList>().Find(row.Id)!.Gens.Select(gen => gen.Zone).ToList();
            zones.ForEach(zone => zone.Gen());
            Play.Travel(row.Id);
            Play.Wait(seconds: 2);
            Photograph($"place-{name}");
            Play.Stage.View.Resize(590, 1280);
            Play.Wait(seconds: .2);
            Photograph($"tall-{name}");
            foreach (var (width, kind) in new[] { (1600, "wide"), (2150, "cinema"), (1200, "tablet"), (3200, "double") })
            {
                Play.Stage.View.Resize(width, 900);
                Play.Wait(seconds: 1.5);
                Photograph($"{kind}-{name}");
            }
            Play.Stage.View.Resize(720, 1280);
            foreach (var zone in zones)
            {
                zone.Wildlife.Hunger = 0;
                zone.Clear();
                zone.Gen();
            }
            Play.Wait(seconds: 1.5);
            Photograph($"fed-{name}");
            zones.ForEach(zone => zone.Clear());
            Play.Wait(seconds: 1);
            Photograph($"empty-{name}");
        }
    }
}
