/*
 * Shows a scrolling list of animals, each with a portrait, a name and what it says, and
 * photographs it once per language. The page is built a single time before the loop, so its labels
 * have to follow ChangeLanguage by themselves; the half second lets them do so.
 */
using Art;
using Brambleway;
using Engine;
using Vesk.Localize;

namespace Tour;

/// <summary>A page full of text in every language: what the animals say about themselves.</summary>
public sealed class WordStops : Stops
{
    /// <summary>
    /// Each entry serves as a breed and as two text ids: "Milo" needs the ids Milo and MiloMention.
    /// Enum.Parse throws if either is missing, which ends the visit before its first picture.
    /// </summary>
    private static readonly string[] Speakers =
        ["Goldie", "Cheese", "Milo", "DoDo", "Nugget", "Brandy", "Leo", "Pepper", "Dexter", "Prince", "Hush"];

    public override Shape[] Shapes => [Shape.Phone];

    protected override void Visit()
    {
        Play.Show(Windows.Screen(
            "Words", Tone.Mint, () => { }, [], new ScrollList("Friends") { Children = [.. Speakers.Select(Introduction)] }));
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Play.Application.Get<Language>().ChangeLanguage(language);
            Play.Wait(seconds: .5);
            Photograph($"{language}");
        }
    }

    private static Card Introduction(string breed) => new(breed)
    {
        Children =
        [
            new Row
            {
                Gap = Gaps.M,
                Pad = new(Gaps.M, Gaps.S),
                Height = 158,
                Children =
                [
                    new Portrait(new Animal(Breeds.Get(breed), Pose.Sit), 118),
                    new Column("Text")
                    {
                        Align = .5f,
                        Grow = 1,
                        Children =
                        [
                            new Label("Name", Enum.Parse<Language.Id>(breed).Text(), FontSize.Label) { Align = 0, Wide = true },
                            new Label("Mention", Enum.Parse<Language.Id>($"{breed}Mention").Text()) { Align = 0, Wide = true },
                        ],
                    },
                ],
            },
        ],
    };
}
