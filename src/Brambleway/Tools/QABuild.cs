/*
 * Builds a tester panel and handles its buttons. Build creates the labels, hands them to one
 * QABuild component and wires the cards to its click methods, while the ad card gets a component
 * of its own. UpdateView decides whether the panel shows, from the compile-time switch in
 * TestBuild, and fills in the texts. The two mode flags live in memory only; each handler flips
 * its flag, redraws the cards through ShowModes and then reports by toast. The level and currency
 * buttons write to the injected persistence objects instead.
 */
using Engine;
using SkiaSharp;
using Vesk.Test;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shortcuts for testers. Players never see them.</summary>
public sealed class QABuild(Element panel, Label modeText, Label snowModeText, Label qaVersionText) : UpdatableUIView
{
    private const int QAVersion = 1;
    /// <summary>
    /// As seconds this is about eleven and a half days, so snow that was switched on lasts through
    /// a test session until OnSnowModeClick stops it.
    /// </summary>
    private const int SnowSeconds = 999_999;

    [Inject] private readonly User.LevelPersistence levelPersistence = null!;
    [Inject] private readonly SnowingPlayer snowingPlayer = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly CoinPersistence coinPersistence = null!;
    [Inject] private readonly RecycleCoinPersistence recycleCoinPersistence = null!;
    [Inject] private readonly ChristmasCandyPersistence christmasCandyPersistence = null!;
    [Inject] private readonly BestFriendCouponPersistence bestFriendCouponPersistence = null!;
    [Inject] private readonly FurBallPersistence furBallPersistence = null!;
    [Inject] private readonly GoldYarnPersistence goldYarnPersistence = null!;
    [Inject] private readonly SilverYarnPersistence silverYarnPersistence = null!;
    [Inject] private readonly BronzeYarnPersistence bronzeYarnPersistence = null!;
    [Inject] private readonly CloverPersistence cloverPersistence = null!;

    private bool isContentsCreateMode;
    private bool isSnowMode;

    public static Layers Build()
    {
        var modeText = Text("ModeText");
        var snowModeText = Text("SnowModeText");
        var qaVersionText = Text("QAVersionText");
        var adsText = Text("AdsText");
        var panel = new Panel { Width = 700, Tall = false, Pin = new(1, .7f), Scale = new(.42f) };
        // Made before the cards, because their click handlers are methods of this instance. It
        // gets the same labels that become children of the cards below.
        var qa = new QABuild(panel, modeText, snowModeText, qaVersionText);
        var ads = new TestISRewardAds(adsText);
        panel.Add(qaVersionText);
        panel.Add(new Card("Mode") { Clicked = qa.OnModeClick, Children = [modeText] });
        panel.Add(new Card("Snow") { Clicked = qa.OnSnowModeClick, Children = [snowModeText] });
        panel.Add(new Card("MaxLevel") { Clicked = qa.OnMaxLevelClick, Children = [Text("Words", "최고 레벨")] });
        panel.Add(new Card("Currency") { Clicked = qa.OnInCreaseCurrency, Children = [Text("Words", "게임 내 재화 충전")] });
        panel.Add(new Card("Ads") { Clicked = ads.OnClick, Components = [ads], Children = [adsText] });
        // The component sits on the outer Layers and not on the panel, which it switches on and
        // off itself.
        return new("QABuild") { Components = [qa], Children = [panel] };
    }

    public override void UpdateView()
    {
        panel.Active = TestBuild.IsOn;
        ShowModes();
        qaVersionText.Text = $"QA version : v{typeof(QABuild).Assembly.GetName().Version?.ToString(3)}({QAVersion})";
    }

    public void OnModeClick()
    {
        isContentsCreateMode = !isContentsCreateMode;
        ShowModes();
        toaster.ToastPositive(isContentsCreateMode ? "컨텐츠 생성 모드를 켭니다" : "컨텐츠 생성 모드를 끕니다");
    }

    public void OnSnowModeClick()
    {
        isSnowMode = !isSnowMode;
        ShowModes();
        toaster.ToastPositive(isSnowMode ? "눈 내리기를 켭니다" : "눈 내리기를 끕니다");
        // The flag has already been flipped, so it holds the new state here: the first click
        // plays, the second stops.
        if (isSnowMode)
            snowingPlayer.Play(SnowSeconds);
        else
            snowingPlayer.Stop();
    }

    public void OnMaxLevelClick()
    {
        // Only the stored level changes here; the toast asks the tester to restart the game for it
        // to apply.
        levelPersistence.Value = levelPersistence.GetMax();
        toaster.ToastPositive("레벨 적용을 위해 게임을 재시작해주세요");
    }

    public void OnInCreaseCurrency()
    {
        toaster.ToastPositive("게임 내 재화 충전");
        // Nothing limits repeated clicks: two of them add 200,000 coins in total.
        coinPersistence.AddValue(100_000);
        recycleCoinPersistence.AddValue(1000);
        christmasCandyPersistence.AddValue(100);
        bestFriendCouponPersistence.AddValue(100);
        furBallPersistence.AddValue(100);
        goldYarnPersistence.AddValue(100);
        silverYarnPersistence.AddValue(100);
        bronzeYarnPersistence.AddValue(100);
        cloverPersistence.AddValue(1000);
    }

    private static Label Text(string name, string words = "") =>
        new(name, words, FontSize.Label) { Typefaces = Fonts.Of(SystemLanguage.Korean), Height = Gaps.Touch };

    private static void ShowMode(Label text, string mode, bool isOn)
    {
        // The tint goes to the label's parent, so the label must already be the child of a card;
        // Build sees to that.
        text.Text = $"{mode} {(isOn ? "켜짐" : "꺼짐")}";
        ((Element)text.Parent!).Tint = isOn ? SKColors.White : SKColors.Gray;
    }

    private void ShowModes()
    {
        ShowMode(modeText, "컨텐츠 생성 모드", isContentsCreateMode);
        ShowMode(snowModeText, "눈 내리기", isSnowMode);
    }
}
