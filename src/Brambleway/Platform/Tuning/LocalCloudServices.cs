using Engine;

namespace Brambleway;

/// <summary>There is no account on the desktop, so signing in succeeds at once.</summary>
public sealed class LocalCloudServices(Clocks clocks) : StandIn(clocks), ICloudServices
{
    public bool IsSignedIn { get; private set; }

    public void Initialize(string environment, Action<string?> completed) =>
        AnswerAtOnce(isSuccess => completed(isSuccess ? null : $"The environment {environment} is unavailable."));

    public void SignInAnonymously(Action<string?> completed) => AnswerAtOnce(isSuccess =>
    {
        IsSignedIn = isSuccess;
        completed(isSuccess ? null : "The sign-in was refused.");
    });
}
