using Engine;
using Player;
using Vesk.Localize;
using Vesk.Third;

namespace Brambleway.Tests;

/// <summary>The shop, the costume shop and the catalog while the player gives the window another shape.</summary>
public sealed class WideShopTests : ShopVisit
{
    public static TheoryData<int, int> Shapes => new()
    {
        { 540, 960 }, { 900, 900 }, { 1024, 768 }, { 1440, 900 }, { 1600, 900 }, { 2160, 900 }, { 2560, 1440 },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void Every_tab_opens_and_sells_and_its_cards_keep_apart(int width, int height)
    {
        Enter(ShopTab.Id.Today);
        Resize(width, height);
        foreach (var tab in Enum.GetValues<ShopTab.Id>())
        {
            Play.Tap($"{tab}Title");
            var list = Shop.CurrentTab!.List;
            Assert.Equal(tab, Shop.CurrentTab.Kind);
            var cards = list.GetBelow<HitArea>().Select(area => area.Object).OfType<Button>().Select(button => button.WorldArea.Grow(-.01f)).ToList();
            Assert.True(cards.Count > 5, $"{tab} shows only {cards.Count} buttons.");
            Assert.All(cards, card => Assert.InRange(card.Middle.X, list.WorldArea.Left + card.Width / 2, list.WorldArea.Right - card.Width / 2));
            Assert.All(cards.Index(), card => Assert.DoesNotContain(cards[..card.Index], other => card.Item.Overlaps(other)));
        }

        Play.Tap("FurnitureTitle");
        Play.Buy("GreenMatRow");
        Assert.Equal(8000, Get<CoinPersistence>().Value);
        Play.Buy("TileSlot0");
        Assert.True(Get<CoinPersistence>().Value < 8000);
    }

    [Theory]
    [InlineData(1600, 900)]
    [InlineData(1920, 1080)]
    [InlineData(2160, 900)]
    public void All_deals_of_the_day_are_in_sight_at_once(int width, int height)
    {
        Enter(ShopTab.Id.Today);
        Resize(width, height);
        var end = Shop.CurrentTab!.List.WorldArea.Bottom;
        Assert.Equal(9, CardsIn(Play.Find("Deals")).Count(card => card.WorldArea.Bottom > end));
    }

    [Fact]
    public void The_deals_are_the_widest_column_of_a_very_wide_page()
    {
        Enter(ShopTab.Id.Today);
        Resize(2160, 900);
        var deals = ((Element)Play.Find("SpecialDeal")).WorldArea;
        string[] names = ["SlotBoxes", "Flyer", "Treats", "PocketMoney"];
        var others = names.Select(name => ((Element)Play.Find(name)).WorldArea).ToList();
        Assert.All(others, other => Assert.False(other.Left < deals.Right && deals.Left < other.Right));
        Assert.All(others, other => Assert.True(other.Width * 1.5f < deals.Width));
    }

    /// <summary>In landscape the facts hang on the picture, in an upright window they are a line below the name.</summary>
    [Theory]
    [InlineData(ShopTab.Id.Furniture)]
    [InlineData(ShopTab.Id.Buff)]
    public void The_facts_about_goods_stay_readable_when_the_window_is_turned(ShopTab.Id tab)
    {
        Enter(tab);
        foreach (var (width, height) in new[] { (1600, 900), (540, 960), (1024, 768), (900, 1000), (1600, 900) })
        {
            Resize(width, height);
            foreach (var card in CardsIn(Shop.CurrentTab!.List).Where(static card => card.FindActive("Facts") != null))
            {
                var facts = ((Element)card.FindActive("Facts")!).WorldArea.Grow(-.01f);
                var name = ((Element)card.FindActive("Name")!).WorldArea;
                Assert.True(card.WorldArea.Contains(facts.Middle), $"{card.Name} at {width} x {height}");
                if (card.Details.FindActive("Facts") != null)
                    Assert.Equal(name.Middle.X, facts.Middle.X, tolerance: .01f);
                Assert.False(facts.Overlaps(name), $"{card.Name} at {width} x {height}");
                Assert.False(facts.Overlaps(card.Buttons.WorldArea), $"{card.Name} at {width} x {height}");
            }
        }
    }

    /// <summary>No piece has more to tell than the apple tree: its size, and two animals with the level that each needs.</summary>
    [Theory]
    [InlineData(1600, 900)]
    [InlineData(1024, 768)]
    [InlineData(960, 960)]
    [InlineData(540, 960)]
    public void The_facts_about_a_deal_fit_on_its_card(int width, int height)
    {
        Enter(ShopTab.Id.Today);
        var deals = Play.Find("SpecialDeal").Get<ShopFurnitureSpecialDeal>();
        deals[0] = new() { key = Furniture.Id.AppleTree, isOpen = true };
        deals.UpdateView();
        Resize(width, height);
        var card = (Element)Play.Find("Deal0");
        var size = ((Element)card.FindActive("Size")!).WorldArea;
        var levels = AllIn<Label>(card.FindActive("Seats")!).ToArray();
        Assert.Equal(["Lv. 3", "Lv. 3"], levels.Select(level => level.Words));
        Assert.False(levels[0].WorldArea.Overlaps(levels[1].WorldArea));
        foreach (var fact in levels.Select(level => level.WorldArea).Append(size))
            Assert.True(fact.Left > card.WorldArea.Left && fact.Right < card.WorldArea.Right);
        Assert.DoesNotContain(card.FindActive("Seats")!.Children, seat => ((Element)seat).WorldArea.Overlaps(size));
    }

    [Theory]
    [InlineData(ShopTab.Id.Furniture, 1)]
    [InlineData(ShopTab.Id.Buff, 1)]
    [InlineData(ShopTab.Id.Returns, 2)]
    public void Coloured_grounds_end_beside_the_cards_on_them_and_not_at_the_edge_of_the_page(ShopTab.Id tab, int count)
    {
        Enter(tab);
        foreach (var (width, height) in new[] { (900, 900), (960, 960), (1024, 768), (1280, 720), (1600, 900) })
        {
            Resize(width, height);
            var list = Shop.CurrentTab!.List;
            var grounds = AllIn<PageGround>(list).Where(static ground => ground.Active).Select(ground => ground.WorldArea).ToArray();
            Assert.Equal(count, grounds.Length);
            Assert.All(grounds, ground => Assert.True(ground.Left > list.WorldArea.Left && ground.Right < list.WorldArea.Right));
            foreach (var card in CardsIn(list).Select(card => card.WorldArea.Grow(.15f)))
            {
                Assert.All(grounds.Where(ground => ground.Overlaps(card)), ground =>
                    Assert.True(ground.Contains(new(card.Left, card.Bottom)) && ground.Contains(new(card.Right, card.Top))));
            }
        }
    }

    [Fact]
    public void A_page_with_one_column_has_no_grounds_for_two()
    {
        Enter(ShopTab.Id.Returns);
        Resize(700, 700);
        Assert.DoesNotContain(AllIn<PageGround>(Shop.CurrentTab!.List), static ground => ground.Active);
    }

    /// <summary>With a club, its discount stands between the title and the button.</summary>
    [Fact]
    public void The_heading_of_the_deals_fits_above_them_in_narrow_windows()
    {
        Get<Membership.Persistence>().SetOwn(Membership.Id.Gold);
        Enter(ShopTab.Id.Today);
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Get<Language>().ChangeLanguage(language);
            foreach (var (width, height) in new[] { (960, 960), (850, 850), (1024, 768), (1280, 720), (540, 960) })
            {
                Resize(width, height);
                var section = (Element)Play.Find("SpecialDeal");
                var over = ((Element)section.FindActive("Refresh")!).WorldArea.Right - section.WorldArea.Right;
                Assert.True(over < .01f, $"{language} at {width} x {height}: {over}");
                var discount = (Label)section.FindActive("Discount")!.Children[0];

                // Asking for the width has the text laid out anew.
                Assert.True(discount.Width > 0);
                Assert.InRange(discount.TextHeight, 1, discount.ShownSize * 1.5f);
            }
        }
    }

