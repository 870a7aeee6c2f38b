/*
 * Checks which language the game picks, how that choice is stored and announced, and how texts are
 * looked up and composed. Start builds a Language from a preferences file in a temporary folder, a
 * word table and a device language, so calling it twice in one test plays a restart on the same
 * file. The languages share one change subject, whose values the constructor collects in a list
 * before any Language exists, because building one already publishes.
 */
using System.Globalization;
using R3;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Util;
using static Brambleway.SystemLanguage;
using Id = Vesk.Localize.Language.Id;

namespace Brambleway.Tests;

public sealed class LanguageTests : IDisposable
{
    /// <summary>
    /// A table with tabs between the cells and one word per row. The Japanese cell of HelloBoss
    /// holds a single space and OurPicnicArea has no text in any language, which the test of
    /// missing texts relies on.
    /// </summary>
    private const string FewWords = "Word\tKorean\tEnglish\tJapanese\tChinese\tSpanish\nHelloBoss\t안녕\tHello\t \t你好\t¡Hola!\nOurPicnicArea\t\t\t\t\t";

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();
    private readonly Language.SelectedLanguageChangeSubject changes = new();
    private readonly List<SystemLanguage> published = [];

    public LanguageTests() => changes.Stream.Subscribe(published.Add);

    [Theory]
    [InlineData("ko-KR", Korean)]
    [InlineData("es-MX", Spanish)]
    [InlineData("zh-TW", ChineseTraditional)]
    [InlineData("zh-Hant-HK", ChineseTraditional)]
    [InlineData("zh-CN", English)]
    [InlineData("de-DE", English)]
    public void The_first_start_follows_the_device(string culture, SystemLanguage expected)
    {
        // Traditional Chinese is recognised by region or by script. Simplified Chinese and German
        // both end at English.
        Assert.Equal(expected, Start(DeviceLanguage.Of(new CultureInfo(culture))).SelectedLanguage);
        // Building the Language publishes the picked one exactly once.
        Assert.Equal([expected], published);
    }

    [Fact]
    public void The_choice_survives_a_restart()
    {
        var language = Start(Korean);
        language.ChangeLanguage(Spanish);
        language.ChangeLanguage(Spanish);
        language.ChangeLanguage(Unknown);
        // Choosing the same language again is published again, while Unknown is ignored. The list
        // is compared before the next Start, which would add another entry.
        Assert.Equal([Korean, Spanish, Spanish], published);
        // The device still says Korean, so a Spanish text proves that the stored choice goes
        // before the device.
        Assert.Equal("¡Hola!", Start(Korean).GetTranslated(Id.HelloBoss));
    }

    [Theory]
    [InlineData("34", Spanish)]
    [InlineData("damaged", Korean)]
    public void An_older_choice_is_kept_and_stored_as_a_record(string stored, SystemLanguage expected)
    {
        var path = Path.Combine(folder.FullName, "plain.json");
        // This has to be the file that Start opens. With two dollar signs, single braces are plain
        // JSON and only the doubled ones insert the value.
        File.WriteAllText(path, $$"""{ "languageStoredLanguage": "{{stored}}" }""");
        // The text "34" is read as Spanish; a text that is no language falls back to the device's
        // Korean.
        Assert.Equal(expected, Start(Korean).SelectedLanguage);
        // A second Preferences on the same path shows that the new form has reached the file, also
        // where the fallback was used.
        Assert.Equal(expected, new Preferences(path).FindRecord<SystemLanguage>("languageStoredLanguage"));
    }

    [Fact]
    public void English_stands_in_for_a_missing_text()
    {
        var language = Start(Japanese);
        // The Japanese cell is not empty but a space, and a blank text counts as missing too.
        Assert.Equal("Hello", language.GetTranslated(Id.HelloBoss));
        Assert.Equal("안녕", language.GetTranslated(Id.HelloBoss, Korean));
        // Where English is missing as well, and for an id outside the table, the answer is an
        // empty text instead of an exception.
        Assert.Equal("", language.GetTranslated(Id.OurPicnicArea));
        Assert.Equal("", language.GetTranslated((Id)100000));
    }

    [Fact]
    public void Numbers_stand_in_composed_texts()
    {
        var language = Start(English, File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Words.tsv")));
        // Seconds appear when every larger unit is zero. In the next line the 9 seconds are
        // dropped and the zero hours are left out.
        Assert.Equal("<color=#FFFFFFFF>You were off for <color=#FFF2B1FF>42second", language.GetTranslatedYouWereOffFor(0, 0, 0, 42));
        Assert.Equal("<color=#FFFFFFFF>You were off for <color=#FFF2B1FF>1d 5min", language.GetTranslatedYouWereOffFor(1, 0, 5, 9));
        Assert.Equal("Get 3 coin", language.GetTranslatedCoinSupporterDetail(3, CoinSupporter.SupportType.Bill));
        Assert.Equal("Coins is your friend now!", language.GetTranslatedIsYourFriendNow(Id.Coins));

        language.ChangeLanguage(Korean);
        // A duration of zero leaves its place in the sentence empty, and the space after it
        // remains.
        Assert.Equal("<color=#FFF2B1FF> <color=#FFFFFFFF>동안 일해서, 이만큼 벌었어요:", language.GetTranslatedIWorkedForYouEarned(0, 0));
        Assert.Equal("바닐라맛", language.GetTranslatedFlavorName(Id.Vanilla));

        language.ChangeLanguage(Spanish);
        Assert.Equal("<color=#FFF2B1FF>¡Descansaste durante 2hr 5min!<color=#FFFFFFFF>", language.GetTranslatedYouWereOffFor(0, 2, 5, 9));
        Assert.Equal("<color=#FFF2B1FF>Trabajé durante 5min <color=#FFFFFFFF> y gané esto:", language.GetTranslatedIWorkedForYouEarned(0, 5));
        Assert.EndsWith("Pecera + Calcetín + 7 Tréb", language.GetTranslatedComboDescription(16, 7));
    }

    [Fact]
    public void One_row_can_hold_several_words()
    {
        var tools = new LanguageTools(new(FewWords));
        tools.InjectTranslationIdAndSubId(Id.Vanilla, Id.Chocolate, 1000);
        // The cell is cut at the commas and the pieces go to the ids from Vanilla to Chocolate in
        // order. Mint is not named here but lies between them, and it loses the space in front of
        // it.
        tools.InjectTranslated([new(1000, "Vainilla, Menta,Chocolate")], Spanish, [new(1000, [","])]);
        Assert.Equal("Menta", tools.Find(Id.Mint, Spanish));
        Assert.Equal("Chocolate", tools.Find(Id.Chocolate, Spanish));
    }

    public void Dispose() => folder.Delete(recursive: true);

    /// <summary>
    /// Words that are not given default to the small table.
    /// </summary>
    private Language Start(SystemLanguage device, string words = FewWords) =>
        new(new Preferences(Path.Combine(folder.FullName, "plain.json")), changes, new TranslationLoader(words), device);
}
