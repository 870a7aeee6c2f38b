using System.Numerics;
using Engine;
using Vesk.Event;

namespace Brambleway;

/// <summary>Holds the areas of the world, and moves the camera between them.</summary>
public sealed class Areas : Component
{
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly MoveSubject moveSubject = null!;

    private readonly Dictionary<Id, CameraArea> areas = [];

    /// <summary>The player's park, and the wildlife areas with the same numbers as in their own enumeration.</summary>
    public enum Id
    {
        My,
        WindBlowBench,
        DogStatue,
        Fountain,
        NomadCatArea1,
        NomadDogArea1,
        Gazebo,
        Pond,
        Busking,
        Lake,
    }

    public Id Current { get; private set; }

    public CameraArea? GetArea(Id id) => areas.GetValueOrDefault(id);

    public void Add(CameraArea area) => areas[area.Id] = area;

    /// <summary>Shows an area, optionally at an offset from its centre.</summary>
    public void Move(Id to, Vector2 relate = default)
    {
        var (left, entered) = (areas[Current], areas[to]);
        if (left != entered)
            Stage.SpriteCache.LeavePlace();
        Current = to;
        mainCamera.Focus(entered.Home + relate);
        moveSubject.Publish(new(left, entered));
    }

    /// <summary>The camera went to an area, or back to the middle of the same one.</summary>
    public sealed class MoveSubject : Subject<MoveSubject.Event>
    {
        public readonly record struct Event(CameraArea From, CameraArea To);
    }
}
