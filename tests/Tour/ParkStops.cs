using Brambleway;
using Vesk.Isometric;

namespace Tour;

public sealed class ParkStops : Stops
{
    protected override void Visit()
    {
        PlayScene.Open(Play.Application);
        Buy(0);
        Play.Wait(seconds: 3);
        Photograph("fresh");
        Play.Drag(new(360, 900), new(360, 400));
        Photograph("below");
        Zoom(20);
        Photograph("near");
        Zoom(-20);
        Photograph("far");
        Buy(8);
        Zoom(-20);
        Photograph("8-yards");
        Buy(20);
        Zoom(-20);
        Photograph("20-yards");
    }

    private void Zoom(float turns)
    {
        Play.Stage.Input.Wheel(new(360, 640), turns);
        Settle();
    }

    /// <summary>The tiles are there as soon as their pictures are drawn.</summary>
    private void Settle()
    {
        Play.Wait(seconds: 1);
        Play.Stage.Studio.Finish();
        Play.Step();
    }

    private void Buy(int yards)
    {
        var park = Play.Application.Get<MyArea>();
        for (var id = 1; id <= yards; id++)
            park.Contract((MyArea.Id)id);
        Pave(yards);
        Settle();
    }

    /// <summary>Each yard has a lawn and a floor of its own in the middle.</summary>
    private void Pave(int yards)
    {
        var (tiles, isometric) = (Play.Application.Get<Tile>(), Play.Application.Get<Isometric>());
        foreach (var yard in Yard.All.Take(yards + 1).Where(yard => !tiles.Placed.Values.Any(IsIn(yard))))
        {
            for (var i = 0; i < 169; i++)
            {
                var (x, y) = (i % 13, i / 13);
                var isInside = x is > 3 and < 9 && y is > 3 and < 9;
                var record = tiles.Create(isInside ? (Tile.Id)((int)yard.Id % 33 + 1) : Tile.Id.SummerGrass, diskSave: false);
                record.worldCellIndex = isometric.ConvertToWorldCell(
                    new((int)(yard.Cells.Left + .5f) + 2 * x, (int)(yard.Cells.Bottom + .5f) + 2 * y));
                tiles.PlaceAndSave(record);
            }
        }

        Func<Tile.Data, bool> IsIn(Yard yard) => laid =>
            isometric.ConvertToIsometricCell(laid.worldCellIndex) is var cell && Yard.At(new(cell.x, cell.y)) == yard;
    }
}
