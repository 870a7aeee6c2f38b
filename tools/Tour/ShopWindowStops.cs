/*
 * Opens the shop in three states of the game and photographs its tabs page by page. The base class
 * holds the shared steps, OpenShop and VisitTabs, and each nested class is a visit with a game of
 * its own. VisitTabs needs the shop to be open already, and its argument keeps the pictures of the
 * visits apart.
 */
using Brambleway;
using Player;
using Vesk.Localize;

namespace Tour;

/// <summary>Every tab of the shop from top to bottom.</summary>
public abstract class ShopWindowStops : Stops
{
    /// <summary>
    /// All nested visits share this name, so a request such as "shop-late" starts each of them that
    /// runs in a phone's shape, and Photograph then drops what does not match.
    /// </summary>
    public override string Name => "shop";

    protected void VisitTabs(string name)
    {
        foreach (var tab in Enum.GetValues<ShopTab.Id>())
        {
            Play.Tap($"{tab}Title");
            var list = Play.Get<Shop>().CurrentTab!.List;
            // Neighbouring pages overlap by 160, so a row cut off at the bottom shows again on the
            // next page. The list must be higher than that, or the pages would not advance.
            var step = list.Height - 160;
            // Goes on until a page has started at or past the end. With a step of 600 and an end
            // of 700, the pages start at 0, 600 and 1200; with an end of 0 there is only the
            // first.
            for (var page = 0; page == 0 || (page - 1) * step < list.Scroller!.End; page++)
            {
                list.Scroller!.GoTo(page * step, atOnce: true);
                Play.Wait(seconds: .3);
                Photograph($"{name}-{tab}-{page + 1}".ToLowerInvariant());
            }
        }
    }

    protected void OpenShop()
    {
        Play.Tap(nameof(ShopButton));
        Play.Wait(seconds: 1);
    }

    public sealed class AtLevel1 : ShopWindowStops
    {
        protected override void Visit()
        {
            Play.Begin(GameState.TutorialsDone);
            Photograph("button");
            Play.Tap("EditButton");
            Play.Wait(seconds: 1);
            Photograph("button-inventory");
            Play.Tap("DoneButton");
            Play.Wait(seconds: 1);
            OpenShop();
            VisitTabs("early");
            Play.Tap("FurnitureTitle");
            Play.Buy("GreenMatRow");
            Play.Wait(seconds: .2);
            Photograph("bought");
            Play.Tap("OfferTitle");
            Play.Buy("ComboProduct");
            Play.BuyInStore();
            Play.Wait(seconds: 1);
            Photograph("combo-bought");
            Play.Tap("TodayTitle");
            Play.Tap("OfferTitle");
            // The scroller is fetched after the return to the tab, because CurrentTab depends on
            // which one is open.
            var scroller = Play.Get<Shop>().CurrentTab!.List.Scroller!;
            scroller.GoTo(scroller.End, atOnce: true);
            Play.Wait(seconds: .3);
            Photograph("combo-at-end");
        }
    }

    public sealed class Late : ShopWindowStops
    {
        public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

        protected override void Visit()
        {
            Play.Begin(GameState.OwnsEverything);
            Play.Calendar.Advance(TimeSpan.FromDays(1));
            OpenShop();
            Play.Buy("FlyerForAds");
            Play.WatchAd();
            Play.Buy("Deal3");
            Play.Tap("IceCreamTitle");
            Play.Buy("PinkSkin", "Select");
            Play.Tap("OfferTitle");
            Play.Buy("GoldMembershipProduct");
            Play.BuyInStore();
            Play.Wait(seconds: 1);
            Play.Tap("FurnitureTitle");
            Play.Buy("RandomFurniture", "Refresh");
            Play.WatchAd();
            Play.Wait(seconds: 4);
            VisitTabs("late");
        }
    }

    public sealed class Translated : ShopWindowStops
    {
        protected override void Visit()
        {
            Play.Begin(GameState.Level7WithFriends);
            OpenShop();
            // The default language is left out, as the other two visits never change the language.
            foreach (var language in LanguageSelectDialog.Languages.Where(language => language != Language.DefaultLanguage))
            {
                Speak(language);
                VisitTabs($"{language}");
            }
        }
    }
}
