using Engine;

namespace Brambleway;

/// <summary>A part of the world to which the camera keeps; it is shown from the place of its object.</summary>
public class CameraArea(Areas.Id id) : Component
{
    [Inject] private readonly Areas areas = null!;

    public Areas.Id Id => id;

    /// <summary>What may be seen of the world here.</summary>
    public Area Boundary { get; set; }

    protected Areas Areas => areas;

    protected override void Created() => areas.Add(this);
}
