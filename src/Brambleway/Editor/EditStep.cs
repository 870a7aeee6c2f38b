using Vesk.Serializable;

namespace Brambleway;

/// <summary>
/// What one gesture changed in the editor. MoveBack shows its pieces where they were, and returns those that are to be placed there. The
/// step can't be undone once all its pieces are recycled. Cells are where the player sees that it is undone.
/// </summary>
public sealed record EditStep(Func<Editable[]> MoveBack, Func<bool> CanUndo, Vector2Int[] Cells)
{
    /// <summary>All go back before any is placed, since they may have changed places.</summary>
    public void Undo()
    {
        foreach (var thing in MoveBack())
        {
            thing.IsMute = true;
            thing.Place();
            thing.IsMute = false;
            thing.PlayShowUpAnim();
        }
    }
}
