namespace Engine;

/// <summary>
/// The rule for the size of the interface. The <see cref="View"/> is always equally wide in the units of the interface, so the more of
/// the window it takes, the larger is everything in it.
/// </summary>
internal static class InterfaceSize
{
    /// <summary>Width to height, as in a long phone.</summary>
    public const float NarrowestView = 1124f / 2436;

    /// <summary>As in a short phone.</summary>
    public const float WidestPhone = 9f / 16;

    /// <summary>The heights of landscape windows, in points, between which the interface grows less than the window.</summary>
    private const float LowWindow = 720;
    private const float HighWindow = 1440;

    /// <summary>The view's shape in a low landscape window. Small text is 12 points high there.</summary>
    private const float WidestInLowWindow = .67f;

    /// <summary>
    /// In landscape it follows the window's height, so that text stays readable in a low window, and the park gains the room in a
    /// high one.
    /// </summary>
    /// <param name="shape">The window's width to its height.</param>
    /// <param name="height">In points.</param>
    public static float WidestView(float shape, float height)
    {
        var rise = Math.Clamp((height - LowWindow) / (HighWindow - LowWindow), 0, 1);
        var inLandscape = float.Lerp(WidestInLowWindow, NarrowestView, rise);

        // No jump while the player widens a phone-shaped window.
        return float.Lerp(WidestPhone, inLandscape, Math.Clamp((shape - WidestPhone) / (1 - WidestPhone), 0, 1));
    }
}
