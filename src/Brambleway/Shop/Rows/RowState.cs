namespace Brambleway;

public enum RowState
{
    Open,

    /// <summary>Not before the first tutorial is done.</summary>
    Closed,

    /// <summary>Until a user level.</summary>
    Locked,
    SoldOut,
    Owned,
    TopLevel,
}
