/*
 * Maps a culture to a game language by its two-letter code. Chinese needs zh-Hant in its own name
 * or its parent's, so zh-TW passes and zh-CN gives Unknown.
 */
using System.Globalization;

namespace Brambleway;

public static class DeviceLanguage
{
    /// <summary>Simplified Chinese is not supported.</summary>
    public static SystemLanguage Of(CultureInfo culture) => culture.TwoLetterISOLanguageName switch
    {
        "en" => SystemLanguage.English,
        "ja" => SystemLanguage.Japanese,
        "ko" => SystemLanguage.Korean,
        "es" => SystemLanguage.Spanish,
        "zh" when culture.Name.StartsWith("zh-Hant", StringComparison.Ordinal) || culture.Parent.Name == "zh-Hant" =>
            SystemLanguage.ChineseTraditional,
        _ => SystemLanguage.Unknown,
    };
}
