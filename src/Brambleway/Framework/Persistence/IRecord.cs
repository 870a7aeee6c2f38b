namespace Vesk.Persistence;

/// <summary>A record that shows whether it is whole: a damaged text may still hold one.</summary>
public interface IRecord
{
    /// <summary>Whether all its values are possible for the record with this index.</summary>
    bool IsSoundAt(int index);
}
