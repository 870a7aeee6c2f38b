using Engine;
using Vesk.Util;

namespace Brambleway;

/// <summary>Shows the current loading step, with animated dots.</summary>
public sealed class LoadingTextView(Label text) : Component
{
    private const float TypeSeconds = 1.5f;
    private const string Dots = "....";

    private AsyncSceneTransfer? transfer;
    private string shown = "";

    /// <summary>From now on shows what the start is waiting for.</summary>
    public void Follow(AsyncSceneTransfer followed)
    {
        transfer = followed;
        shown = "";
    }

    /// <summary>Animates the dots after a text.</summary>
    public void Play(string words) => text.TypeDots(words, words + Dots, TypeSeconds);

    public void Stop()
    {
        text.StopTweens();
        text.Text = "";
    }

    protected override void Updated(float seconds)
    {
        if (transfer == null)
            return;
        var words = transfer.LoadingText;
        if (words == shown)
            return;
        shown = words;
        if (words == "")
            Stop();
        else
            Play(words);
    }
}
