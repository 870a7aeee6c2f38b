/*
 * Gives the guide's tests a scene player and a way to start at one task. Begin sets the game
 * state, starts the feature and only then opens the park, after which Tap and Back drive the
 * interface with a pause after each input.
 */
using Player;
using Vesk.Tutorial;
using Id = Vesk.Tutorial.FeatureGuide.Feature.Id;

namespace Brambleway.Tests;

/// <summary>A park in which a chosen task of the guide is current.</summary>
public abstract class GuideTest : IDisposable
{
    protected ScenePlayer Play { get; } = new();

    protected FeatureGuide Guide => Get<FeatureGuide>();

    public void Dispose()
    {
        Play.Dispose();
        GC.SuppressFinalize(this);
    }

    protected T Get<T>() => Play.Application.Get<T>();

    /// <summary>
    /// The callback runs after the state is set, so it builds on that state, and before the park
    /// opens.
    /// </summary>
    protected void Begin(Id task, GameState state = GameState.TutorialsDone, Action? prepare = null)
    {
        GameStates.Prepare(Play.Application, state);
        prepare?.Invoke();
        Guide.StartFeature(task);
        Play.OpenPark();
    }

    protected void Tap(params string[] paths)
    {
        foreach (var path in paths)
        {
            Play.Tap(path);
            Play.Wait(seconds: .7);
        }
    }

    protected void Back()
    {
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .7);
    }
}
