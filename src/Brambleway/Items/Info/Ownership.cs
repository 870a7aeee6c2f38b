namespace Brambleway;

/// <summary>What the player may see of a thing.</summary>
public enum Ownership
{
    /// <summary>Everything, in full colour.</summary>
    Own,

    /// <summary>Only a shape, with a question mark.</summary>
    Unknown,

    /// <summary>Behind a lock, until the player has reached its level.</summary>
    Locked,
}