    /// <summary>In an upright window, fences and tiles share a heading.</summary>
    [Theory]
    [InlineData(1600, 900, 2)]
    [InlineData(540, 960, 1)]
    public void The_discount_of_a_club_stands_beside_each_heading_of_goods_that_it_makes_cheaper(int width, int height, int count)
    {
        Get<Membership.Persistence>().SetOwn(Membership.Id.Gold);
        Enter(ShopTab.Id.Returns);
        Resize(width, height);
        foreach (var section in new[] { "CouponGoods", "CandyGoods" })
            Assert.Equal(count, AllIn<Label>(Play.Find(section)).Count(static label => label.IsActive && label.Words == "20% Off"));
    }

    /// <summary>The longest line is the one with the amount, so it becomes longer with each pack.</summary>
    [Theory]
    [InlineData(1680, 900)]
    [InlineData(1024, 768)]
    [InlineData(850, 850)]
    [InlineData(540, 960)]
    public void The_names_of_the_coupon_packs_in_a_row_break_after_the_same_word(int width, int height)
    {
        Enter(ShopTab.Id.Returns);
        Resize(width, height);
        int[] amounts = [80, 480, 1040];
        var names = amounts.Select(amount => (Label)Play.Find($"BestFriendCoupon{amount}Pack").FindActive("Name")!).ToArray();

        // Asking for the width has the text laid out anew.
        Assert.All(names, static name => Assert.True(name.Width > 0));
        Assert.All(names, static name => Assert.Equal(2, MathF.Round(name.TextHeight / name.ShownSize / name.LineHeight)));
        Assert.Equal(names, names.OrderBy(static name => name.TextWidth));
    }

