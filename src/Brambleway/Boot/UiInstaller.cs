/*
 * Supplies the dialogs and messages that windows share and registers the services and settings
 * that other classes receive by injection. Install is static and writes straight into a container,
 * while Dialogs, Messages and Bind are overrides that a play scene's setup draws on. Messages and
 * Bind belong together: "ToastPool" and "ToastSorting" are spelled alike in both.
 */
using System.Globalization;
using Engine;
using Vesk.Android;
using Vesk.Animation;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Messages, effects and everything that windows of all subsystems share.</summary>
public sealed class UiInstaller : PlayInstaller
{
    public override IEnumerable<Element> Dialogs =>
    [
        Place(new AndroidUIStacker()),
        Place(new SingleOptionDialog()),
        Place(new DoubleOptionDialog()),
    ];

    public override IEnumerable<Element> Messages =>
    [
        Place(new NPCMessageBox()),
        GiftNotice(),
        new Layers("ToastPool"),
        new Layers("ToastSorting") { Inset = new(Gaps.M, 0) },
        Place(new HoverLabel()),
    ];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container)
    {
        // The word table is read while this chain is being built, so a missing Words.tsv throws
        // here and nothing after it is registered. The device language, too, is worked out once,
        // from the culture at this moment.
        container
            .Single<Fonts>()
            .Instance(DeviceLanguage.Of(CultureInfo.CurrentUICulture))
            .Instance(new TranslationLoader(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Words.tsv"))))
            .Single<Language>()
            .Single<SoundPlayer>()
            .Single<OverlayList>()
            .Single<Season>()
            .Instance(new Toaster.Settings())
            .Instance(new AnimationPreset.Settings())
            .Single<AnimationPreset>();
        // The id tells apart instances that share one type.
        foreach (var (id, color) in Palette.InGame)
            container.Instance(color, id);
    }

    private static Layers GiftNotice()
    {
        // Kept in a variable because the callback below must set IsWinter on the very notifier
        // that is placed.
        var notifier = new GetItemNotifier();
        var place = Place(notifier);
        place.Add(new SeasonalView(isWinter => notifier.IsWinter = isWinter));
        return place;
    }

    public override void Bind(PlayBindings play) => play
        .Place("HudPieces")
        .Place("ToastPool")
        .Place("ToastSorting")
        .Single<ToastPool>()
        .Single<Toaster>();
}
