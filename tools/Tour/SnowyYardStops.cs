/*
 * Lays out a yard of floors, fences, flowers and lights, then photographs it under snow from the
 * usual distance, near and afar, and ends with the tile inventory. Visit puts everything down
 * through the Gardener before the scene opens, and FloorAt chooses the floor for each spot. The
 * snow must have settled before the first picture, which LetItSnow sees to.
 */
using Brambleway;
using Player;
using Vesk.Touch;
using F = Brambleway.Fence.Id;
using T = Brambleway.Tile.Id;

namespace Tour;

/// <summary>Paths, floors, flowers and lights in the player's yard, under snow.</summary>
public sealed class SnowyYardStops : Stops
{
    /// <summary>A narrow path of each, from back to front.</summary>
    private static readonly T[] Paths = [T.StoneGrass, T.Stone, T.WoodGrass, T.Brick];

    private static readonly F[] Fences = [F.ChristmasLightBush, F.ChristmasLightBush, F.WhiteWood, F.FlowerWhiteWood, F.CherryBlossomBush, F.RedRoseBush];

    private static readonly Furniture.Id[] Flowers =
    [
        Furniture.Id.YellowFlower, Furniture.Id.PinkFlower, Furniture.Id.WhiteFlower, Furniture.Id.Lilyturf, Furniture.Id.RosePot,
        Furniture.Id.WhiteGardenPot,
    ];

    protected override void Visit()
    {
        GameStates.FinishTutorials(Play.Application);
        var yard = new Gardener(Play.Application);
        for (var x = 0; x < 26; x += 2)
        {
            for (var y = 0; y < 26; y += 2)
                yard.Put(FloorAt(x, y), x, y);
        }
        // i runs over the odd numbers from 1 to 23, so i / 4 gives each entry two neighbouring
        // pieces: 1 and 3 take the first, 21 and 23 the last.
        for (var i = 1; i < 25; i += 2)
            yard.Put(Fences[i / 4 % Fences.Length], i, 0);
        foreach (var (i, flower) in Flowers.Index())
            yard.Put(flower, 1 + i * 2, 2);
        yard.Put(Furniture.Id.YellowFlowerGarden, 9, 6);
        yard.Put(Furniture.Id.WhiteGardenGate, 8, 18);
        yard.Put(Furniture.Id.ButterflyFlowerGarden, 14, 19);
        yard.Put(Furniture.Id.LightGarland, 8, 22);
        yard.Put(Furniture.Id.ChristmasSmallLightTree, 23, 22);
        yard.Put(Furniture.Id.LightLittleTree, 23, 18);
        PlayScene.Open(Play.Application);
        Play.Wait(seconds: 1);
        LetItSnow();
        Photograph();
        LookAt(Play.Find("LightGarland").WorldPosition, size: 5);
        Photograph("near");
        // The largest size the camera allows; ResetZoom undoes it before the tiles are shown.
        Play.Get<PinchToZoom>().ZoomTo(Play.Get<MainCamera>().ClampSize(float.MaxValue));
        Play.Wait(seconds: 2);
        Photograph("afar");
        Play.Application.Get<Tile>().Give(T.PinkGrass, T.PinkGrass, T.Stone);
        Play.Tap("EditButton");
        Play.Get<MainCamera>().ResetZoom();
        Play.Wait(seconds: 2);
        Play.Tap("<word=Tiles>");
        Play.Wait(seconds: 2);
        Photograph("tiles");
    }

    private static T FloorAt(int x, int y)
    {
        // A strip at x 16 to 20, wood at y 4 to 10 and blue pattern at y 12 to 18. It is tested
        // first.
        if (x is >= 16 and < 22 && y is >= 4 and < 20)
            return y < 12 ? T.Wood : T.PatternBlue;
        // With even y below 26, the remainder is 4 at 4, 10, 16 and 22, and y / 6 turns these into
        // 0 to 3, the indices of Paths. A deeper yard would need more paths.
        return x < 14 && y % 6 == 4 ? Paths[y / 6] : T.SummerGrass;
    }
}
