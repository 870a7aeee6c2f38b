using System.Numerics;
using Art;
using Engine;
using Vesk.Touch;

namespace Brambleway;

/// <summary>One way in which a pet is shown on a seat, with its costume layers, its touch area and its balloon anchor.</summary>
public abstract class PetAnimation : Playable
{
    private readonly Pose pose;
    private CostumeGameObject[] costumeGameObjects = [];
    private Func<IEnumerable<Costume.Id>?> worn = null!;

    protected PetAnimation(Pose pose)
    {
        this.pose = pose;
        AutoPlay = false;
    }

    /// <summary>The animation's only renderer. Its object also holds the hit area and the <see cref="TouchSelectable"/>.</summary>
    public AnimalView View { get; private set; } = null!;

    public TouchSelectable TouchSelectable { get; } = new();

    public HitArea TouchCollider { get; } = new();

    public Vector2 BalloonPos => View.Top;

    /// <summary>Builds the animation's inactive object, with a layer for each costume that the breed can wear.</summary>
    public SceneObject Build(BreedScriptableDictionary.Key breed, IEnumerable<Costume.Id> layers, Func<IEnumerable<Costume.Id>?> worn)
    {
        this.worn = worn;
        View = new(breed, pose);
        costumeGameObjects = [.. layers.Select(id => new CostumeGameObject(id))];
        return new($"{pose}")
        {
            Active = false,
            Components = [this],
            Children =
            [
                new("Sprite") { Components = [View, TouchCollider, TouchSelectable] },
                .. costumeGameObjects.Select(layer => new SceneObject($"{layer.Id}") { Components = [layer] }),
            ],
        };
    }

    public override void Play()
    {
        Object.Active = true;
        PlayCostume();
    }

    public override void Pause() { }

    public override void Stop()
    {
        Object.Active = false;
        StopCostume();
    }

    /// <summary>Shows exactly the layers of the costumes that the pet wears.</summary>
    public void PlayCostume() => ShowLayers([.. worn() ?? []]);

    public void StopCostume() => ShowLayers([]);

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

    private void ShowLayers(Costume.Id[] ids)
    {
        foreach (var layer in costumeGameObjects)
            layer.Object.Active = ids.Contains(layer.Id);
        View.Actor.Wear(costumeGameObjects.Where(layer => layer.Object.Active).Select(layer => layer.Id));
    }
}
