using Art;
using Engine;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Still pictures of animals. Sizes are design units of the interface.</summary>
public static class AnimalSprites
{
    /// <summary>The whole animal; the height is that of a sitting one, and the pivot lies between the feet.</summary>
    public static Sprite Portrait(this SpriteCache cache, Key breed, float height, Pose pose = Pose.Sit) => cache.Get(
        $"Animal/Portrait/{breed}/{pose}/{height}",
        scale => new Animal(Breeds.Get($"{breed}"), pose).Render(scale * height / Puppet.Height));

    /// <summary>The head from the front, at about the given width.</summary>
    public static Sprite Thumbnail(this SpriteCache cache, Key breed, float width, Mood mood = Mood.Calm) => cache.Get(
        $"Animal/Thumbnail/{breed}/{mood}/{width}",
        scale => Stills.Head(Breeds.Get($"{breed}"), mood).Render(scale * width / Stills.HeadWidth));

    /// <summary>The portrait in one colour, for an animal that the player has not met.</summary>
    public static Sprite Silhouette(this SpriteCache cache, Key breed, float height) => cache.Get(
        $"Animal/Silhouette/{breed}/{height}",
        scale => Stills.Silhouette(Breeds.Get($"{breed}")).Render(scale * height / Puppet.Height));

    /// <summary>
    /// The paw that reaches up for the ice cream, with its pivot in the palm. It is 60 drawing units wide and its arm 260 long;
    /// the unit is the length of one of them in the world, or in design units on the interface layer.
    /// </summary>
    public static Sprite Paw(this SpriteCache cache, Key breed, bool isClosed, float unit, Layer layer = Layer.World)
    {
        var (name, paw) = ($"Animal/Paw/{breed}/{isClosed}/{layer}/{unit}", Stills.Paw(Breeds.Get($"{breed}"), isClosed));
        return layer == Layer.World
            ? cache.Get(name, paw.Render, unit, layer, album: "Large animals")
            : cache.Get(name, scale => paw.Render(scale * unit));
    }
}