    [Fact]
    public void The_remark_about_a_club_keeps_its_distance_from_the_button_when_the_window_is_turned()
    {
        Enter(ShopTab.Id.Offer);
        var card = (ShopCard)Play.Find($"{IAP.Id.SilverMembership}Product");
        var before = Distance();
        Resize(1600, 900);
        Assert.Equal(before, Distance(), tolerance: .1f);

        float Distance()
        {
            var remark = (Element)card.Details.FindActive("Remark")!;
            return card.FromWorld(new(0, remark.WorldArea.Bottom)).Y - card.FromWorld(new(0, card.Buttons.WorldArea.Top)).Y;
        }
    }

    [Fact]
    public void A_button_for_videos_says_how_many_it_takes()
    {
        Enter(ShopTab.Id.Buff);
        Resize(1600, 900);
        Assert.Equal("Watch ad x 2", Play.ButtonOf("MugDeco").Label.Words);
    }

    [Theory]
    [InlineData(1600, 900)]
    [InlineData(1024, 768)]
    [InlineData(960, 960)]
    public void A_button_for_a_video_shows_the_ticket_beside_its_words_on_one_line(int width, int height)
    {
        Enter(ShopTab.Id.Today);
        Resize(width, height);
        var label = Play.ButtonOf("FlyerForAds").Label;
        Assert.True(label.Parent!.Children[0].Active);
        Assert.InRange(label.PreferredSize(label.Width).Y, label.ShownSize, label.ShownSize * 2);
        Assert.Equal(FontSize.Small, label.ShownSize, tolerance: .5f);
    }

