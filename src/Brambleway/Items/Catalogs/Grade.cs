namespace Brambleway;

/// <summary>Rarity. The values mean one, three and two stars: they are not in rank order.</summary>
public enum Grade
{
    Normal = 1,
    Unique = 2,
    Rare = 3,
}
