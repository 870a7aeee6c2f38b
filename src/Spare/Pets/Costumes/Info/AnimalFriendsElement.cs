/*
 * Supplies ThingButton with a breed's ownership, picture and info action, and adds a glint
 * according to the breed's grade.
 */
using Art;
using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>A breed as a tile, which glints if it is rare or unique. Its info opens in colour, owned or not.</summary>
public sealed class AnimalFriendsElement(BreedScriptableDictionary.Key breed) : ThingButton($"{breed}Element")
{
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly BreedInfoPopUp breedInfoPopUp = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;

    public override Ownership Ownership => pet.IsOwn(breed) ? Ownership.Own : Ownership.Unknown;

    public Tween Focus() => animPreset.ShakeLocalRotationZLongly(Object);

    /// <summary>
    /// The size is part of the photo's name, so one breed drawn at two sizes has two names. The
    /// drawing is fitted to scale times size: 200 for a size of 100 at scale 2.
    /// </summary>
    protected override Element BuildPicture(float size) =>
        new Photo($"Friend/{breed}/{size}", scale => Finish.Fit(new Animal(Breeds.Get($"{breed}"), Pose.Sit).Render, scale * size));

    protected override void ShowInfo() => breedInfoPopUp.SetBreed(breed, isKnown: true).Show();

    protected override void Created()
    {
        base.Created();
        // Runs after the base setup; the glint is made as wide as the tile.
        if (breedDic.Get(breed).Grade != Grade.Normal)
            Object.Add(new Glint(((Element)Object).Width));
    }
}
