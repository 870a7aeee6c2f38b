/*
 * Checks the table Words.tsv, which has a header and then one row per text: its id, followed by
 * the five languages. The only test first compares the ids with the enum Language.Id, then
 * collects the messages of two iterators, one for a whole row and one for a single text, and fails
 * with the full list. The permitted length comes from RoomFor, which relies on the order of the
 * enum, so an id that is added or moved there may fall under another limit.
 */
using System.Text;
using System.Text.RegularExpressions;
using Engine;
using Id = Vesk.Localize.Language.Id;

namespace Brambleway.Tests;

/// <summary>Reads every text in every language and lists all that is wrong with them at once.</summary>
public partial class WordsTests
{
    private static readonly Room Paragraph = new(Latin: 420, Wide: 210);
    private static readonly Room Speech = new(Latin: 90, Wide: 45);
    private static readonly Room Line = new(Latin: 54, Wide: 30);
    private static readonly Room TwoLineName = new(Latin: 22, Wide: 12);
    private static readonly Room Name = new(Latin: 14, Wide: 8);

    /// <summary>In the middle of the map, away from its edges.</summary>
    private static readonly Room InnerPlace = new(Latin: 16, Wide: 9);

    /// <summary>
    /// These have the room of a name and may have two words at most.
    /// </summary>
    private static readonly HashSet<Id> Buttons =
    [
        Id.Claim, Id.UpdateNow, Id.Ok, Id.WatchAd, Id.NotNow, Id.TryAgain, Id.EmptyTrash, Id.SpinAgain, Id.Invite, Id.RestorePurchase,
        Id.GoRate, Id.GetFromJar, Id.QuickDelivery, Id.OkCheck, Id.Save, Id.Load, Id.Cancel, Id.CloudSaveButtonOk,
        Id.Continue, Id.ViewDetails, Id.MakeYarn, Id.DoneNow, Id.InviteFriends, Id.AdsNotAvailable, Id.LoadingCloud,
        Id.Furniture, Id.Fences, Id.Tiles, Id.Decorate, Id.Done, Id.PutAway, Id.PutDown, Id.Flip, Id.SelectAll, Id.Move, Id.FillYard, Id.Map, Id.AreaMy,
    ];

    /// <summary>Each language colours other parts of them.</summary>
    private static readonly HashSet<Id> Coloured = [Id.ProPartTimerWorks, Id.YouWereOffFor, Id.YouWereOffForSeconds, Id.IWorkedForYouEarned];

    /// <summary>
    /// Must keep the order of the columns in the table, because texts and languages are paired by
    /// position.
    /// </summary>
    private static readonly (SystemLanguage Language, Typefaces Typefaces)[] Languages =
    [
        .. new[]
        {
            SystemLanguage.Korean, SystemLanguage.English, SystemLanguage.Japanese, SystemLanguage.ChineseTraditional,
            SystemLanguage.Spanish,
        }.Select(language => (language, Fonts.Of(language))),
    ];

    /// <summary>Has the traditional characters of Taiwan, and none of the simplified ones.</summary>
    private static readonly Encoding Taiwanese = CodePagesEncodingProvider.Instance.GetEncoding("big5")!;

    [Fact]
    public void Texts_are_there_fit_and_can_be_drawn()
    {
        var rows = File.ReadLines(Path.Combine(AppContext.BaseDirectory, "Words.tsv")).Skip(1).ToArray();
        // Sorting both sides makes the order of the rows irrelevant, yet a missing, unknown or
        // repeated id fails. It has to come before Faults, where Enum.Parse would throw on an
        // unknown id.
        Assert.Equal(Enum.GetNames<Id>().Order(), rows.Select(row => row.Split('\t')[0]).Order());
        var faults = string.Join('\n', rows.SelectMany(row => Faults(row.Split('\t'))));
        Assert.True(faults == "", faults);
    }

    private static IEnumerable<string> Faults(string[] row)
    {
        var id = Enum.Parse<Id>(row[0]);
        // The id and five texts make six columns. The other checks go on with whatever texts there
        // are.
        if (row.Length != 6)
            yield return $"{id}: {row.Length - 1} texts";
        // The marks are compared in sorted order, so a language may place them differently but may
        // not drop, add or change one.
        if (!Coloured.Contains(id) && row.Skip(1).Select(Marks).Distinct().Count() > 1)
            yield return $"{id}: markup or placeholders differ between languages";
        foreach (var ((language, typefaces), text) in Languages.Zip(row.Skip(1)))
        {
            foreach (var fault in Faults(id, language, typefaces, text))
                yield return $"{id} is {fault} in {language}: {text}";
        }
    }

