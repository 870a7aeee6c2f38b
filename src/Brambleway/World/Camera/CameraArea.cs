using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>A region to which the camera is confined.</summary>
public class CameraArea(Areas.Id id) : Component
{
    [Inject] private readonly Areas areas = null!;

    public Areas.Id Id => id;

    /// <summary>The visible limits of this area.</summary>
    public virtual Area Boundary { get; set; }

    /// <summary>Where the view starts.</summary>
    public virtual Vector2 Home => Object.WorldPosition;

    protected override void Created() => areas.Add(this);
}
