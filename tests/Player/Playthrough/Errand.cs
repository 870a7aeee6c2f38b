namespace Player;

/// <summary>Something that the scripted player does when it is due, but not again within so many seconds.</summary>
public sealed record Errand(string Name, Func<bool> IsDue, Action Run, double RestSeconds = 0);
