/*
 * Registers the shared services in the container, then wraps those that run as components in scene
 * objects. Install must come before Build, which takes its components from the same container.
 */
using Engine;
using Vesk.Application;
using Vesk.Persistence;
using Vesk.Util;

namespace Vesk;

/// <summary>Binds the services that all features use: storage, clocks, and pause and resume handling.</summary>
public static class FrameworkInstaller
{
    public static void Install(Container container, string dataFolder, NTPTime.Settings network)
    {
        container.Instance(new Preferences(Path.Combine(dataFolder, "preferences.json")));
        // A second Preferences with its own file; the name tells it apart from the unnamed one,
        // and Status asks for both.
        container.Instance(new Preferences(Path.Combine(dataFolder, "plain.json")), "PlainPreferences");
        container.Single<PrefsOptimizer>();
        // "Pet" gives the file pet.json, the record prefix "PetData" and the binding name
        // "petFileKV". Changing a word here would lose touch with stored records.
        foreach (var kind in (string[])["Furniture", "Fence", "Tile", "Pet"])
            container.Instance(new FileKV(Path.Combine(dataFolder, $"{kind.ToLower()}.json"), $"{kind}Data"), $"{kind.ToLower()}FileKV");
        container.Single<Status>();
        container.Single<AbsenceStamps>();
        container.Instance(network);
        container.Single<NTPTime>();
        container.Single<ResumeLoadNotifier>();
        container.Single<PlayTime>();
    }

    /// <summary>The objects that run as long as the application, for its scene.</summary>
    public static SceneObject[] Build(Container container) =>
    [
        new("Status") { Components = [container.Get<PlayTime>()] },
        new("NTPTime") { Components = [container.Get<NTPTime>()] },
        new("ResumeLoadNotifier") { Components = [container.Get<ResumeLoadNotifier>()] },
    ];
}