    /// <summary>The name of the ad skips is the longest.</summary>
    [Theory]
    [InlineData(1600, 900)]
    [InlineData(1024, 768)]
    [InlineData(960, 960)]
    public void The_names_of_what_is_for_good_have_one_size(int width, int height)
    {
        Enter(ShopTab.Id.Offer);
        Resize(width, height);
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Get<Language>().ChangeLanguage(language);
            Play.Step();
            var names = CardsIn(Shop.CurrentTab!.List).OfType<WideCard>().Select(card => (Label)card.Details.FindActive("Name")!).ToArray();
            Assert.True(names.Length > 4);
            Assert.All(names, name => Assert.True(name.ShownSize == FontSize.Label, $"{name.Text}: {name.ShownSize}"));
        }
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1024, 768)]
    [InlineData(960, 960)]
    public void Flyers_that_are_sold_out_keep_their_price_below_a_mark_in_one_size(int width, int height)
    {
        Enter(ShopTab.Id.Today);
        string[] cards = ["FlyerForCoin", "FlyerForAds", "FlyerForClover"];
        string[] prices = [.. cards.Select(card => Play.ButtonOf(card).Words)];
        BuyAll(cards);
        Resize(width, height);
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Get<Language>().ChangeLanguage(language);
            Play.Step();
            Assert.Equal(prices, cards.Select(card => Play.ButtonOf(card).Words));
            Assert.All(cards, card =>
            {
                var button = Play.ButtonOf(card);
                Assert.False(button.IsInteractable);
                var picture = (Element)Play.Find(card).FindActive("Picture")!;
                var mark = (Element)picture.FindActive("SoldOut")!;
                Assert.Equal(picture.WorldArea, picture.WorldArea.Union(mark.WorldArea));
                var words = (Label)mark.Find("Words");
                Assert.Equal(FontSize.Small + 2, words.ShownSize, tolerance: .01f);
                Assert.All([words, button.Label], static label => Assert.InRange(label.TextHeight, 1, label.ShownSize * 1.5f));
            });
        }
    }

    /// <summary>Two offers share a picture, so each says it over its own price.</summary>
    [Theory]
    [InlineData(540, 960)]
    [InlineData(1280, 720)]
    [InlineData(1024, 768)]
    public void Treats_that_are_sold_out_keep_their_price_and_say_so_above_it(int width, int height)
    {
        Enter(ShopTab.Id.Today);
        string[] cards = ["DogSnackForCoin", "DogSnackForAds"];
        string[] prices = [.. cards.Select(card => Play.ButtonOf(card).Words)];
        BuyAll(cards);
        Resize(width, height);
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Get<Language>().ChangeLanguage(language);
            Play.Step();
            Assert.Equal(prices, cards.Select(card => Play.ButtonOf(card).Words));
            Assert.All(cards, card =>
            {
                Assert.Equal(Language.Id.ShopSoldOut.Text(), ((Label)Play.Find(card).FindActive("StockTitle")!).Text);
                Assert.InRange(((Element)Play.Find(card).FindActive("Limit")!).WorldArea.Width, 0, ((Element)Play.Find(card)).WorldArea.Width);
            });
        }
        Assert.Equal(Language.Id.ShopToday.Text(), ((Label)Play.Find("CatnipForCoin").FindActive("StockTitle")!).Text);
    }

    /// <summary>Some remarks about decorations take a line more than others.</summary>
    [Fact]
    public void The_timed_boosts_are_level_with_the_decorations_beside_them()
    {
        Enter(ShopTab.Id.Buff);
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Get<Language>().ChangeLanguage(language);
            Resize(1245, 720);
            var sections = Shop.CurrentTab!.List.Children[0].Children;
            float[][] rows = [.. sections.Select(section => CardsIn(section).Select(card => MathF.Round(card.WorldArea.Bottom, 2)).Distinct().ToArray())];
            Assert.Equal(2, rows[0].Length);
            Assert.Equal(rows[0], rows[1]);
            var remarks = CardsIn(Shop.CurrentTab.List).Select(card => (Element)card.Details.FindActive("Remark")!);
            Assert.Equal(2, remarks.Select(remark => MathF.Round(remark.WorldArea.Top, 2)).Distinct().Count());
        }
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1024, 768)]
    [InlineData(2160, 900)]
    public void The_remarks_about_boosts_have_as_many_lines_as_the_longest_needs(int width, int height)
    {
        Enter(ShopTab.Id.Buff);
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Get<Language>().ChangeLanguage(language);
            Resize(width, height);
            var cards = CardsIn(Shop.CurrentTab!.List).ToArray();
            Assert.InRange(cards.Min(RoomBelowRemark), 0, 30);
            Assert.All(cards.GroupBy(static card => card.WorldArea.Top), static row =>
            {
                Assert.Single(row.Select(card => MathF.Round(((Element)card.Details.FindActive("Name")!).WorldArea.Top, 2)).Distinct());
                Assert.Single(row.Select(card => MathF.Round(card.Buttons.WorldArea.Top, 2)).Distinct());
            });
        }

        static float RoomBelowRemark(ShopCard card)
        {
            var remark = (Label)card.Details.FindActive("Remark")!;
            return card.FromWorld(new(0, remark.WorldArea.Top)).Y - remark.TextHeight - card.FromWorld(new(0, card.Buttons.WorldArea.Top)).Y;
        }
    }

    [Theory]
    [InlineData(1600, 900)]
    [InlineData(1024, 768)]
    [InlineData(960, 960)]
    public void The_boxes_and_the_classics_beside_them_end_together(int width, int height)
    {
        Enter(ShopTab.Id.Furniture);

        // A second row would be too high for the boxes.
        Play.Find("Classics/Cards").Children.Skip(2).ToList().ForEach(static card => card.Destroy());
        Resize(width, height);
        var cards = CardsIn(Shop.CurrentTab!.List.Children[0]).ToArray();
        Assert.Equal(5, cards.Length);
        Assert.Single(cards.Select(card => (MathF.Round(card.WorldArea.Top, 2), MathF.Round(card.WorldArea.Bottom, 2))).Distinct());
    }

    /// <summary>The sign hangs between the link to the catalog and the headings, which a club's discount makes longer.</summary>
    [Theory]
    [InlineData(1600, 900)]
    [InlineData(1024, 768)]
    [InlineData(960, 960)]
    [InlineData(700, 700)]
    public void The_sign_that_restocks_furniture_covers_no_words_around_it(int width, int height)
    {
        Get<Membership.Persistence>().SetOwn(Membership.Id.Gold);
        Enter(ShopTab.Id.Furniture);
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Get<Language>().ChangeLanguage(language);
            Resize(width, height);
            var sign = (Element)Play.Find("Restock").FindActive("Row")!;
            var words = AllIn<Label>(Shop.CurrentTab!.List).Except(AllIn<Label>(sign)).Where(static label => label.IsActive).ToArray();
            Assert.True(words.Length > 20);
            Assert.All(words, label => Assert.False(label.WorldArea.Overlaps(sign.WorldArea), $"{label.Words} in {language}"));
        }
    }

    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1600, 900)]
    [InlineData(1680, 720)]
    [InlineData(2600, 900)]
    public void The_helper_has_her_desk_in_the_middle_of_the_room_below_the_tabs(int width, int height)
    {
        Enter(ShopTab.Id.Today);
        Resize(width, height);
        var helper = (Element)Play.Find(nameof(ShopHelper));
        var (room, desk, till) = (helper.WorldArea, AreaOf("ShopDesk"), AreaOf("Till"));
        Assert.Equal(room.Middle.X, desk.Middle.X, tolerance: .01f);
        Assert.True(desk.Left < room.Left && desk.Right > room.Right);
        Assert.True(till.Right < room.Right);

        Area AreaOf(string name) => ((Element)helper.FindActive(name)!).WorldArea;
    }

    /// <summary>A very wide page makes the sections of its shorter columns higher.</summary>
    [Fact]
    public void Cards_fill_their_sections_so_that_no_hole_is_above_the_next_heading()
    {
        Enter(ShopTab.Id.Returns);
        Resize(2160, 900);
        var sections = Shop.CurrentTab!.List.FindActive(nameof(Spread))!.Children.Cast<Element>().ToArray();
        Assert.Equal(3, sections.Select(section => section.WorldArea.Left).Distinct().Count());
        Assert.All(sections, section =>
            Assert.Equal(section.WorldArea.Bottom, CardsIn(section).Min(card => card.WorldArea.Bottom), tolerance: .01f));
    }

    /// <summary>The stands go below the three columns, so that none ends far above the others.</summary>
    [Fact]
    public void A_very_wide_page_of_ice_cream_has_no_hole()
    {
        Enter(ShopTab.Id.IceCream);
        Resize(2160, 900);
        var sections = Shop.CurrentTab!.List.Children[0].Children.Cast<Element>().ToArray();
        var stands = sections[^1].WorldArea;
        Assert.All(sections[..^1], section => Assert.Equal(sections[0].WorldArea.Bottom, section.WorldArea.Bottom, tolerance: 10));
        Assert.Equal((sections[0].WorldArea.Left, sections[2].WorldArea.Right), (stands.Left, stands.Right));
        Assert.Single(CardsIn(sections[^1]).Select(card => card.WorldArea.Top).Distinct());
    }

    [Fact]
    public void The_wheel_scrolls_a_tab_wherever_the_mouse_is_on_the_page()
    {
        Enter(ShopTab.Id.Returns);
        Resize(1600, 900);
        var scroller = Shop.CurrentTab!.List.Scroller!;
        foreach (var x in (int[])[500, 1400])
        {
            var before = scroller.Offset;
            Play.Stage.Input.Wheel(new(x, 600), turns: -2);
            Play.Wait(seconds: 1);
            Assert.True(scroller.Offset > before + 100);
        }
    }

    [Fact]
    public void What_is_at_the_top_of_a_scrolled_tab_stays_in_sight_when_the_window_changes_its_shape()
    {
        Enter(ShopTab.Id.Returns);
        Resize(600, 1100);
        var list = Shop.CurrentTab!.List;
        var box = CardsIn(list).First(static card => card.Name.Contains("Christmas", StringComparison.Ordinal));
        list.Scroller!.GoTo(list.FromWorld(new(0, list.WorldArea.Top)).Y - list.FromWorld(new(0, box.WorldArea.Top)).Y - 100, atOnce: true);
        Play.Wait(seconds: .1);
        foreach (var (width, height) in new[] { (960, 600), (600, 1100), (2160, 900), (600, 1100) })
        {
            Resize(width, height);
            Assert.True(list.WorldArea.Contains(box.WorldArea.Middle), $"{width} x {height}");
        }

        list.Scroller.GoTo(0, atOnce: true);
        Play.Wait(seconds: .1);
        Resize(960, 600);
        Assert.Equal(0, list.Scroller.Offset);
    }

    [Fact]
    public void The_spinning_room_stays_beside_the_costumes_while_they_scroll_and_leads_them_in_a_phone()
    {
        Play.OpenPark();
        Resize(1600, 900);
        Play.Tap(nameof(CostumeShopButton));
        Play.Wait(seconds: 1);
        var scroller = Play.Find("CostumeShopMainTab").Get<Scroller>();
        scroller.GoTo(scroller.End, atOnce: true);
        Play.Wait(seconds: .1);
        Play.Tap("MakeButton");
        Assert.True(Play.Get<CostumeShop>().MakeYarn.Timer.IsRunning());

        Resize(540, 960);
        scroller.GoTo(0, atOnce: true);
        Play.Wait(seconds: .1);
        var (room, deals) = ((Element)Play.Find(nameof(SpinningPlace)), (Element)Play.Find(nameof(CostumeShopSpecialDeal)));
        Assert.True(room.WorldArea.Bottom > deals.WorldArea.Top);
        Assert.Equal(room.WorldArea.Middle.X, deals.WorldArea.Middle.X, .01f);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1440, 900)]
    [InlineData(1600, 900)]
    [InlineData(1920, 1080)]
    public void The_costume_shop_never_ends_in_the_mere_rims_of_cards(int width, int height)
    {
        Play.OpenPark();
        Resize(540, 960);
        Play.Tap(nameof(CostumeShopButton));
        Play.Wait(seconds: 1);
        Resize(width, height);
        AssertNoRims();

        Play.Get<CostumeShop>().Close();
        Play.Wait(seconds: 1);
        Play.Tap(nameof(CostumeShopButton));
        Play.Wait(seconds: 1);
        AssertNoRims();

        void AssertNoRims()
        {
            var end = ((Element)Play.Find("CostumeShopMainTab")).WorldArea.Bottom;
            var cards = CardsIn(Play.Find("YarnPacks")).Select(card => card.WorldArea).ToArray();
            Assert.Equal(5, cards.Length);
            Assert.All(cards, card => Assert.True(card.Top < end || card.Middle.Y > end, $"{card.Top - end} of {card.Height} show."));
        }
    }

    [Fact]
    public void The_catalog_shows_the_level_of_what_is_in_sight()
    {
        Play.OpenPark();
        Resize(1600, 900);
        Play.Get<Catalog>().Open(Tile.Id.Dirt);
        Play.Wait(seconds: 1);
        var page = (Element)Play.Find("Catalog").GetBelow<Scroller>().Single().Object;
        var ribbon = (Element)Play.Find("Level1").FindActive(nameof(Ribbon))!;
        Assert.True(page.WorldArea.Contains(ribbon.WorldArea.Middle));
        Play.Tap("TileDirt");
        Assert.True(Play.Get<EditableInfoPopUp>().IsShowing);
    }

    private static IEnumerable<ShopCard> CardsIn(SceneObject place) => AllIn<ShopCard>(place);

    private static IEnumerable<T> AllIn<T>(SceneObject place)
        where T : Element => place is T found ? [found] : place.Children.SelectMany(AllIn<T>);

    private void BuyAll(string[] cards)
    {
        Get<Ads>().PurchaseNoAds();
        Get<CloverPersistence>().Value = 1000;
        foreach (var card in cards)
        {
            while (RowOf(card).State == RowState.Open)
            {
                // Nobody can buy more than there is room for.
                Get<FlyerPersistence>().Value = 0;
                Get<DogSnack.AmountPersistence>().Value = 0;
                Play.Buy(card);
                Play.Wait(seconds: .4);
            }
        }
    }

    private void Resize(int width, int height)
    {
        Play.Stage.View.Resize(width, height);
        Play.Wait(seconds: .2);
    }

    /// <summary>The left column is 400 high and the last section 300.</summary>
    [Theory]
    [InlineData(380, -1030, 1030)]
    [InlineData(100, 30, 1030)]
    [InlineData(700, -1030, -30)]
    public void The_last_section_levels_the_columns_or_lies_across_both(float rightHeight, float left, float right)
    {
        var last = new Element("Last") { Height = 300 };
        var page = new Spread(
            (Spread.Side.Left, new Element("Left") { Height = 400 }),
            (Spread.Side.Right, new Element("Right") { Height = rightHeight }),
            (Spread.Side.Last, last))
        {
            Width = 2060,
        };
        Play.Show(page);
        var middle = page.FromWorld(last.WorldArea.Middle).X;
        Assert.Equal((left, right), (middle - last.Width / 2, middle + last.Width / 2));
    }

    [Theory]
    [InlineData(1900, true)]
    [InlineData(2600, false)]
    public void A_section_goes_below_narrow_columns(float width, bool isBelow)
    {
        var (section, last) = (new Element("Section") { Height = 100 }, new Element("Last") { Height = 200 });
        Play.Show(new Spread(
            (Spread.Side.Left, new Element("First") { Height = 400 }),
            (Spread.Side.RightOrBelow, section),
            (Spread.Side.Left, last))
        {
            Width = width,
        });
        Assert.Equal(isBelow, section.WorldArea.Top < last.WorldArea.Bottom);
        Assert.Equal(isBelow, section.Width == width);
    }

    [Theory]
    [InlineData(2160, 3)]
    [InlineData(1600, 2)]
    public void A_very_wide_page_has_three_equal_columns(int windowWidth, int columns)
    {
        Play.Stage.View.Resize(windowWidth, 900);
        Element[] sections = [.. new[] { 500f, 900, 400, 450, 400 }.Select((height, i) => new Element($"Section{i}") { Height = height })];
        Play.Show(new Spread([.. sections.Select((section, i) => (i < 2 ? Spread.Side.Left : Spread.Side.Right, section))]) { Width = 3600 });

        var ends = sections.GroupBy(section => section.WorldArea.Left).Select(column => column.Min(section => section.WorldArea.Bottom)).ToArray();
        Assert.Equal(columns, ends.Length);
        Assert.Equal(ends.Min(), ends.Max(), precision: 3);
    }

    /// <summary>The left column is 800 high and becomes as high as the right one.</summary>
    [Theory]
    [InlineData(480, 600, true)]
    [InlineData(560, 400, false)]
    public void Sections_that_are_almost_level_become_level(float upperHeight, float lowerHeight, bool areLevel)
    {
        var (left, right) = (new Element("LowerLeft") { Height = 400 }, new Element("LowerRight") { Height = lowerHeight });
        Play.Show(new Spread(
            (Spread.Side.Left, new Element("UpperLeft") { Height = 400 }),
            (Spread.Side.Right, new Element("UpperRight") { Height = upperHeight }),
            (Spread.Side.Left, left),
            (Spread.Side.Right, right))
        {
            Width = 2060,
            Height = upperHeight + lowerHeight + Gaps.XL,
        });
        Assert.Equal(areLevel, MathF.Abs(left.WorldArea.Top - right.WorldArea.Top) < .001f);
        Assert.Equal(left.WorldArea.Bottom, right.WorldArea.Bottom, precision: 3);
    }

    [Fact]
    public void Both_columns_end_together()
    {
        var (left, lower) = (new Element("Left") { Height = 400 }, new Element("Lower") { Height = 200 });
        Play.Show(new Spread((Spread.Side.Left, left), (Spread.Side.Right, new Element("Upper") { Height = 100 }), (Spread.Side.Right, lower))
        {
            Width = 2060,
        });

        Assert.Equal(left.WorldArea.Bottom, lower.WorldArea.Bottom, precision: 3);
        Assert.True(lower.Height > 200);
    }
}
