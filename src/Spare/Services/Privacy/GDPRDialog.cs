using Engine;

namespace Vesk.Privacy;

/// <summary>Marks the object of the older consent dialog. It has no behaviour: <see cref="ConsentFlow"/> asks instead.</summary>
public sealed class GDPRDialog : Component;
