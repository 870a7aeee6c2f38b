using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Keeps a picture of the given height as large as the view of the camera above it.</summary>
public sealed class ViewFiller(float height) : Component
{
    /// <summary>The edges of pictures are soft.</summary>
    private const float Over = 1.02f;

    [Inject] private readonly MainCamera mainCamera = null!;

    protected override void LateUpdated(float seconds) => Object.Scale =
        new Vector2(mainCamera.PhonesWide, Stage.View.WindowShare.Y) * (Over * 2 * mainCamera.Size / height);
}
