namespace Engine;

/// <summary>An element, or a component beside a hit area, over which the mouse shows a pointing hand.</summary>
public interface IClickable
{
    bool IsClickable { get; }
}
