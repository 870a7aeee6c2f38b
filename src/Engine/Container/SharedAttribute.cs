namespace Engine;

/// <summary>Marks a class that needs no binding: the outermost container makes its one object when it is first asked for.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SharedAttribute : Attribute;
