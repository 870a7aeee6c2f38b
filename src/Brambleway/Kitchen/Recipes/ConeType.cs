namespace Brambleway;

/// <summary>The slot of the cone stand that a cone belongs to.</summary>
public enum ConeType
{
    Original = 0,
    Special,
    Cup,
}
