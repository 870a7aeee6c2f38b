/*
 * Links a tap on a map place to a camera trip: Travel cancels a visit, sends the clouds to the
 * area and then closes the map.
 */
using Engine;

namespace Brambleway;

/// <summary>Moves the camera to an area, and closes the map.</summary>
public class FastTravelButton(Areas.Id areaId) : Component
{
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly CameraTrips cameraTrips = null!;
    [Inject] private readonly TravelClouds travelClouds = null!;
    [Inject] private readonly Areas.MoveSubject moveSubject = null!;
    [Inject] private readonly Map map = null!;

    public void Travel()
    {
        cameraTrips.CancelVisit();
        travelClouds.TravelTo(areaId);
        map.GoBack();
    }

    protected override void Created()
    {
        var place = (MapPlace)Object;
        place.Clicked = Travel;
        // The stream tells of moves, so the mark for the area shown at the start is set here.
        place.IsCurrent = areas.Current == areaId;
        Own(moveSubject.Stream.Subscribe(move => place.IsCurrent = move.To.Id == areaId));
    }
}
