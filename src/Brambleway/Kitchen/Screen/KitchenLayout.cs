using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// Places and draw orders that all stations share. The screen is 24 kitchen units high and 13.5 wide, on the narrowest window
/// 11; a station's (0, 0) is its middle.
/// </summary>
public static class KitchenLayout
{
    /// <summary>Units of the interface camera for one kitchen unit.</summary>
    public const float Scale = .5f;

    public const float StationWidth = 13.5f;

    /// <summary>How narrow a station may become for a wide window to show one more.</summary>
    public const float LeastStationWidth = 12.4f;

    /// <summary>The lower edge of the awning.</summary>
    public const float AwningY = 9.9f;

    /// <summary>Where the counter's top meets the wall.</summary>
    public const float CounterBackY = -3;

    public const int WallOrder = -5000;
    public const int CounterOrder = -4000;
    public const int AwningOrder = -3000;
    public const int TrashCanOrder = -2800;

    /// <summary>The ice cream in hand takes the orders from here to <see cref="ToppingOrder"/>.</summary>
    public const int ConeBehindOrder = -2750;

    public const int ConeFrontOrder = -2735;
    public const int CreamOrder = -2725;
    public const int ToppingOrder = -2700;
    public const int HintOrder = -2600;

    /// <summary>Added to the orders of what is drawn above the guest during the hand-over.</summary>
    public const int TrickSortingOrderDelta = 3000;

    /// <summary>From the middle of a station to the edge of a phone's window, and to the same place in a wide one.</summary>
    public static float EdgeIn(Camera uiCamera) => MathF.Min(uiCamera.WindowSight.Width / Scale, StationWidth) / 2;

    /// <summary>The corners of a hit area.</summary>
    public static Vector2[] Box(float left, float bottom, float right, float top) =>
        [new(left, bottom), new(right, bottom), new(right, top), new(left, top)];
}
