namespace Brambleway;

/// <summary>Knows whether the privacy regulation applies, and asks for consent. Callbacks get null, or an error text.</summary>
public interface IConsentService
{
    /// <summary>False until an update has succeeded.</summary>
    bool IsFormAvailable { get; }

    /// <summary>Whether an answer is stored. Known before any update, as is <see cref="CanRequestAds"/>.</summary>
    bool IsObtained { get; }

    bool CanRequestAds { get; }

    /// <summary>Whether the player sees a form; one that was asked for may still be loading.</summary>
    bool IsFormOpen { get; }

    void Update(Action<string?> completed);

    void ShowFormIfRequired(Action<string?> dismissed);

    void ShowPrivacyOptionsForm(Action<string?> dismissed);

    void Reset();
}
