namespace Desktop;

/// <summary>What the player asked for on the command line.</summary>
public sealed class Options
{
    /// <summary>The script that builds and starts the game prints the same file.</summary>
    public static string Help
    {
        get
        {
            using var file = typeof(Options).Assembly.GetManifestResourceStream("Options.txt")!;
            return new StreamReader(file).ReadToEnd().TrimEnd();
        }
    }

    public string DataFolder { get; private set; } = Path.Combine(
        Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Brambleway");

    /// <summary>By default in the player's data folder, also while the game is played in a copy of it.</summary>
    public string CloudFolder { get => field ?? Path.Combine(DataFolder, "cloud"); private set; }

    public int Height { get; private set; }

    public int Frames { get; private set; } = int.MaxValue;

    /// <summary>Returns null for anything that is not an option, and says what that is.</summary>
    public static Options? Parse(string[] arguments, out string? wrong)
    {
        var options = new Options();
        foreach (var pair in arguments.Chunk(2))
        {
            if (pair.Length < 2 || !options.TrySet(pair[0], pair[1]))
            {
                wrong = string.Join(' ', pair);
                return null;
            }
        }
        wrong = null;
        return options;
    }

    private bool TrySet(string name, string value)
    {
        var isNumber = int.TryParse(value, out var number) && number > 0;
        switch (name)
        {
            case "--data" when value.Length > 0: DataFolder = Path.GetFullPath(value); return true;
            case "--cloud" when value.Length > 0: CloudFolder = Path.GetFullPath(value); return true;
            case "--height": Height = number; return isNumber;
            case "--frames": Frames = number; return isNumber;
            default: return false;
        }
    }
}
