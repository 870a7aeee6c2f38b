namespace Engine;

/// <summary>Says on which object a component failed.</summary>
public sealed class ComponentException(Component component, Exception cause)
    : Exception($"{component.Object.Path}, {component.GetType().Name}: {cause.Message}", cause);
