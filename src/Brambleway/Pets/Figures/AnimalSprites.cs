using Art;
using Engine;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Still pictures of animals. Sizes are design units of the interface.</summary>
public static class AnimalSprites
{
    /// <summary>The head from the front, at about the given width.</summary>
    public static Sprite Thumbnail(this SpriteCache cache, Key breed, float width, Mood mood = Mood.Calm) => cache.Get(
        $"Animal/Thumbnail/{breed}/{mood}/{width}",
        scale => Stills.Head(Breeds.Get($"{breed}"), mood).Render(scale * width / Stills.HeadWidth));
}
