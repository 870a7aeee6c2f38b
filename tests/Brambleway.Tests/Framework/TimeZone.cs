namespace Brambleway.Tests;

/// <summary>Until it is disposed, the machine is in another time zone.</summary>
internal sealed class TimeZone : IDisposable
{
    private const string Variable = "TZ";

    private readonly string? earlier = Environment.GetEnvironmentVariable(Variable);

    public TimeZone(string name) => Set(name);

    public void Dispose() => Set(earlier);

    private static void Set(string? name)
    {
        Environment.SetEnvironmentVariable(Variable, name);
        TimeZoneInfo.ClearCachedData();
    }
}
