/*
 * Measures how strongly a tree covers the face of a cat seated behind it, in normal view, after a
 * wheel turn and in the editor. CoveredShare photographs the same pixel with and without the tree
 * and turns the colour difference into a share from 0 for invisible to 1 for solid.
 */
using Engine;
using Player;
using SkiaSharp;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Id = Brambleway.Furniture.Id;

namespace Brambleway.Tests;

public sealed class GuestsInSightTests : PetParkTest
{
    /// <summary>While the player arranges things, they are shown as they are.</summary>
    [Fact]
    public void A_tree_lets_the_face_behind_it_show_through_but_not_in_the_editor()
    {
        Prepare([Id.GreenMat], Breed.Tom);
        new Gardener(Play.Application).Put(Id.BigRoundTree, 13, 13);
        Play.OpenPark();
        Play.Get<SnowingPlayer>().Stop();
        Play.Wait(seconds: 7);
        Play.Paint();
        Play.Wait(seconds: 1);
        Assert.InRange(CoveredShare(), .15f, .5f);

        Play.Stage.Input.Wheel(new(Play.Stage.View.WindowWidth / 2, Play.Stage.View.WindowHeight / 2), -60);
        Play.Wait(seconds: 1);
        Play.Paint();
        Assert.InRange(CoveredShare(), .3f, .7f);

        Play.Tap("EditButton");
        Play.Wait(seconds: 1);
        Play.Paint();
        Assert.InRange(CoveredShare(), .9f, 1);
    }

    /// <summary>How much of a red tree is seen over the face.</summary>
    private float CoveredShare()
    {
        var tree = Play.Find("BigRoundTree/SortingGroup/Sprite").Get<Picture>();
        // A plain red silhouette gives the tree one known colour, which the formula below relies
        // on.
        tree.Look = Look.SilhouetteOf(SKColors.Red);
        var opaque = ColorOfFace();
        tree.On = false;
        var clear = ColorOfFace();
        tree.On = true;
        tree.Look = default;
        // Divides the shift towards red by the largest possible shift. Over a face of (200, 150,
        // 100), solid red gives (55 + 150 + 100) / 305 = 1, and an unchanged pixel gives 0.
        return (opaque.Red - clear.Red + clear.Green - opaque.Green + clear.Blue - opaque.Blue) / (float)(255 - clear.Red + clear.Green + clear.Blue);
    }

    private SKColor ColorOfFace()
    {
        using var picture = Play.Stage.Photograph();
        // The pixels are a view into the picture's memory, so the picture must outlive them; using
        // declarations dispose in reverse order.
        using var pixels = picture.PeekPixels();
        var at = Play.Get<MainCamera>().Camera.WorldToWindow(Play.Seated(Breed.Tom).BalloonAnchor.Head);
        return pixels.GetPixelColor((int)at.X, (int)at.Y);
    }
}
