using Engine;
using Player;
using Vesk.Persistence;
using Vesk.Tutorial;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway.Tests;

/// <summary>A game with its tutorials, which can be quit and started again.</summary>
public abstract class TutorialTest : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("brambleway");

    protected TutorialTest() => Novice = new(Play = new(dataFolder: folder.FullName) { IsNewcomer = true });

    protected ScenePlayer Play { get; private set; }

    protected Novice Novice { get; private set; }

    protected TutorialManager Tutorials => Play.Application.Get<TutorialManager>();

    public void Dispose()
    {
        Play.Dispose();
        folder.Delete(recursive: true);
        GC.SuppressFinalize(this);
    }

    protected static IEnumerable<Step> StepsOf(Sequence sequence)
    {
        var steps = Enum.GetValues<Step>();
        var last = Enum.Parse<Step>($"Done{sequence}");
        var before = sequence == Sequence.Welcome ? Step.None : Enum.Parse<Step>($"Done{sequence - 1}");
        return steps.Where(step => step > before && step <= last);
    }

    /// <summary>Opens a game in which only this sequence is still to come, and starts it.</summary>
    protected void Begin(Sequence sequence)
    {
        if (sequence == Sequence.Welcome)
        {
            Boot();
        }
        else
        {
            Open(level: sequence == Sequence.MoreContentDev1 ? 13 : 3, sequence);
            if (!Tutorials.IsInTutorialProgress())
                Tutorials.StartTutorialSequence(sequence);
        }
        Play.WaitUntil(Tutorials.IsInTutorialProgress, "the tutorial");
    }

    /// <summary>Opens a park with Goldie on a mat, in which the given sequences are not done.</summary>
    protected void Open(int level, params Sequence[] toCome)
    {
        var application = Play.Application;
        application.Get<GameDataLoader>().Load();
        GameStates.Prepare(application, GameState.TutorialsDone);
        GameStates.SetLevel(application, level);
        application.GivePet(BreedScriptableDictionary.Key.Goldie, level: 1);
        new Gardener(application).Put(Furniture.Id.GreenMat, 12, 12);
        foreach (var sequence in toCome)
            application.Get<Preferences>().Set($"TutorialManager{sequence}", false);
        application.Get<ItemStores>().Save();
        ShowPark();
        Play.Wait(seconds: 1);
    }

    protected virtual void OpenScene() => PlayScene.Open(Play.Application);

    /// <summary>Quits, and starts from the given files or else from what the quit has saved.</summary>
    protected void Restart(SavedFiles? files = null, TimeSpan away = default)
    {
        Play.Stage.Tell(ApplicationEvent.Quitting);
        Play.Dispose();
        files?.Restore(folder.FullName);
        Play.Calendar.Advance(away);
        Novice = new(Play = new(dataFolder: folder.FullName, calendar: Play.Calendar) { IsNewcomer = true });
        Boot();
    }

    protected void Finish(Sequence sequence) => Novice.FollowUntil(() => Tutorials.IsDoneTutorialSequence(sequence));

    protected void Reach(Step step)
    {
        Novice.FollowUntil(step);
        Play.WaitUntil(() => Novice.Guide.IsShowing, "the finger");
    }

    /// <summary>The steps of the loading scene that touch the save, without the splash, whose painting takes seconds.</summary>
    private void Boot()
    {
        Play.Application.Start();
        Play.Stage.Show(new Container(Play.Application), new SceneObject("Loading") { Components = [new GameIniter()] });
        Play.Application.Get<GameDataLoader>().Load();
        ShowPark();
    }

    private void ShowPark()
    {
        OpenScene();
        Play.WaitUntil(() => Play.Get<GameStarter>().IsTransitEnd, "the opening");
    }
}
