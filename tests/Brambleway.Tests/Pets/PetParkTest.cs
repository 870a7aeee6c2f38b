/*
 * Sets up the park for the tests that derive from it and holds the running game in Play. Prepare
 * fills a game without showing it, which leaves room to change records or settings, and Open does
 * the same and then opens the park. Restart and Kill start a second game from stored data, and
 * Dispose ends them all.
 */
using Engine;
using Player;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway.Tests;

/// <summary>A new park with a few seats and pets.</summary>
public abstract class PetParkTest : IDisposable
{
    /// <summary>
    /// Games that were replaced or started beside Play. They are kept until Dispose, because Play
    /// refers to the current one alone.
    /// </summary>
    private readonly List<ScenePlayer> earlier = [];

    protected ScenePlayer Play { get; private set; } = new();

    protected Pet Pet => Play.Application.Get<Pet>();

    protected PetAttacher Attacher => Play.Get<PetAttacher>();

    protected PetAttacher.Settings Seating => Play.Application.Get<PetAttacher.Settings>();

    public void Dispose()
    {
        Play.Dispose();
        earlier.ForEach(play => play.Dispose());
        GC.SuppressFinalize(this);
    }

    protected void Prepare(Furniture.Id[] seats, params Breed[] pets)
    {
        Play.Application.Get<GameDataLoader>().Load();
        GameStates.Prepare(Play.Application, GameState.TutorialsDone);
        // Seats stand in rows of three, five apart. Index 4 gets 10 + 5 * 1 = 15 both ways.
        foreach (var (i, id) in seats.Index())
            new Gardener(Play.Application).Put(id, 10 + 5 * (i % 3), 10 + 5 * (i / 3));
        foreach (var breed in pets)
            Play.Application.GivePet(breed);
    }

    protected void Open(Furniture.Id[] seats, params Breed[] pets)
    {
        Prepare(seats, pets);
        Play.OpenPark();
    }

    /// <summary>Quits, and opens the park again after a while.</summary>
    protected void Restart(TimeSpan away = default)
    {
        // Quitting comes first, so that the game can save before the clock moves on. The new game
        // shares folder and calendar and thus sees the time away.
        Play.Stage.Tell(ApplicationEvent.Quitting);
        Play.Calendar.Advance(away);
        earlier.Add(Play);
        Play = new(dataFolder: Play.DataFolder, calendar: Play.Calendar);
        Play.Application.Get<GameDataLoader>().Load();
        Play.OpenPark();
    }

    /// <summary>A game that finds what is on the disk now, and nothing that quitting would save.</summary>
    protected ScenePlayer Kill()
    {
        // The list grows with each call, which gives the next folder a new number. GetFiles does
        // not descend, so folders of earlier kills are not copied.
        var folder = Directory.CreateDirectory(Path.Combine(Play.DataFolder, $"killed{earlier.Count}")).FullName;
        foreach (var file in Directory.GetFiles(Play.DataFolder))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
        var later = new ScenePlayer(dataFolder: folder, calendar: Play.Calendar);
        earlier.Add(later);
        later.Application.Get<GameDataLoader>().Load();
        return later;
    }

    protected AttachableFurnitureGameObject Placed(Furniture.Id id) =>
        Play.Application.Get<FurnitureGameObjectList>().PlacedAttachable.First(piece => piece.Id == id);

    /// <summary>
    /// Takes at least half a second of play, which tests with exact timings have to count in.
    /// </summary>
    protected void Tap(Selectable animal)
    {
        Play.Paint();
        Play.TapAt(Play.PixelOf(animal.GetTouchCollider()));
        Play.Wait(seconds: .5);
    }

    /// <summary>
    /// Throws if no balloon of this kind is in view.
    /// </summary>
    protected void TapBalloon<T>()
        where T : TapBalloon =>
        Play.TapAt(Play.PixelOf(BalloonsInView().First(look => look.Object.TryGet<T>() != null).Balloon.Find("Touch").Get<HitArea>()));

    protected int CountBalloons() => BalloonsInView().Count();

    /// <summary>Wild animals far away have balloons too.</summary>
    private IEnumerable<BalloonLook> BalloonsInView() => Play.Find("Park").GetBelow<BalloonLook>()
        .Where(look => look.Balloon.IsActive && Play.Get<MainCamera>().Camera.Sight.Contains(look.Object.WorldPosition));
}
