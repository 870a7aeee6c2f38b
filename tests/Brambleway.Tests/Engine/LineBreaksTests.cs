/*
 * Cuts each text into pieces by asking LineBreaks.Next again and again for the end of the next
 * one, then compares them, joined by bars, with the expected words.
 */
using Engine;

namespace Brambleway.Tests;

public class LineBreaksTests
{
    [Theory]
    [InlineData("Nobody cuts words", "Nobody |cuts |words")]
    [InlineData("고양이가 왔어요", "고양이가 |왔어요")]
    [InlineData("このお客さんは決め顔。", "この|お客さんは|決め顔。")]
    [InlineData("アイスを受け取りました！", "アイスを|受け取りました！")]
    [InlineData("友達に「うなずく」を1枚どうぞ", "友達に|「うなずく」を|1枚どうぞ")]
    [InlineData("たき火と赤いベレー帽", "たき火と|赤い|ベレー帽")]
    [InlineData("とてもおトクなギフト箱", "とても|おトクな|ギフト箱")]
    [InlineData("ついにレベル3、最高！", "ついに|レベル3、|最高！")]
    [InlineData("チクチクだけどかわいい", "チクチクだけど|かわいい")]
    [InlineData("ピクニックテーブル", "ピクニック|テーブル")]
    [InlineData("スペシャルギフト", "スペシャルギフト")]
    [InlineData("ぼくはもう蝶ネクタイを注文ずみ", "ぼくはもう|蝶ネクタイを|注文ずみ")]
    [InlineData("緑のしましま服", "緑の|しましま服")]
    [InlineData("足のせ台", "足のせ台")]
    [InlineData("今の分は上書きされます。", "今の分は|上書きされます。")]
    [InlineData("肚子貼在背上，", "肚子|貼|在|背上，")]
    [InlineData("賣出3支冰淇淋了！", "賣出|3支|冰淇淋了！")]
    [InlineData("打開「幸運草」箱子", "打開|「幸運草」|箱子")]
    public void Lines_break_between_words(string text, string words)
    {
        var found = new List<string>();
        // Each end is the next start, so Next must return more than it was given or the loop would
        // not finish. A space stays with the word before it.
        for (int at = 0, next; at < text.Length; at = next)
        {
            next = LineBreaks.Next(text, at, text.Length);
            found.Add(text[at..next]);
        }
        Assert.Equal(words, string.Join('|', found));
    }

    /// <summary>
    /// The letters at 1 and 2 are small and may not begin a line, so 3 is the first place for a
    /// cut.
    /// </summary>
    [Fact]
    public void A_word_longer_than_a_line_is_cut_but_never_before_a_small_letter() =>
        Assert.Equal(3, LineBreaks.Next("ショッピング", 0, 6, cutsWords: true));
}
