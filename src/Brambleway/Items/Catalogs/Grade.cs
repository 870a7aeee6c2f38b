namespace Brambleway;

/// <summary>How hard something is to come by. One star, three stars and two stars: the numbers do not follow the rank.</summary>
public enum Grade
{
    Normal = 1,
    Unique = 2,
    Rare = 3,
}
