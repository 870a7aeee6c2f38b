namespace Desktop;

/// <summary>The machine has no display, or none that can draw the game.</summary>
public sealed class WindowException(string message) : Exception(message);
