namespace Sound;

/// <summary>
/// A sound effect with several takes, for variety. If it rises, the takes are steps up a scale and are played in order.
/// </summary>
public sealed record Effect(string Id, Func<uint, Clip> Make, int Takes = 1, bool Rises = false);
