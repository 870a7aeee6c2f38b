namespace Brambleway;

/// <summary>Describes how far the player has come, in the parameters that every event carries.</summary>
public sealed class BramblewayUserAchievement
{
    public List<(string Name, object Value)> AddParameter(List<(string Name, object Value)> parameters) => parameters;
}
