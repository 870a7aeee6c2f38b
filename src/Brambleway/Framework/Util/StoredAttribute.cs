namespace Vesk.Util;

/// <summary>
/// The name under which a record's type, or one of its fields, stands in saved games. It never changes, so that the name in the code
/// can. A base class's field may stand after those of its subclasses.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct | AttributeTargets.Enum | AttributeTargets.Field)]
public sealed class StoredAttribute(string name, bool isLast = false) : Attribute
{
    public string Name { get; } = name;

    public bool IsLast { get; } = isLast;
}
