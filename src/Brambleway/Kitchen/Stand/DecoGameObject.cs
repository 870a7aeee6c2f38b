using Art;
using Engine;

namespace Brambleway;

/// <summary>Shows a decoration in the kitchen if the player owns it.</summary>
public sealed class DecoGameObject(Deco.Id id, SceneObject container) : Component
{
    [Inject] private readonly Deco.Persistence persistence = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;

    /// <summary>Place and size are kitchen units; a decoration that stands casts a shadow.</summary>
    public static SceneObject Build(KitchenSprites sprites, Deco.Id id, float x, float y, int order, float size, bool stands = true)
    {
        // Thin lines, since the sprite gets an outline of its own.
        var sign = new DecoScriptableDictionary().Get(id).Sprite;
        var figure = KitchenSprites.Sized(pen => sign(new Pen(pen.Canvas) { OutlineScale = .6f }), size);
        var container = new SceneObject("Container") { Children = [sprites.Show($"Deco {id}", figure, order)] };
        if (stands)
            container.Add(sprites.Show($"DecoShadow {size}", KitchenRoom.Shadow(size * 36), order - 1, 0, -size * .45f, isOutlined: false));
        return new($"Deco{id}") { Position = new(x, y), Components = [new DecoGameObject(id, container)], Children = [container] };
    }

    protected override void Created() => Own(kitchenTransitSubject.Stream.Subscribe(_ => container.Active = persistence.IsOwn(id)));
}
