/*
 * Activates at most one of three groups of objects, and only after all three were found inactive.
 * A single active object in any group logs an error and leaves everything as it was.
 */
using Engine;
using Vesk.Test;
using Vesk.Util;

namespace Brambleway;

/// <summary>Activates the objects of the running platform. All must start inactive. A test build counts as the editor.</summary>
public sealed class PlatformSwitcher(SceneObject[] android, SceneObject[] ios, SceneObject[] editor) : Component
{
    protected override void Created()
    {
        // Stops at the first group that fails, so one error is logged even if several are wrong.
        if (!AreInactive(android, nameof(android)) || !AreInactive(ios, nameof(ios)) || !AreInactive(editor, nameof(editor)))
            return;

        // The system is checked before the test build, so a test build on Android activates the
        // android group.
        if (OperatingSystem.IsAndroid())
            android.SetActiveAll(true);
        else if (OperatingSystem.IsIOS())
            ios.SetActiveAll(true);
        else if (TestBuild.IsOn)
            editor.SetActiveAll(true);
    }

    private static bool AreInactive(SceneObject[] objects, string platform)
    {
        if (!Array.Exists(objects, switched => switched.Active))
            return true;

        Logger.Error($"{platform} object must be deactivate on awake", "[ PlatformSwitcher ]");
        return false;
    }
}
