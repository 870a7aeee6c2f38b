/*
 * Searches the game's source text for sound names written as literals and lists those that the
 * sound library lacks, each with its file.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Brambleway.Tests;

public sealed partial class SoundNameTests
{
    /// <summary>
    /// Both names of a conditional are captured in one group, so each is checked; an empty one is
    /// skipped.
    /// </summary>
    [Fact]
    public void Every_sound_that_the_game_names_exists()
    {
        Assert.Empty(
            from file in Directory.EnumerateFiles(Path.Combine(Root(), "src/Brambleway"), "*.cs", SearchOption.AllDirectories)
            from Match use in SoundId().Matches(File.ReadAllText(file))
            from Capture id in use.Groups["id"].Captures
            where id.Value != "" && !SoundLibrary.Effects.ContainsKey(id.Value)
            select $"{Path.GetFileName(file)}: {id.Value}");
    }

    /// <summary>A text, or one of two, that is handed to the sound player or to something that plays it later.</summary>
    [GeneratedRegex(
        """
        (?x) (Play\w+Effect | \w*Sound(Id | Effect | Effector | Player)? | \w*[cC]lipId) (\s* \{[^}]*\} | >\(\)\.Id)? \s* [(:=]
        [^;",\n]* "(?<id>[^"]*)" (\s* : \s* "(?<id>[^"]*)")?
        """)]
    private static partial Regex SoundId();

    /// <summary>
    /// The compiler fills in this source's path, so callers must pass nothing; three folders up is
    /// the root.
    /// </summary>
    private static string Root([CallerFilePath] string path = "") =>
        Path.GetFullPath(Path.Combine(Path.GetDirectoryName(path)!, "../../.."));
}
