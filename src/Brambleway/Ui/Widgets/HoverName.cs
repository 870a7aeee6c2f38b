using Engine;

namespace Brambleway;

/// <summary>The name of an icon that has no words beside it. <see cref="HoverLabel"/> shows it to a mouse that rests there.</summary>
public sealed class HoverName(string text = "") : Component
{
    /// <summary>Empty for an icon that needs no name at the moment.</summary>
    public string Text { get; set; } = text;
}
