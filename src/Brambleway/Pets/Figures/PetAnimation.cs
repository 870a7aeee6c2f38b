using System.Numerics;
using Art;
using Engine;
using Vesk.Touch;

namespace Brambleway;

/// <summary>One way in which a pet is shown on a seat, with the costumes that fit, its touch area and its balloon anchor.</summary>
public abstract class PetAnimation(Pose pose) : Component
{
    private IEnumerable<Costume.Id> wearable = [];
    private Func<IEnumerable<Costume.Id>?> worn = null!;

    /// <summary>The animation's only renderer. Its object also holds the hit area and the <see cref="TouchSelectable"/>.</summary>
    public AnimalView View { get; private set; } = null!;

    public TouchSelectable TouchSelectable { get; } = new();

    public HitArea TouchCollider { get; } = new();

    public Vector2 BalloonPos => View.Top;

    /// <summary>Builds the animation's inactive object.</summary>
    public SceneObject Build(BreedScriptableDictionary.Key breed, IEnumerable<Costume.Id> wearable, Func<IEnumerable<Costume.Id>?> worn)
    {
        this.wearable = wearable;
        this.worn = worn;
        View = new(breed, pose);
        return new($"{pose}")
        {
            Active = false,
            Components = [this],
            Children = [new("Sprite") { Components = [View, TouchCollider, TouchSelectable] }],
        };
    }

    public void Play()
    {
        Object.Active = true;
        PlayCostume();
    }

    public void Stop() => Object.Active = false;

    /// <summary>Shows what the pet wears now.</summary>
    public void PlayCostume() => View.Actor.Wear(wearable.Intersect(worn() ?? []));

    public virtual void FadeIn(float duration)
    {
        View.On = true;
        View.StopTweens();
        if (duration == 0)
            View.Alpha = 1;
        else
            View.FadeTo(1, duration);
    }

    public virtual void FadeOut(float duration)
    {
        View.StopTweens();
        if (duration == 0)
        {
            View.Alpha = 0;
            View.On = false;
        }
        else
        {
            View.FadeTo(0, duration).OnEnd(() => View.On = false);
        }
    }

    public void SetMaskInteraction(MaskBehavior maskInteraction) => View.MaskBehavior = maskInteraction;
}
