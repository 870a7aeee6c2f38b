namespace Vesk.Util;

/// <summary>Puts a field of a base class behind the fields of its subclasses in a stored record.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredLastAttribute : Attribute;
