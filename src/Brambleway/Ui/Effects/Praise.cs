using Brambleway;

namespace Vesk.Effect;

/// <summary>An exclamation. It is drawn as artwork, so it is not in the words table.</summary>
public sealed record Praise(string Korean, string English, string Japanese, string Chinese, string Spanish)
{
    public static readonly Praise Great = new("최고예요!", "Great!", "すごい！", "太棒了！", "¡Genial!");
    public static readonly Praise Good = new("좋아요!", "Good!", "いいね！", "不錯！", "¡Bien!");
    public static readonly Praise Oops = new("아이쿠!", "Oops!", "あらら！", "哎呀！", "¡Ups!");

    public string In(SystemLanguage language) => language switch
    {
        SystemLanguage.Korean => Korean,
        SystemLanguage.Japanese => Japanese,
        SystemLanguage.ChineseTraditional => Chinese,
        SystemLanguage.Spanish => Spanish,
        _ => English,
    };
}
