using Art;
using Engine;

namespace Brambleway;

/// <summary>Puts the zone of a wild animal where its place has room for it: at the side, if the window shows that.</summary>
public sealed class PlaceVisitor(SceneObject zone, SceneObject animal, AnimalView view, Spot spot)
{
    /// <summary>Animals lie between the details and the foreground.</summary>
    private const int FirstOrder = 900;

    /// <summary>From the middle of an animal to the edge of the window, in pixels of the place.</summary>
    private const float Margin = 90;

    /// <summary>A landscape window shows the place smaller, so its animals are larger there, as far as bench or boat allows.</summary>
    private const float WideSize = 1.3f;

    private const float WideSizeInPlace = 1.15f;

    private Movement? movement;

    /// <param name="halfWidth">What the window shows on each side of the middle, in pixels of the place.</param>
    public void FitWindow(float halfWidth)
    {
        var side = spot.Side is { } aside && MathF.Abs(aside.X) + Margin < halfWidth ? aside : null;
        var (x, y) = side == null ? (spot.X, spot.Y) : (side.X, side.Y);
        movement = side == null ? spot.Movement : side.Movement;
        zone.Position = PlaceView.InWorld(x, y);
        var wideSize = spot.KeepsPose ? WideSizeInPlace : WideSize;
        zone.StopTweens();
        zone.Scale = zone.Get<WildlifeZone>().RestScale = new(halfWidth < Place.ViewHeight / 2 ? 1 : wideSize);
        animal.Position = default;
        view.Order = FirstOrder + 2 * (int)(y / 10);
    }

    public void Move(double time)
    {
        if (movement != null)
            animal.Position = PlaceView.InWorld(movement(time).X, movement(time).Y) / zone.Scale;
    }
}
