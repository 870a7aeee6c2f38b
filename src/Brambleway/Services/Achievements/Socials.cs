using Brambleway;
using Engine;

namespace Vesk.Third;

/// <summary>The game's interface to sign-in, achievements. Reports are dropped while signed out.</summary>
public sealed class Socials(IGameServices services) : Component
{
    private Action<bool>? onAuthenticateComplete;
    private bool wasAnswered;

    /// <summary>Whether a sign-in attempt has ended, with or without success.</summary>
    public bool IsAnswered => wasAnswered || IsAuthenticated();

    public IReadOnlyList<Achievement> Achievements { get; init; } =
    [
        new("Make a first friend", "first_friend"),
        new("Make 5 friends", "five_friends"),
        new("Make 10 friends", "ten_friends"),
        new("To the new wildlife zone", "wildlife_zone"),
        new("Install fence", "fence"),
        new("Install tile", "tile"),
        new("Expand my area", "my_area"),
        new("Purchase cafe deco", "cafe_deco"),
        new("Use cell phone", "cell_phone"),
        new("Use flyer", "flyer"),
        new("Purchase ice cream flavor", "flavor"),
        new("Change Ice cream stand", "stand"),
        new("Try fast furniture delivery", "fast_delivery"),
        new("Try buff", "buff"),
        new("Open random box", "random_box"),
        new("Special friends?", "special_friend"),
        new("Naming my ice cream cafe", "naming_cafe"),
        new("Take a photo", "photo"),
    ];

    public bool IsAuthenticated() => services.IsAuthenticated;

    /// <summary>When already signed in, the callback is not called.</summary>
    public void RequestAuth(Action<bool>? onComplete)
    {
        if (IsAuthenticated())
            return;
        onAuthenticateComplete = onComplete;
        services.Authenticate(OnAuthenticated);
    }

    /// <summary>Progress is in percent.</summary>
    public void ReportAchievement(string name, double progress)
    {
        if (IdOf(name, Achievements.FirstOrDefault(row => row.Name == name).Id) is { } id)
            ReportAchievementByID(id, progress);
    }

    public void ReportAchievementByID(string id, double progress)
    {
        if (IsAuthenticated())
            services.ReportProgress(id, progress);
    }

    public void ShowAchievement()
    {
        if (IsAuthenticated())
            services.ShowAchievements();
        else
            services.Authenticate(OnAuthenticated);
    }

    protected override void FirstFrame()
    {
        Logger.Debug("Socials Start", nameof(Socials));
        RequestAuth(null);
    }

    private static string? IdOf(string name, string? found)
    {
        if (found == null)
            Logger.Error($"There is no row named \"{name}\"", nameof(Socials));
        return found;
    }

    private void OnAuthenticated(bool isSuccess)
    {
        wasAnswered = true;
        onAuthenticateComplete?.Invoke(isSuccess);
    }

    public readonly record struct Achievement(string Name, string Id);
}
