/*
 * Each breed is a copy of what Breed.Cat or Breed.Dog returns, and whatever its initializer leaves
 * out keeps the value from there. The proportions take effect later, when Posture picks a sitting
 * outline and fits its points to the breed.
 */
using static Art.Tone;

namespace Art;

/// <summary>Animals that live around the park. They belong to the scenery and never become guests.</summary>
public static class Neighbours
{
    /// <summary>
    /// Plump is above 1.2, the limit past which Posture.SittingOf wraps the tail of a pear-shaped
    /// animal with a cat's snout.
    /// </summary>
    public static readonly Breed OldCat = Breed.Cat("Neighbour cat", Hex("A7A3B8")) with
    {
        Soft = White, Socks = White, Nose = Rose, Iris = Hex("A9D46A"), Skull = Skulls.Moon, Face = HeadMarks.Blaze, Hair = Hair.Cheeks,
        Plump = 1.25f,
    };

    /// <summary>
    /// Legs of .7 lower the trunk of a standing body by (1 - .7) * 12 = 3.6 in Posture.FitLevel,
    /// while the paws stay put.
    /// </summary>
    public static readonly Breed Puppy = Breed.Dog("Neighbour puppy", Hex("F7EBD8")) with
    {
        Soft = White, Mark = Hex("C98A5A"), EarFur = Hex("C98A5A"), Skull = Skulls.Hound, Ear = Ear.Button, Tail = Tail.Thin, Laughs = true,
        Crown = HeadMarks.Pirate, Size = .84f, Head = 1.06f, Legs = .7f,
    };

    public static readonly Breed Kitten = Breed.Cat("Neighbour kitten", Hex("F6B57E")) with
    {
        Soft = White, Socks = White, Nose = Rose, Iris = Hex("7CC4A0"), Face = HeadMarks.Blaze, Size = .82f, Head = 1.08f, Legs = .75f,
    };

    public static readonly Breed BlackCat = Breed.Cat("Neighbour black cat", Hex("6B6480")) with
    {
        Soft = White, Socks = White, Nose = Rose, Iris = Hex("F2C75C"), Face = HeadMarks.Blaze, Skull = Skulls.Moon,
    };

    public static readonly Breed Terrier = Breed.Dog("Neighbour terrier", Hex("FFF6E8")) with
    {
        Soft = White, EarFur = Hex("E8B98A"), Mark = Hex("E8B98A"), Skull = Skulls.Hound, Ear = Ear.Button, Tail = Tail.Plume, Laughs = true,
    };

    public static readonly Breed Spaniel = Breed.Dog("Neighbour spaniel", Hex("8A5A48")) with
    {
        Soft = Hex("F3DCC4"), EarFur = Hex("6E4438"), Skull = Skulls.Hound, Ear = Ear.Long, Coat = Coat.Long, Tail = Tail.Plume, Plump = 1.1f,
    };
}
