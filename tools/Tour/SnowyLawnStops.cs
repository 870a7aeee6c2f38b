/*
 * Builds a plain lawn, opens the park in snow and lays another grass over it, first by a tap and
 * then over the whole yard. The lawn and the tiles to be laid must be in place before the scene
 * opens.
 */
using System.Numerics;
using Brambleway;
using Player;

namespace Tour;

/// <summary>The player lays a lawn in the snow.</summary>
public sealed class SnowyLawnStops : Stops
{
    public override Shape[] Shapes => [Shape.Phone, Shape.Wide];

    protected override void Visit()
    {
        GameStates.FinishTutorials(Play.Application);
        var yard = new Gardener(Play.Application);
        // Fills rows of 13 tiles. Every 37th tile from number 20 on is the other grass: 20 lies in
        // column 7 of row 1, 57 in column 5 of row 4.
        for (var i = 0; i < FreshYard.TileCount; i++)
            yard.Put(i % 37 == 20 ? Tile.Id.SummerGrass2 : Tile.Id.SummerGrass, i % 13 * Tile.Side, i / 13 * Tile.Side);
        Play.Application.Get<Tile>().Give(Enumerable.Repeat(Tile.Id.SummerGrass2, 52));
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 1);
        LetItSnow();
        Photograph("before");
        Play.Tap("EditButton");
        Play.Wait(seconds: 1);
        Play.Tap("<word=Tiles>");
        Play.Wait(seconds: 1);
        Play.Tap("SummerGrass2Card");
        Play.Wait(seconds: 1);
        Play.Paint();
        Photograph("held");
        Play.TapAt(Middle + new Vector2(90, 45));
        Play.Wait(seconds: .5);
        Photograph("next");
        Play.Wait(seconds: 1);
        Play.Tap("EditTileContextMenu/Container/FillYard");
        Play.Wait(seconds: 2);
        Play.Paint();
        Photograph("paved");
        Play.Tap("DoneButton");
        Play.Wait(seconds: 2);
        Photograph();
    }
}
