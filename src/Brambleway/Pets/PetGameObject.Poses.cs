/*
 * Picks the pet's pose for its seat and swaps animations when the pose needs another one.
 * PlayPetAnimation needs Attachable to be set; it chooses an animation, prepares its actor and
 * hands it to Play. CurrentPetAnimation is the shared result: Actor, the touch part and the
 * balloon anchor follow it.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Util;

namespace Brambleway;

/// <content>Which pose the pet takes on its seat. Breeds have poses of their own for their favourite furniture.</content>
public sealed partial class PetGameObject
{
    private readonly NormalPetAnimation normalPetAnimation = new(Pose.Sit);
    private readonly UniquePetAnimation[] uniquePetAnimations;
    private readonly SortingGroup animationSortingGroup = new();

    public PetAnimation CurrentPetAnimation { get; private set; }

    public Actor Actor => CurrentPetAnimation.View.Actor;

    private IEnumerable<PetAnimation> Animations => [normalPetAnimation, .. uniquePetAnimations];

    /// <summary>Takes the pose made for this furniture, or else any that fits the seat.</summary>
    public void PlayPetAnimation()
    {
        var attachable = Attachable!;
        var slot = attachable.SlotOf(this);
        var animation = Array.Find(uniquePetAnimations, animation => animation.IsPlayable(attachable)) ?? (PetAnimation)normalPetAnimation;
        var actor = animation.View.Actor;
        // More than one attached pet means a neighbour: a pet alone on a bench counts as 1.
        if (animation == normalPetAnimation)
            actor.Pose = random.GetRandomElement(SeatPoses.Of(breed.Key, slot, hasNeighbour: attachable.NumOfAttached > 1));
        else
            actor.Prop = Poses.Special(Breed)!.Value.Prop;
        actor.IsOnCushion = slot.IsSoft;
        Play(animation);
        // Comes after Play, which may have changed the animation that BalloonPos is read from.
        balloonAnchor.Position = Object.FromWorld(CurrentPetAnimation.BalloonPos) + new Vector2(0, BalloonGap);
    }

    public void StopAllAnimation()
    {
        foreach (var animation in Animations)
            animation.Stop();
    }

    public void SetAnimationMaskInteraction(MaskBehavior maskInteraction)
    {
        foreach (var animation in Animations)
            animation.SetMaskInteraction(maskInteraction);
    }

    /// <summary>
    /// Covers all animations, because a mood stays with the actor that was current when it was set.
    /// </summary>
    private void Calm()
    {
        foreach (var animation in Animations)
            animation.View.Actor.Mood = Mood.Calm;
    }

    private void Play(PetAnimation animation)
    {
        // The same animation only plays again; touch part, fade and selection stay as they are.
        if (animation == CurrentPetAnimation)
        {
            animation.Play();
            return;
        }
        var wasSelected = IsSelected();
        // Needs the old view, so it must run before CurrentPetAnimation is replaced.
        animation.View.Follow(CurrentPetAnimation.View);
        StopAllAnimation();
        ResetColor();
        CurrentPetAnimation = animation;
        animation.Play();
        UseTouchPart(animation.TouchSelectable);
        if (isFadedOut)
            animation.FadeOut(0);
        else
            animation.FadeIn(0);

        // A neighbour has come or gone: the open menu must not close for that.
        if (wasSelected)
            SelectSilently();
    }
}
