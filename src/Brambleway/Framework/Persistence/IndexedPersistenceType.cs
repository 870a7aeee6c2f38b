namespace Vesk.Persistence;

/// <summary>Where the records of items live. Stored in the plain preferences under its own name.</summary>
public enum IndexedPersistenceType
{
    Preferences = 0,
    Files = 1,
}
