using Engine;

namespace Brambleway;

/// <summary>Which of the three views of the play scene is current; it follows their transit events.</summary>
public sealed class SubScene : Component
{
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject editorTransitSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;

    public enum Scene
    {
        World,
        Kitchen,
        BaseEditor,
    }

    public Scene Current { get; private set; }

    protected override void Created()
    {
        Own(worldTransitSubject.Stream.Subscribe(_ => Current = Scene.World));
        Own(kitchenTransitSubject.Stream.Subscribe(_ => Current = Scene.Kitchen));
        Own(editorTransitSubject.Stream.Subscribe(_ => Current = Scene.BaseEditor));
    }
}
