namespace Vesk.Localize;

public static class LanguageMarks
{
    /// <summary>For labels: they show the word in the language of the player, and change with it.</summary>
    public static string Text(this Language.Id id) => $"<word={id}>";
}
