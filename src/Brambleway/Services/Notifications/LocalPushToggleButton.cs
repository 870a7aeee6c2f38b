/*
 * Reads and writes the same stored permission that LocalPush checks, so a switch takes effect at
 * the next registration, without any call between the two.
 */
using Engine;
using Vesk.UI;

namespace Vesk.Third;

/// <summary>The player's switch for notifications.</summary>
public sealed class LocalPushToggleButton : ToggleButton
{
    [Inject] private readonly LocalPush.AllowPersistence localPushAllowPersistence = null!;

    protected override bool IsToggleOn => localPushAllowPersistence.Value;

    protected override void SetToggleOn() => localPushAllowPersistence.Value = true;

    protected override void SetToggleOff() => localPushAllowPersistence.Value = false;
}
