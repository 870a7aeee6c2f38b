using Engine;

namespace Brambleway;

/// <summary>Belongs to a log on the screen for those who make the game. There is none yet.</summary>
public sealed class UIState : Component;
