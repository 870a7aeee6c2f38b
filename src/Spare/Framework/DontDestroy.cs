using Engine;

namespace Brambleway;

/// <summary>Moves its object to the application's scene, so that it outlives the scene in which it was created.</summary>
public sealed class DontDestroy : Component
{
    protected override void Created()
    {
        if (Stage.Scenes is [var application, ..] && application != Object.Scene)
            Object.MoveTo(application.Root, keepWorldPlace: true);
    }
}
