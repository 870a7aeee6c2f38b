/*
 * Works with two lists: pairs of a cover and the pet behind it, and pictures whose fade is under
 * way. An update tests one attached pet against the seen pictures, drops the pairs that no longer
 * hold, then moves the listed pictures' Fading up while a pair names them and down otherwise.
 * Leaving the world scene drops the pairs but not the pictures, so these still fade back.
 */
using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Fades the crowns of trees and parasols that stand before the faces of guests. It looks at one guest in each frame.</summary>
public sealed class GuestsInSight : Component
{
    private const float FadeSeconds = .5f;

    [Inject] private readonly PetAttacher petAttacher = null!;
    [Inject] private readonly SubScene subScene = null!;

    private readonly List<Cover> covers = [];
    private readonly List<CoverPicture> faded = [];
    private int next;

    protected override void Updated(float seconds)
    {
        // The check for a count above zero also guards the modulo. With 3 pets attached, a counter
        // of 4 picks index 1.
        if (petAttacher.Attached.Count > 0 && subScene.Current == SubScene.Scene.World)
            LookAt(petAttacher.Attached[next++ % petAttacher.Attached.Count]);
        for (var i = covers.Count - 1; i >= 0; i--)
        {
            if (subScene.Current != SubScene.Scene.World || !covers[i].IsBefore())
                covers.RemoveAt(i);
        }
        for (var i = faded.Count - 1; i >= 0; i--)
        {
            var picture = faded[i];
            // A step of .1 seconds moves Fading by .2, so a full fade takes half a second either
            // way.
            picture.Fading = Math.Clamp(picture.Fading + (HidesGuest(picture) ? seconds : -seconds) / FadeSeconds, 0, 1);
            if (picture.Fading == 0)
                faded.RemoveAt(i);
        }
    }

    private void LookAt(PetGameObject pet)
    {
        var seen = Stage.Seen;
        for (var i = 0; i < seen.Count; i++)
        {
            if (seen[i] is not CoverPicture { Body: null } picture)
                continue;
            var cover = new Cover(picture, pet);
            // Records compare by value, so a picture and pet already paired are not listed twice.
            if (!cover.IsBefore() || covers.Contains(cover))
                continue;
            covers.Add(cover);
            // The picture may be listed already, for another pet or while fading back; a second
            // entry would double its speed.
            if (!faded.Contains(picture))
                faded.Add(picture);
        }
    }

    private bool HidesGuest(CoverPicture picture)
    {
        foreach (var cover in covers)
        {
            if (cover.Picture == picture)
                return true;
        }
        return false;
    }

    private readonly record struct Cover(CoverPicture Picture, PetGameObject Pet)
    {
        public bool IsBefore()
        {
            if (Pet.Attachable is not { } seat || !Picture.IsEnabled)
                return false;
            var face = Pet.BalloonAnchor.Head;
            // The extent is a rough test in world space. The exact one needs the face in the
            // picture's own coordinates, and a transform that can't be inverted counts as not
            // covering.
            return Picture.WorldExtent.Contains(face)
                && Picture.Object.GetAbove<SortingGroup>() is { } group && group.Order > seat.SortingGroupOrder
                && Matrix3x2.Invert(Picture.Object.ToWorld, out var toPicture) && Picture.Covers(Vector2.Transform(face, toPicture));
        }
    }
}
