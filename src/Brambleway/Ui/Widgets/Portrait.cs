using Art;

namespace Brambleway;

/// <summary>An animal scaled to fit the element, standing on its lower edge.</summary>
public sealed class Portrait : Drawing
{
    /// <summary>The height of a sitting animal with a hat.</summary>
    private const float AnimalHeight = 128;

    public Portrait(Animal animal, float height)
        : base($"Portrait {animal.Breed.Key} {animal.Pose} {CostumesOf(animal)} {animal.Motion}", height, height, (pen, box) =>
            pen.At(box.MidX, box.Bottom, 0, box.Height / AnimalHeight, () => animal.Draw(pen)))
    {
    }

    private static string CostumesOf(Animal animal) => string.Join(' ', animal.Costumes.Select(static costume => costume.Key));
}
