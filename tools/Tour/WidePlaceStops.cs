/*
 * Photographs a place in three other window shapes, then at 1600 by 900 as it is, in snow and with
 * its zones cleared. Clearing comes last because the other pictures need the animals.
 */
using Brambleway;

namespace Tour;

/// <summary>The places in landscape windows, under snow, and at last with nobody there.</summary>
public sealed class WidePlaceStops : PlaceStops
{
    public override string Name => "wild";

    protected override string[] Kinds => ["", "tablet-", "usual-", "cinema-", "snow-", "empty-"];

    protected override void Visit(string name, IReadOnlyList<WildlifeZone> zones)
    {
        PhotographIn(1200, 900, $"tablet-{name}");
        PhotographIn(1440, 900, $"usual-{name}");
        PhotographIn(2100, 900, $"cinema-{name}");
        PhotographIn(1600, 900, name);
        PhotographInSnow(1600, 900, $"snow-{name}");
        foreach (var zone in zones)
            zone.Clear();
        PhotographIn(1600, 900, $"empty-{name}");
    }
}
