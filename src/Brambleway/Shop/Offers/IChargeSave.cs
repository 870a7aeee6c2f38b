namespace Brambleway;

/// <summary>Each kind of charge stores a record type of its own.</summary>
public interface IChargeSave
{
    int Rest { get; set; }
}
