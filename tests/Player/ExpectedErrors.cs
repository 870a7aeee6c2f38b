namespace Player;

/// <summary>Until it is disposed, logged errors that contain one of the texts do not fail the test.</summary>
public sealed class ExpectedErrors : IDisposable
{
    private static readonly List<ExpectedErrors> Active = [];

    private readonly string[] texts;

    public ExpectedErrors(params string[] texts)
    {
        this.texts = texts;
        Active.Add(this);
    }

    public static bool Include(string error) => Active.Any(expected => expected.texts.Any(error.Contains));

    public void Dispose() => Active.Remove(this);
}
