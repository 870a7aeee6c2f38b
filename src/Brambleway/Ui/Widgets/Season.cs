namespace Brambleway;

/// <summary>Whether snow lies in the park, for pictures that are set in it.</summary>
public sealed class Season
{
    public bool IsWinter { get; set; }
}
