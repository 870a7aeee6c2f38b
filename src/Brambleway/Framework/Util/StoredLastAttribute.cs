namespace Vesk.Util;

/// <summary>Stores a base class's field after the fields of its subclasses.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredLastAttribute : Attribute;
