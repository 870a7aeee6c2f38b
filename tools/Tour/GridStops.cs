/*
 * Shows the board of numbered cells, zooms in with the wheel, taps three places and leaves the
 * pointer over a fourth, so that one photograph holds them all.
 */
using Boards;

namespace Tour;

/// <summary>The cells of the park with their numbers.</summary>
public sealed class GridStops : Stops
{
    public override Shape[] Shapes => [Shape.Phone];

    protected override void Visit()
    {
        GridBoard.Show(Play.Game);
        Play.Wait(seconds: 2);
        Play.Stage.Input.Wheel(new(360, 560), turns: 8);
        Play.Wait(seconds: 1);
        Play.TapAt(new(400, 500));
        Play.TapAt(new(330, 560));
        Play.TapAt(new(200, 1000));
        Play.Stage.Input.Move(new(500, 620));
        Play.Wait(seconds: 1);
        Photograph("cells");
    }
}
