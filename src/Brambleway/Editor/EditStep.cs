namespace Brambleway;

/// <summary>What one gesture changed in the editor. It can't be undone once all its pieces are recycled.</summary>
public sealed record EditStep(Action Undo, Func<bool> CanUndo);
