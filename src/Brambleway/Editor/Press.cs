namespace Brambleway;

/// <summary>
/// What a press on the park means while the player arranges it. The thing is the one that a drag moves, and the copy the one that was pressed.
/// </summary>
public readonly record struct Press(Press.Dragging Drag, Press.Clicking Click, Editable? Thing = null, PlaceGhost? Copy = null)
{
    public enum Dragging
    {
        MovesView,
        MovesThing,

        /// <summary>Floors or fences, from where the finger came down.</summary>
        LaysRow,

        /// <summary>From the last piece of the row before.</summary>
        LaysNextRow,
    }

    public enum Clicking
    {
        /// <summary>What lies there, or nothing: then the selection ends.</summary>
        Selects,
        EndsSelection,

        /// <summary>Puts the piece in the hand there.</summary>
        MovesPiece,

        /// <summary>Lays the floor or the fence in the hand there, and takes the next one.</summary>
        Lays,
    }
}
