using R3;

namespace Engine.Events;

/// <summary>Takes the place of R3's own extension in the game, so that a failing listener is reported with its object.</summary>
public static class Listening
{
    public static IDisposable Subscribe<T>(this Observable<T> stream, Action<T> listener) =>
        ObservableSubscribeExtensions.Subscribe(
            stream,
            listener,
            static (happened, listener) =>
            {
                try
                {
                    listener(happened);
                }
                catch (Exception exception)
                {
                    Failures.Report(listener.Target, exception);
                }
            });
}
