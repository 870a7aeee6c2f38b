namespace Brambleway;

/// <summary>Serves the ad that is shown when the player returns. An error text of null means success.</summary>
public interface IAppOpenNetwork
{
    void Initialize(Action completed);

    void Load(string adUnitId, Action<string?> loaded);

    void Show(Action opened, Action closed, Action<string> failed);
}
