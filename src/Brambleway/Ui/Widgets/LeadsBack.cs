using Engine;

namespace Brambleway;

/// <summary>Marks a button that leads back to the park, or closer to it, for a tutorial that begins while something is open.</summary>
public sealed class LeadsBack : Component;
