using Brambleway;

namespace Tour;

/// <summary>
/// The places in a phone's shape, in the narrowest window, with nobody hungry, under snow, and with nobody there. One shows its notes in
/// every language.
/// </summary>
public sealed class WildPlaceStops : PlaceStops
{
    public override string Name => "wild";

    public override Shape[] Shapes => [Shape.Phone];

    protected override string[] Kinds => ["place-", "tall-", "fed-", "snow-", "empty-"];

    protected override void Visit(string name, IReadOnlyList<WildlifeZone> zones)
    {
        Photograph($"place-{name}");
        PhotographIn(590, 1280, $"tall-{name}");
        Play.Stage.View.Resize(720, 1280);
        foreach (var zone in zones)
        {
            zone.Wildlife.Hunger = 0;
            zone.Clear();
            zone.Gen();
        }
        Play.Wait(seconds: 1.5);
        PhotographNote($"fed-{name}");
        PhotographInSnow(720, 1280, $"snow-{name}");
        foreach (var zone in zones)
            zone.Clear();
        Play.Wait(seconds: 1);
        PhotographNote($"empty-{name}");
    }

    private void PhotographNote(string name)
    {
        Photograph(name);
        if (!name.EndsWith("lake", StringComparison.Ordinal))
            return;
        InEveryLanguage(name);
        Speak(SystemLanguage.English);
    }
}
