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
}
