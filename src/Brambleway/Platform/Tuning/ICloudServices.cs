namespace Brambleway;

/// <summary>The account that the store and the remote values need. Callbacks get null, or the text of the failure.</summary>
public interface ICloudServices
{
    bool IsSignedIn { get; }

    void Initialize(string environment, Action<string?> completed);

    void SignInAnonymously(Action<string?> completed);
}
