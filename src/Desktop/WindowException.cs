namespace Desktop;

/// <summary>The machine has no display, or none that can draw the game. The message is shown to the player.</summary>
public sealed class WindowException(string? reason) : Exception(
    $"The window cannot be opened: {reason}.\nBrambleway needs a display and a graphics driver with OpenGL 3.3.");
