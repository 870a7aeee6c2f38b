using Vesk.Persistence;

namespace Brambleway;

/// <summary>The places outside the park that wild animals visit.</summary>
public static class WildlifeArea
{
    /// <summary>The numbers are stored, and equal those of <see cref="Areas.Id"/>.</summary>
    public enum Id
    {
        WindBlowBench = 1,
        DogStatue,
        Fountain,
        NomadCatArea1,
        NomadDogArea1,
        Gazebo,
        Pond,
        Busking,
        Lake,
    }

    public static bool IsNomad(Id id) => id is Id.NomadCatArea1 or Id.NomadDogArea1;

    public sealed class Persistence() : EnumOwnPersistence<Id>("IsOwnWildlifeArea");
}
