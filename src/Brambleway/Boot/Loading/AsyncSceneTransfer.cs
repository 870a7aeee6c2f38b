using Brambleway;
using Engine;

namespace Vesk.Util;

/// <summary>
/// Opens the play scene when all loading steps are done. The scene is built as soon as the player's data is loaded, and its
/// sprites are painted behind the splash.
/// </summary>
public sealed class AsyncSceneTransfer(
    IReadOnlyList<AsyncSceneTransfer.HaveToDo> haveToDo,
    AsyncSceneTransfer.HaveToDo data,
    PicturePainting pictures,
    Func<PlayScene> build)
    : Component
{
    private const float LastPause = 1;

    [Inject] private readonly BramblewaySplashScreen splashScreen = null!;

    /// <summary>Builds the play scene only after all steps: a cloud load may replace everything that it reads.</summary>
    public bool WaitsForAllSteps { get; init; }

    /// <summary>The first step that is not done; null at the end.</summary>
    public HaveToDo? Pending => haveToDo.FirstOrDefault(step => !step.IsDone);

    /// <summary>The text of the first step that is not done; empty at the end.</summary>
    public string LoadingText => Pending?.LoadingText ?? "";

    protected override void FirstFrame()
    {
        StartRoutine(Transfer());
        StartRoutine(ShowProgress());
    }

    private IEnumerable<Wait> Transfer()
    {
        yield return Wait.Until(() => WaitsForAllSteps ? Pending == null : data.IsDone);
        var play = build();
        Stage.SpriteCache.IsHurried = true;
        play.Prepare();
        pictures.Begin();
        yield return Wait.Until(() => Pending == null);
        yield return Wait.RealSeconds(LastPause);

        // Shown earlier in a frame, the scene would be drawn once with all its dialogs open: they close in their first frame.
        yield return Wait.EndOfFrame;
        Stage.SpriteCache.IsHurried = false;
        play.Show();
        Stage.Close(Object.Scene!);
    }

    private IEnumerable<Wait> ShowProgress()
    {
        while (true)
        {
            splashScreen.Progress = (float)haveToDo.Count(step => step.IsDone) / haveToDo.Count;
            yield return Wait.NextFrame;
        }
    }

    /// <summary>A loading step. All run concurrently; their order decides whose text is shown.</summary>
    public abstract class HaveToDo : Component
    {
        /// <summary>What the player reads while this is the first step that is not done.</summary>
        public string LoadingText { get; init; } = "";

        public bool IsDone { get; private set; }

        /// <summary>Also when the step has failed: the game opens in any case.</summary>
        protected void ItIsDone() => IsDone = true;
    }
}
