using Engine;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>The regulation applies by the system's region. The answer is kept on this machine, outside any saved game.</summary>
public sealed class LocalConsent(Clocks clocks, PlatformScreens screens, [Inject("PlainPreferences")] Preferences plain)
    : StandIn(clocks), IConsentService
{
    private const string Key = "ConsentGiven";

    /// <summary>The European Economic Area with its outermost regions, the United Kingdom and Switzerland.</summary>
    private static readonly string[] Regulated =
        "AT BE BG HR CY CZ DK EE FI FR DE GR HU IE IT LV LT LU MT NL PL PT RO SK SI ES SE IS LI NO GB CH AX GF GP MF MQ RE YT".Split(' ');

    /// <summary>The system's region as two capital letters; the program sets it. An unknown region counts as regulated.</summary>
    public string Region { get; set; } = "";

    public bool IsFormAvailable { get; private set; }

    public bool IsObtained => plain.Has(Key);

    public bool CanRequestAds => plain.Get(Key, false);

    public bool IsFormOpen { get; private set; }

    public void Update(Action<string?> completed) => Answer(isSuccess =>
    {
        IsFormAvailable = isSuccess && (!IsKnown(Region) || Regulated.Contains(Region));
        completed(isSuccess ? null : "The consent information is unavailable.");
    });

    public void ShowFormIfRequired(Action<string?> dismissed)
    {
        if (IsFormAvailable && !IsObtained)
            Show(isOptions: false, dismissed);
        else
            Answer(_ => dismissed(null));
    }

    public void ShowPrivacyOptionsForm(Action<string?> dismissed) => Show(isOptions: true, dismissed);

    public void Reset()
    {
        plain.Remove(Key);
        plain.Save();
    }

    /// <summary>Without a region in its settings, .NET calls the system's region "IV", and others use numbers.</summary>
    private static bool IsKnown(string region) => region.Length == 2 && region.All(char.IsAsciiLetterUpper) && region != "IV";

    private void Show(bool isOptions, Action<string?> dismissed) => Answer(isSuccess =>
    {
        if (isSuccess)
            Open(isOptions, dismissed);
        else
            dismissed("The form cannot be loaded.");
    });

    private void Open(bool isOptions, Action<string?> dismissed)
    {
        Element form = null!;
        IsFormOpen = true;
        var body = ConsentForm.Build(isOptions, IsObtained ? CanRequestAds : null, Choose, Leave);
        form = screens.OpenDialog("ConsentForm", body, Leave, isQuestion: true);

        // Closing the first form is a refusal; closing the options changes nothing.
        void Leave()
        {
            if (isOptions)
                Dismiss();
            else
                Choose(false);
        }

        void Choose(bool isGiven)
        {
            plain.Set(Key, isGiven);
            plain.Save();
            Dismiss();
        }

        void Dismiss()
        {
            screens.Close(form);
            IsFormOpen = false;
            dismissed(null);
        }
    }
}
