using Boards;

namespace Tour;

/// <summary>The board on which every sound can be heard.</summary>
public sealed class SoundStops : Stops
{
    public override Shape[] Shapes => [Shape.Phone];

    protected override void Visit()
    {
        SoundBoard.Show(Play.Game);
        Play.Wait(seconds: .5);
        Photograph("board");
    }
}
