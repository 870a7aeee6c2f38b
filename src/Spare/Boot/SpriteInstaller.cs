/*
 * Registers each given sprite in a container under its string id, so that many bindings of the one
 * type Sprite can coexist.
 */
using Engine;

namespace Vesk.Injection;

/// <summary>Binds sprites, each under its own id.</summary>
public sealed class SpriteInstaller(params SpriteInstaller.SpriteResource[] sprites)
{
    public void InstallBindings(Container container)
    {
        foreach (var (id, sprite) in sprites)
            container.Instance(sprite, id);
    }

    public readonly record struct SpriteResource(string Id, Sprite Sprite);
}
