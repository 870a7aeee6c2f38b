using Brambleway;
using Engine;
using Vesk.Event;

namespace Vesk.Third;

/// <summary>Starts the cloud services and signs in anonymously. The store and the tuning values wait for the outcome.</summary>
public sealed class UnityServiceInitializer(ICloudServices services, UnityServiceInitializer.InitializedSubject initializedSubject)
    : Component
{
    private const string Environment = "production";

    protected override void FirstFrame() => services.Initialize(Environment, failure =>
    {
        if (failure != null || services.IsSignedIn)
            Finish(failure);
        else
            services.SignInAnonymously(Finish);
    });

    private void Finish(string? failure)
    {
        if (failure != null)
            Logger.Error($"Initialize Fail : {failure}", nameof(UnityServiceInitializer));
        initializedSubject.Publish(failure == null);
    }

    /// <summary>The player is signed in, or a step has failed.</summary>
    public sealed class InitializedSubject : Subject<bool>;
}
