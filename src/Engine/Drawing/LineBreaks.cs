namespace Engine;

/// <summary>Where a line may end: between words, also in Japanese and Chinese, which write no spaces.</summary>
public static class LineBreaks
{
    /// <summary>Characters that must not begin a line in Japanese and Chinese.</summary>
    private const string NeverFirst =
        "、。，．・：；？！ー）」』】〉》…‥～々ぁぃぅぇぉっゃゅょゎをんァィゥェォッャュョヵヶン的了著嗎呢吧喔啦啊耶嘛囉們,.!?:;)]}%";

    /// <summary>Characters that must not end a line.</summary>
    private const string NeverLast = "（「『【〈《([{";

    /// <summary>Characters after which a new word begins, in any script.</summary>
    private const string Pauses = "、。，．・：；？！…‥ ";

    /// <summary>Endings of Japanese verb stems, which often form one word with a following verb or noun: 受け取る, 決め顔.</summary>
    private const string StemEndings = "えきぎけげしせちびべみめりれ";

    /// <summary>Chinese characters that mostly end a Japanese word when kana stand before them: たき火, ベレー帽.</summary>
    private const string Suffixes = "中付者台先帽機火玉穴箱耳色風服分";

    /// <summary>Chinese characters that begin a Japanese word whose rest is in katakana: 蝶ネクタイ.</summary>
    private const string Prefixes = "蝶食丸赤白黒";

    /// <summary>Words that follow others in katakana: ピクニックテーブル.</summary>
    private static readonly string[] SecondWords =
    [
        "アカウント", "ガーデン", "クーポン", "コイン", "サングラス", "ジュース", "スツール", "セーター", "ソファ", "チェア", "テーブル", "プール",
        "ベンチ", "ボックス",
    ];

    /// <summary>The next place after the given one at which the text may be broken.</summary>
    /// <param name="cutsWords">For Japanese and Chinese words that are longer than a line.</param>
    public static int Next(string text, int from, int end, bool cutsWords = false)
    {
        var isJapanese = text.AsSpan().IndexOfAnyInRange('\u3041', '\u30FA') >= 0;
        var i = from;
        do
            i += cutsWords || isJapanese || !IsIdeograph(text[i]) ? 1 : ChineseWords.LengthAt(text.AsSpan(i, end - i));
        while (i < end && !(IsBreak(text, i) && (cutsWords || !isJapanese || !IsInJapaneseWord(text, i))));
        return i;
    }

    /// <summary>Replaces line breaks by spaces. Japanese and Chinese keep them, since they write no spaces.</summary>
    public static string Join(string text) => text.Any(IsIdeograph) ? text : text.Replace('\n', ' ');

    private static bool IsBreak(string text, int i) => text[i] != ' ' && (text[i - 1] == ' '
        || ((IsIdeograph(text[i]) || IsIdeograph(text[i - 1]))
            && !char.IsAsciiDigit(text[i - 1])
            && !NeverFirst.Contains(text[i])
            && !NeverLast.Contains(text[i - 1])));

    /// <summary>Japanese words mostly begin with a Chinese character or in katakana, and end in hiragana.</summary>
    private static bool IsInJapaneseWord(string text, int i)
    {
        var (before, after) = (text[i - 1], text[i]);
        if (Pauses.Contains(before) || before == 'を' || text.AsSpan(0, i).EndsWith("けど"))
            return false;
        if (IsHiragana(after))
            return !IsPoliteO(text, i) && !IsAfterJoiningNo(text, i);
        if (KindOf(after) != Kind.Chinese)
        {
            return KindOf(before) == KindOf(after)
                ? !IsSecondWord(text, i)
                : IsPoliteO(text, i - 1) || Prefixes.Contains(before) || (KindOf(before) == Kind.Katakana && char.IsAsciiDigit(after));
        }
        return KindOf(before) switch
        {
            Kind.Chinese => true,
            Kind.Hiragana => before is 'お' or 'ご'
                || Suffixes.Contains(after)
                || (before == 'い' && after is '物' or '切')
                || (StemEndings.Contains(before) && i > 1 && KindOf(text[i - 2]) == Kind.Chinese),
            Kind.Katakana => Suffixes.Contains(after),
            _ => false,
        };
    }

    private static bool IsSecondWord(string text, int i) =>
        SecondWords.Any(word => string.CompareOrdinal(text, i, word, 0, word.Length) == 0);

    /// <summary>The お of お客さん and おトク, which belongs to the word after it.</summary>
    private static bool IsPoliteO(string text, int i) =>
        text[i] == 'お' && i + 1 < text.Length && KindOf(text[i + 1]) is Kind.Chinese or Kind.Katakana;

    /// <summary>The の between a noun and a word in hiragana: 緑のしましま, but not 足のせ台.</summary>
    private static bool IsAfterJoiningNo(string text, int i) =>
        text[i - 1] == 'の' && i > 1 && KindOf(text[i - 2]) is Kind.Chinese or Kind.Katakana
            && i + 1 < text.Length && IsHiragana(text[i + 1]);

    private static Kind KindOf(char character) => character switch
    {
        _ when IsHiragana(character) => Kind.Hiragana,
        >= '\u30A0' and < '\u3100' => Kind.Katakana,
        '々' or >= '\u3400' and < '\uA000' => Kind.Chinese,
        _ => Kind.Other,
    };

    private static bool IsHiragana(char character) => character is >= '\u3041' and < '\u30A0';

    /// <summary>Chinese and Japanese; Korean puts spaces between its words.</summary>
    private static bool IsIdeograph(char character) => character is >= '\u3000' and < '\uA000' or >= '\uFF00' and < '\uFFF0';

    private enum Kind
    {
        Other,
        Hiragana,
        Katakana,
        Chinese,
    }
}
