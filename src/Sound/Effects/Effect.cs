namespace Sound;

/// <summary>
/// A sound of the game by its id, with some takes of it, so that repeats don't tire. Where it rises, the takes are steps
/// up a scale, to be played in their order.
/// </summary>
public sealed record Effect(string Id, Func<uint, Clip> Make, int Takes = 1, bool Rises = false);
