using Art;

namespace Brambleway;

/// <summary>The live puppet of one of the game's animals, in its costumes. An <see cref="AnimalView"/> or an <see cref="AnimalImage"/> shows it.</summary>
public sealed class Actor(Art.Breed figure, Pose pose = Pose.Sit) : LivePuppet(figure, pose)
{
    public Actor(BreedScriptableDictionary.Key breed, Pose pose = Pose.Sit)
        : this(Breeds.Get($"{breed}"), pose) => Breed = breed;

    /// <summary>0 for a figure that is no guest.</summary>
    public BreedScriptableDictionary.Key Breed
    {
        get;
        set
        {
            field = value;
            Figure = Breeds.Get($"{value}");
        }
    }

    protected override int Seed => (int)Breed;

    public void Do(Activity activity)
    {
        Pose = activity.Pose;
        Mood = activity.Mood;
        Prop = activity.Prop;
    }

    /// <summary>Replaces all costumes. One that has no drawing is skipped.</summary>
    public void Wear(params IEnumerable<Costume.Id> ids) => Wear([.. ids.Select(id => Art.Costumes.Find($"{id}")).OfType<Art.Costume>()]);

    /// <summary>Wears these in the pose that shows them best.</summary>
    public void Present(params IEnumerable<Costume.Id> ids)
    {
        Wear(ids);
        Pose = Costumes.Any(costume => costume.IsShownUpright) ? Pose.Model : Pose.Sit;
    }
}
