using Engine;

namespace Brambleway;

/// <summary>A region to which the camera is confined; the view starts at its object's position.</summary>
public class CameraArea(Areas.Id id) : Component
{
    [Inject] private readonly Areas areas = null!;

    public Areas.Id Id => id;

    /// <summary>The visible limits of this area.</summary>
    public virtual Area Boundary { get; set; }

    protected Areas Areas => areas;

    protected override void Created() => areas.Add(this);
}
