namespace Player;

/// <summary>A task that the scripted player does when it is due, with a cooldown in seconds.</summary>
public sealed record Errand(string Name, Func<bool> IsDue, Action Run, double RestSeconds = 0);
