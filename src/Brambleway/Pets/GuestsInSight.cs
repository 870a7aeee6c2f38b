using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Opens gaps in trees and parasols that stand before the faces of guests. It looks at one guest in each frame.</summary>
public sealed class GuestsInSight : Component
{
    private const float OpeningSeconds = .5f;

    [Inject] private readonly PetAttacher petAttacher = null!;
    [Inject] private readonly SubScene subScene = null!;

    private readonly List<Cover> covers = [];
    private int next;

    protected override void Updated(float seconds)
    {
        if (petAttacher.Attached.Count > 0 && subScene.Current == SubScene.Scene.World)
            LookAt(petAttacher.Attached[next++ % petAttacher.Attached.Count]);
        for (var i = covers.Count - 1; i >= 0; i--)
        {
            var (picture, pet, gap) = covers[i];
            var isNeeded = subScene.Current == SubScene.Scene.World && pet.Attachable is { } seat && IsBefore(picture, seat, gap.Face);
            gap.Strength = Math.Clamp(gap.Strength + (isNeeded ? seconds : -seconds) / OpeningSeconds, 0, 1);
            if (isNeeded || gap.Strength > 0)
                continue;
            picture.Remove(gap);
            covers.RemoveAt(i);
        }
    }

    private void LookAt(PetGameObject pet)
    {
        if (pet.Attachable is not { } seat)
            return;
        var face = pet.BalloonAnchor.Head;
        foreach (var cover in covers)
        {
            if (cover.Pet == pet)
                cover.Gap.Face = face;
        }
        var seen = Stage.Seen;
        for (var i = 0; i < seen.Count; i++)
        {
            if (seen[i] is CoverPicture picture && IsBefore(picture, seat, face) && !IsOpen(picture, pet))
                Open(picture, pet, face);
        }
    }

    private static bool IsBefore(CoverPicture picture, AttachableFurnitureGameObject seat, Vector2 face) =>
        picture.IsEnabled && picture.WorldExtent.Contains(face)
        && picture.Object.GetAbove<SortingGroup>() is { } group && group.Order > seat.SortingGroupOrder
        && Matrix3x2.Invert(picture.Object.ToWorld, out var toPicture) && picture.Covers(Vector2.Transform(face, toPicture));

    private bool IsOpen(CoverPicture picture, PetGameObject pet)
    {
        foreach (var cover in covers)
        {
            if (cover.Picture == picture && cover.Pet == pet)
                return true;
        }
        return false;
    }

    private void Open(CoverPicture picture, PetGameObject pet, Vector2 face)
    {
        var gap = new CoverPicture.Gap { Face = face };
        picture.Add(gap);
        covers.Add(new(picture, pet, gap));
    }

    private readonly record struct Cover(CoverPicture Picture, PetGameObject Pet, CoverPicture.Gap Gap);
}
