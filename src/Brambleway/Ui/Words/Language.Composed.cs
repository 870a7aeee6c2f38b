using Brambleway;
using static Brambleway.SystemLanguage;

namespace Vesk.Localize;

// Texts that contain numbers. English is the fallback for languages that are not listed.
public sealed partial class Language
{
    private const string White = "<color=#FFFFFFFF>";
    private const string Cream = "<color=#FFF2B1FF>";

    public string GetTranslatedNoAdsDescription(int dailyNoAds) => SelectedLanguage switch
    {
        Japanese => $"毎日{dailyNoAds}回まで\n広告をスキップ！",
        Korean => $"매일 {dailyNoAds}번 광고 스킵!",
        ChineseTraditional => $"每日跳過{dailyNoAds}次廣告！",
        Spanish => $"Omite {dailyNoAds} publicidades cada día",
        _ => $"Skip {dailyNoAds} ads Everyday!",
    };

    public string GetTranslatedProOfflinePartTimerDescription(int workHour, int maxEarnableCoin) => SelectedLanguage switch
    {
        Japanese => $"{White}最大勤務{Cream}{workHour}時間{White}",
        Korean => $"{White}최대 근무 {Cream}{workHour}시간\n{White}{maxEarnableCoin} 코인 획득 가능",
        Spanish => $"{White}Trabaja durante {Cream}{workHour} horas{White}",
        ChineseTraditional => $"{White}最長工時{Cream}{workHour}個小時{White}",
        _ => $"{White}Works {Cream}{workHour}hr\n{White}can earn {maxEarnableCoin} coins",
    };

    public string GetTranslatedIsYourFriendNow(Id name) => GetTranslated(name) + SelectedLanguage switch
    {
        Japanese => "もう友達です",
        ChineseTraditional => "現在是你的朋友！",
        Korean => "와(과) 이제 친구에요!",
        Spanish => " es tu amigo ahora!",
        _ => " is your friend now!",
    };

    public string GetTranslatedComboDescription(int dailyNoAds, int clover) => SelectedLanguage switch
    {
        Japanese => $"毎日{dailyNoAds}回まで広告スキップ\n働き者のオフラインバイト\n金魚鉢+ソックス+クローバー{clover}束",
        Korean => $"매일 {dailyNoAds}번 광고 스킵 + 일잘러 알바생\n어항 + 내 양말 + {clover} 클로버",
        ChineseTraditional => $"每日跳過{dailyNoAds}次廣告+超強離線兼職生\n魚缸+我的襪子+{clover}個幸運草",
        Spanish => $"Omite {dailyNoAds} publi + Ayuda pro\nPecera + Calcetín + {clover} Tréb",
        _ => $"Skip {dailyNoAds} ads everyday + pro part timer\nfish bowl + my sock + {clover} clovers",
    };

    public string GetTranslatedFurnitureBoxDescription(int level) => SelectedLanguage switch
    {
        Japanese => $"レベル{level}以下の家具が入手可能です",
        Korean => $"레벨 {level} 이하 가구 획득 가능",
        ChineseTraditional => $"可以获得{level}级以下的家具",
        Spanish => $"Puedes conseguir muebles de hasta nivel {level}",
        _ => $"You can get furniture up to level {level}",
    };

    public string GetTranslatedFlavorName(Id flavorName) =>
        SelectedLanguage == Korean ? $"{GetTranslated(flavorName, Korean)}맛" : GetTranslated(flavorName);

    public string GetTranslatedUnlockLevel(int level) => SelectedLanguage switch
    {
        Japanese => $"必要レベル {level}",
        ChineseTraditional => $"所需等級 {level}",
        Korean => $"레벨 {level} 잠금 해제",
        Spanish => $"Desbloquear nivel {level}",
        _ => $"Unlock Level {level}",
    };

    /// <summary>Shows seconds only if there is no larger unit.</summary>
    public string GetTranslatedYouWereOffFor(int day, int hour, int minute, int second)
    {
        var (opening, days, hours, minutes, closing, seconds) = SelectedLanguage switch
        {
            Japanese => (Cream, "日", "時間", "分", $"{White}間休んでいました！", $"秒{White}間休んでいました！"),
            Korean => (Cream, "일 ", "시 ", "분", $"{White}만이에요!", $"초{White}만이에요!"),
            Spanish => ($"{Cream}¡Descansaste durante ", "d ", "hr ", "min ", White, $"seg{White}"),
            ChineseTraditional => ($"{Cream}你休息了", "天", "小时", "分", White, $"秒{White}"),
            _ => ($"{White}You were off for {Cream}", "d ", "hr ", "min", "", "second"),
        };
        return day + hour + minute == 0
            ? $"{opening}{second}{seconds}"
            : $"{opening}{Amount(day, days)}{Amount(hour, hours)}{Amount(minute, minutes)}{closing}";
    }

    public string GetTranslatedIWorkedForYouEarned(int hour, int minute)
    {
        var (opening, hours, minutes, closing) = SelectedLanguage switch
        {
            Japanese => (Cream, "時間", "分", $" {White}働いて、こんなに稼ぎました:"),
            Korean => (Cream, "시간 ", "분", $" {White}동안 일해서, 이만큼 벌었어요:"),
            Spanish => ($"{Cream}Trabajé durante ", "hr ", "min", $" {White} y gané esto:"),
            ChineseTraditional => ($"{Cream}我工作了", "小时", "分", $" {White}钟，挣了这么多钱："),
            _ => ($"{White}I worked for {Cream}", "hr ", "min", $"{White}, you earned:"),
        };
        return $"{opening}{Amount(hour, hours)}{Amount(minute, minutes)}".TrimEnd() + closing;
    }

    public string GetTranslatedCoinSupporterDetail(int coins, CoinSupporter.SupportType supportType)
    {
        var (prefix, coin, candy, coupon, furball) = SelectedLanguage switch
        {
            Japanese => ("受取", "コイン", "キャンディ", "ベストフレンドクーポン", "毛玉"),
            ChineseTraditional => ("領取", "金幣", "糖果", "最好的朋友優惠券", "毛球"),
            Korean => ("", " 코인 지원받기", " 캔디 지원받기", " 베스트프렌드 쿠폰 지원받기", " 털 뭉치 지원받기"),
            Spanish => ("Obtener ", " Monedas", " Caramelo", " Cupón de mejor amigo", " Bolita de pelo"),
            _ => ("Get ", " coin", " candy", " best friend coupon", " furball"),
        };
        return prefix + coins + supportType switch
        {
            CoinSupporter.SupportType.Candy => candy,
            CoinSupporter.SupportType.BestFriendCoupon => coupon,
            CoinSupporter.SupportType.Furball => furball,
            _ => coin,
        };
    }

    private static string Amount(int number, string unit) => number >= 1 ? $"{number}{unit}" : "";
}
