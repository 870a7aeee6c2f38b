namespace Brambleway;

/// <summary>All wildlife areas of the scene, owned or not.</summary>
public sealed class WildlifeAreaList
{
    public List<WildlifeAreaGameObject> All { get; } = [];

    public WildlifeAreaGameObject? Find(WildlifeArea.Id id) => All.Find(area => area.Id == id);
}
