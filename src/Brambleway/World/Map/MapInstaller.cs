using Engine;

namespace Brambleway;

/// <summary>The map and the button that opens it.</summary>
public sealed class MapInstaller : PlayInstaller
{
    public override IEnumerable<SceneObject> World => [Stand(new TravelClouds()), Stand(new WayHome())];

    public override IEnumerable<Element> Docked => [MapButton.Build()];

    /// <summary>Over the buttons in the lower corners.</summary>
    public override IEnumerable<Element> Windows => [MapScene.Build()];
}
