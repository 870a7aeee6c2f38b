using Brambleway;
using Engine;

namespace Vesk.Util;

/// <summary>
/// Opens the play scene when every step of the start is done. Only then is it known what the player owns; the scene is put
/// together behind the splash, and shown when its pictures are drawn.
/// </summary>
public sealed class AsyncSceneTransfer(IReadOnlyList<AsyncSceneTransfer.HaveToDo> haveToDo, Func<PlayScene> build) : Component
{
    private const float LastPause = 1;

    [Inject] private readonly BramblewaySplashScreen splashScreen = null!;

    /// <summary>The first step that is not done; null at the end.</summary>
    public HaveToDo? Pending => haveToDo.FirstOrDefault(step => !step.IsDone);

    protected override void FirstFrame() => StartRoutine(Transfer());

    private IEnumerable<Wait> Transfer()
    {
        while (Pending != null)
        {
            splashScreen.Progress = (float)haveToDo.Count(step => step.IsDone) / haveToDo.Count;
            yield return Wait.NextFrame;
        }
        splashScreen.Progress = 1;
        yield return Wait.NextFrame;

        var play = build();
        Stage.Prepare(play.Root);
        yield return Wait.RealSeconds(LastPause);
        yield return Wait.Until(() => !Stage.Studio.IsBusy);
        play.Show();
        Stage.Close(Object.Scene!);
    }

    /// <summary>A step of the start. All of them run side by side; their order decides whose text is shown.</summary>
    public abstract class HaveToDo : Component
    {
        /// <summary>What the player reads while this is the first step that is not done.</summary>
        public string LoadingText { get; init; } = "";

        public bool IsDone { get; private set; }

        /// <summary>Also when the step has failed: the game opens in any case.</summary>
        protected void ItIsDone() => IsDone = true;
    }
}
