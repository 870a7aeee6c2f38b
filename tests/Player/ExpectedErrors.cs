using Vesk.Test;

namespace Player;

/// <summary>
/// Until it is disposed, logged errors that contain one of the texts do not fail the test. If there is none until then, the test fails.
/// </summary>
public sealed class ExpectedErrors : IDisposable
{
    private static readonly List<ExpectedErrors> Active = [];

    private readonly string[] texts;
    private bool wasLogged;

    public ExpectedErrors(params string[] texts)
    {
        this.texts = texts;
        Active.Add(this);
        Logger.ErrorLogged += Notice;
    }

    /// <summary>For a run in which errors may occur but need not.</summary>
    public bool AreOptional { get; init; }

    public static bool Include(string error)
    {
        Active.ForEach(expected => expected.Notice(error));
        return Active.Exists(expected => expected.Expects(error));
    }

    public void Dispose()
    {
        Logger.ErrorLogged -= Notice;
        Active.Remove(this);
        if (!wasLogged && !AreOptional)
            throw new InvalidOperationException($"No error was logged that contains \"{string.Join("\" or \"", texts)}\".");
    }

    private bool Expects(string error) => Array.Exists(texts, error.Contains);

    private void Notice(string error) => wasLogged |= Expects(error);
}