    private static IEnumerable<string> Faults(Id id, SystemLanguage language, Typefaces typefaces, string text)
    {
        if (string.IsNullOrWhiteSpace(text))
            yield return "empty";
        // A button is also limited by its words: "Put it down" has only 11 letters but three
        // words, and is too long.
        if (!RoomFor(id).Holds(text) || (Buttons.Contains(id) && text.Split(' ').Length > 2))
            yield return "too long";
        // Once the complete marks are removed, a remaining bracket has no partner: "<b>Save</b"
        // leaves "Save</b".
        if (Mark().Replace(text, "").IndexOfAny(['<', '>', '{', '}']) >= 0)
            yield return "unbalanced";
        if (!typefaces.HasAll(text))
            yield return "lacking a character";
        // A character that the encoding lacks does not survive the way there and back, so the text
        // comes back changed.
        if (language == SystemLanguage.ChineseTraditional && Taiwanese.GetString(Taiwanese.GetBytes(text)) != text)
            yield return "partly simplified";
    }

    private static string Marks(string text) => string.Concat(Mark().Matches(text).Select(mark => mark.Value).Order());

    /// <summary>
    /// The first matching arm wins, so the order matters. Buttons and single ids stand before the
    /// ranges that contain them, as CostumeShop does. The ranges follow the declaration order of
    /// the enum; the open ones near the end go downwards, each taking what the ones above it have
    /// left.
    /// </summary>
    private static Room RoomFor(Id id) => id switch
    {
        _ when Buttons.Contains(id) => Name,
        _ when id.ToString().EndsWith("Mention", StringComparison.Ordinal) => Speech,
        Id.BestFriendCoupon or Id.FurBall or Id.NuggetBed or Id.PicnicBench or Id.DogSnack or Id.CostumeShop => TwoLineName,
        >= Id.GetCoinFromTipJar and <= Id.OpenCloverBoxRepeat => Line,
        >= Id.CupCone and <= Id.SpecialBox => Name,
        >= Id.GreenIceCreamStand and <= Id.ClumsyOfflinePartTimer => Name,
        Id.AreaDogStatue => InnerPlace,
        >= Id.AreaWindBlowBench and <= Id.CostumeShop => Name,
        >= Id.FurBall and <= Id.GoldYarn => Name,
        >= Id.Goldie and <= Id.Yogy => Name,
        >= Id.WatchComplete and <= Id.NotOwnIceCreamStand => Line,
        >= Id.BossYouReceivedBestFriendCoupon and <= Id.PurchaseSpecialItems => Speech,
        > Id.Move when IsItem($"{id}") => TwoLineName,
        > Id.Move => Paragraph,
        >= Id.Menu => Name,
        >= Id.CorgiPost => Speech,
        >= Id.FoodBowlTwinMat => TwoLineName,
        _ => Speech,
    };

    /// <summary>
    /// Looks for an item of exactly this name among furniture, costumes and breeds. Such texts are
    /// names, not paragraphs.
    /// </summary>
    private static bool IsItem(string name) =>
        Enum.IsDefined(typeof(Furniture.Id), name) || Enum.IsDefined(typeof(Costume.Id), name)
        || Enum.IsDefined(typeof(BreedScriptableDictionary.Key), name);

    /// <summary>
    /// Needs at least one character between the brackets, so "&lt;&gt;" is no mark and counts as
    /// unbalanced.
    /// </summary>
    [GeneratedRegex(@"<[^<>]+>|\{[^{}]+\}")]
    private static partial Regex Mark();

    /// <summary>How many letters, or how many characters of Eastern Asia, fill the place of a text.</summary>
    private readonly record struct Room(int Latin, int Wide)
    {
        /// <summary>
        /// Adds up the shares that both kinds of character take. With room for 14 Latin or 8 wide
        /// ones, 7 and 4 fill it exactly, and one more is too many. Markup and placeholders count
        /// as letters too.
        /// </summary>
        public bool Holds(string text)
        {
            var wide = text.EnumerateRunes().Count(IsWide);
            return ((float)wide / Wide) + ((float)(text.EnumerateRunes().Count() - wide) / Latin) <= 1;
        }

        /// <summary>
        /// Counts everything from 0x1100 as wide except the range from 0x2000 to 0x2E7F, where
        /// common punctuation such as the ellipsis and the dashes lies.
        /// </summary>
        private static bool IsWide(Rune rune) => rune.Value >= 0x1100 && rune.Value is not (>= 0x2000 and < 0x2E80);
    }
}
