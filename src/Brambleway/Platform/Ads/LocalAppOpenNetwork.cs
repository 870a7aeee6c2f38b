/*
 * Answers the calls for an app-open ad with a commercial played without a reward. Load only
 * reports success or "No fill"; the spot is dealt when Show succeeds.
 */
using Engine;

namespace Brambleway;

/// <summary>Shows one of the animals' commercials, which closes by itself at its end.</summary>
public sealed class LocalAppOpenNetwork(Clocks clocks, PlatformScreens screens, AdSpots spots, SoundPlayer sound)
    : StandIn(clocks), IAppOpenNetwork
{
    public void Initialize(Action completed) => Answer(_ => completed());

    public void Load(string adUnitId, Action<string?> loaded) => Answer(isSuccess => loaded(isSuccess ? null : "No fill"));

    public void Show(Action opened, Action closed, Action<string> failed) => Answer(isSuccess =>
    {
        if (isSuccess)
            Open(opened, closed);
        else
            failed("The ad cannot be played.");
    });

    private void Open(Action opened, Action closed)
    {
        // Close captures this variable and is handed to Build before the element exists, so the
        // variable is declared first and filled by the result.
        Element ad = null!;
        ad = AdPlayer.Build(spots.Next(), sound, isRewarded: false, Close);
        screens.Open(ad, Close);
        opened();

        void Close()
        {
            screens.Close(ad);
            closed();
        }
    }
}
