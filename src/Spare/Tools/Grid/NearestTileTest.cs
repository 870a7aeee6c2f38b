using Engine;

namespace Brambleway;

/// <summary>Writes the numbers of the cell to which the mouse points.</summary>
public sealed class NearestTileTest(Label text) : CellFollower
{
    protected override void Updated(float seconds)
    {
        base.Updated(seconds);
        text.Text = $"iso( {IsoCell.x},{IsoCell.y})  wo({WorldCell.x},{WorldCell.y})";
    }
}
