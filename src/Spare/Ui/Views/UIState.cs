using Engine;

namespace Brambleway;

/// <summary>The state of an on-screen debug log, which does not exist yet.</summary>
public sealed class UIState : Component;
