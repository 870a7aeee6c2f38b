/*
 * Splits the setup of the park in three: Install registers services for the whole application,
 * Bind those of a play, and World builds the scene objects. The constructor takes MyArea and
 * Forecast, which Install registers.
 */
using Engine;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Optimize;
using Vesk.Touch;

namespace Brambleway;

/// <summary>Installs the park: grid, yards, cameras and touch gestures.</summary>
public sealed class WorldInstaller(SpriteCache spriteCache, MyArea myArea, Forecast forecast) : PlayInstaller
{
    /// <summary>
    /// Each read builds new objects. Land keeps the value that OpensInSnow has at that moment; if
    /// true, the lots start with their summer pictures off.
    /// </summary>
    public override IEnumerable<SceneObject> World =>
    [
        .. new WorldScene(spriteCache, new Land(spriteCache, myArea, forecast.OpensInSnow)).Build(),
        Stand(new CameraTrips()),
        Stand(new OverDrawPreventer()),
        Stand(new VeilColor()),
    ];

    /// <summary>Binds the application-wide services.</summary>
    public static void Install(Container container) => container
        .Single<Isometric>()
        .Instance(MyArea.Settings.Default)
        .Single<MyArea>()
        .Single<MyArea.Persistence>()
        .Single<CutRibbons>()
        .Single<YardFitter>()
        .Single<Forecast>()
        .Instance(new SnowingPlayer.Settings());

    /// <summary>
    /// WorldScene gives one of its objects the same name, Butterflies.
    /// </summary>
    public override void Bind(PlayBindings play) => play
        .Single<YardSale>()
        .Place("Butterflies")
        .Single<TouchSelect>()
        .Single<SelectSubject>()
        .Single<DeselectSubject>()
        .Single<FingerDownSubject>()
        .Single<FingerSetSubject>()
        .Single<FingerUpSubject>()
        .Single<TapSubject>()
        .Single<DoubleTapSubject>();
}
