/*
 * Resizes the window in many shapes and checks in window pixels that the HUD, dialogs, banners and
 * camera still fit, stay apart and take clicks. The constructor starts the scene, Resize changes
 * the shape and waits for the layout to settle, and PixelsOf turns an element's place into pixels
 * so that parts on different canvases can be compared. Vertical comparisons read upside down: Top
 * is the lower edge and has the larger number. Dispose ends the scene after each test case.
 */
using Engine;
using Player;
using SkiaSharp;
using Vesk.Animation;
using Vesk.Touch;
using Vesk.UI;

namespace Brambleway.Tests;

/// <summary>The park and its HUD after the player has given the window another shape.</summary>
public sealed class WindowShapeTests : IDisposable
{
    private readonly ScenePlayer play = new();

    public WindowShapeTests() => play.Begin(GameState.Level7WithFriends);

    /// <summary>
    /// Worked out at each use because a resize changes it; a value kept from before a Resize would
    /// be wrong.
    /// </summary>
    private float PixelsPerUnit => play.Stage.View.Size.X / PlayScene.ScreenWidth;

    [Theory]
    [InlineData(1600, 900)]
    [InlineData(1280, 720)]
    [InlineData(2560, 1080)]
    [InlineData(1200, 900)]
    [InlineData(900, 900)]
    [InlineData(540, 960)]
    [InlineData(420, 960)]
    public void The_HUD_keeps_to_the_edges_and_every_button_takes_clicks(int width, int height)
    {
        Resize(width, height);
        var edge = Gaps.M * PixelsPerUnit;
        Assert.Equal(edge, PixelsOf("ExpProgressBar").Left, 1f);
        Assert.Equal(edge, PixelsOf("TrayPlate").Left, 1f);
        Assert.Equal(width - edge, PixelsOf(nameof(MainCloverStatusBarView)).Right, 1f);
        Assert.Equal(width / 2f, PixelsOf(nameof(Dock)).Middle.X, 1f);
        // The dock's lower edge ends one gap above the bottom of the window.
        Assert.Equal(height - edge, PixelsOf(nameof(Dock)).Top, 1f);
        // The gap below the dock belongs to its plate, so a click that just misses the buttons
        // does not reach the park.
        Assert.Equal("DockPlate", play.Stage.Input.AreaAt(new(width / 2f, height - 1))?.Object.Name);

        var buttons = play.Find("Hud").GetBelow<HitArea>().Where(IsVisibleButton).ToList();
        // Without this guard the next check would pass if no buttons were found at all.
        Assert.True(buttons.Count > 10, $"Found only {buttons.Count} buttons.");
        // A button passes if the topmost area at its own pixel is the button itself. The paths of
        // those that are covered appear in the failure message.
        Assert.Empty(buttons.Where(button => play.Stage.Input.AreaAt(play.PixelOf(button)) != button).Select(button => button.Object.Path));
    }

    /// <summary>The first ring is 78 wide and 58 high.</summary>
    [Theory]
    [InlineData(540, 960, 28)]
    [InlineData(1200, 900, 28)]
    [InlineData(1600, 900, 78 / 2f / (16f / 9))]
    [InlineData(2400, 1000, 78 / 2f / 2.4f)]
    public void The_farthest_view_fits_into_the_park(int width, int height, float farthest)
    {
        Resize(width, height);
        var camera = play.Get<MainCamera>();
        // Many more turns than needed, so that the zoom is stopped by its limit.
        play.Stage.Input.Wheel(new(width / 2, height / 2), turns: -60);
        play.Wait(seconds: 1);
        // Size is half the height in view. A ring 78 wide allows 39 divided by the window's ratio:
        // 21.94 for 1600 by 900 and 16.25 for 2400 by 1000. For 1200 by 900 that would be 29.25,
        // so the limit of 28 applies instead.
        Assert.Equal(farthest, camera.Size, .01f);
        play.Drag(new(width / 2, height / 2), new(width - 10, height - 10), seconds: .1);
        // Joining the sight to the boundary leaves the boundary unchanged only if the sight lies
        // inside it. Shrinking the sight by .01 first forgives rounding.
        Assert.Equal(camera.Boundary, camera.Boundary.Union(camera.Camera.Sight.Grow(-.01f)));
    }

    [Theory]
    [InlineData(1280, 720, 1, 12.5, 13)]
    [InlineData(1920, 1080, 1, 16, 17)]
    [InlineData(2560, 1440, 1, 16, 18)]
    [InlineData(2560, 1440, 2, 24, 26)]
    public void Small_text_stays_readable_and_does_not_grow_as_fast_as_the_window(int width, int height, float density, float least, float most)
    {
        play.Stage.View.Resize(width, height, density);
        // From 1280 to 2560 pixels the window doubles, but the text grows only from about 13 to at
        // most 18.
        Assert.InRange(FontSize.Small * PixelsPerUnit, least, most);
        // The floor is 12 pixels times the density, so 24 on a screen of density 2.
        Assert.True(FontSize.Least * PixelsPerUnit >= 12 * density, $"{FontSize.Least * PixelsPerUnit}");
    }

    [Fact]
    public void The_inventory_shows_as_many_kinds_as_fit_also_after_resizing()
    {
        // Ten kinds, enough to fill the wide window and too many for the narrow one.
        var kinds = Enum.GetValues<Furniture.Id>()[3..13];
        foreach (var id in kinds)
            play.Application.Get<Furniture>().Create(id);
        Resize(1600, 900);
        play.Tap("EditButton");
        play.Wait(seconds: .5);
        Assert.All(kinds, IsInReach);

        Resize(540, 960);
        Assert.All(kinds[..4], IsInReach);
        // The fifth card starts at or beyond the right edge, so exactly the first four are in
        // reach.
        Assert.False(PixelsOf($"{kinds[4]}Card").Left < 540);
        play.Tap($"{kinds[3]}Card");
        play.Wait(seconds: .5);
        // The window changes while the piece is still held; it must stay selected and follow the
        // mouse afterwards.
        Resize(1600, 900);
        var held = (FurnitureGameObject)Assert.Single(play.Get<Vesk.Event.SelectSubject>().Selected).GetAbove<Editable>()!;
        var cell = held.TranslatorWorldCellIndex;
        var pixel = play.Get<MainCamera>().Camera.WorldToWindow(held.Object.WorldPosition);
        // Its pixel is taken after the resize, since the same place in the park now lies elsewhere
        // in the window.
        play.Drag(pixel, pixel + new System.Numerics.Vector2(150, 0));
        Assert.NotEqual(cell, held.TranslatorWorldCellIndex);

        // The card must be the topmost thing at its own middle, which proves that it is both in
        // the window and uncovered.
        void IsInReach(Furniture.Id id) => Assert.Equal($"{id}Card", play.Stage.Input.AreaAt(PixelsOf($"{id}Card").Middle)?.Object.Name);
    }

    [Fact]
    public void The_tallest_dialog_stays_open_and_fits_when_the_window_becomes_low()
    {
        var dialog = play.Get<DailyRewardDialog>();
        dialog.Show();
        play.Wait(seconds: .5);
        Resize(1280, 720);
        var body = PixelsOf("DailyRewardDialog/Container");
        // Bottom is the upper edge here, so this says that the whole height of the dialog lies
        // between 0 and 720.
        Assert.True(dialog.IsShowing && body.Bottom > 0 && body.Top < 720, $"{body}");
        // The dialog may be scaled down to fit, but only as far as its small text keeps 12 pixels.
        Assert.True(FontSize.Small * PixelsPerUnit * play.Find("DailyRewardDialog/Container").Scale.X >= 12);
        // The cross has to be reachable after the resize too, not merely drawn.
        play.Tap("DailyRewardDialog/Container/Close");
        Assert.False(dialog.IsShowing);
    }

    [Theory]
    [InlineData(720, 960)]
    [InlineData(850, 960)]
    [InlineData(960, 960)]
    [InlineData(1024, 768)]
    public void The_cross_of_a_tall_dialog_leaves_the_purses_free(int width, int height)
    {
        Resize(width, height);
        // The dialogs are shown one after the other, with a second after Hide, so that the first
        // is gone before the second is measured.
        foreach (var dialog in new Dialog[] { play.Get<WelcomeBackDialog>(), play.Get<DecorPointsDialog>() })
        {
            dialog.Show();
            play.Wait(seconds: 1);
            var (body, cross) = (PixelsOf($"{dialog.GetType().Name}/Container"), PixelsOf($"{dialog.GetType().Name}/Container/Close"));
            Assert.All(
                [nameof(MainCoinStatusBarView), nameof(MainCloverStatusBarView)],
                (string purse) => Assert.False(cross.Overlaps(PixelsOf(purse)), $"{dialog} {purse} {cross}"));
            Assert.True(body.Top < height, $"{dialog} {body}");
            dialog.Hide();
            play.Wait(seconds: 1);
        }
    }

    [Theory]
    [InlineData(900, 600)]
    [InlineData(800, 600)]
    [InlineData(540, 960)]
    public void The_patience_gauge_leaves_the_lever_of_the_machine_free(int width, int height)
    {
        Resize(width, height);
        var cook = new Cook(play);
        cook.Welcome(play.Get<PetAttacher>().Attached[0], Recipes.JustACone);
        play.Wait(seconds: 2);
        cook.GoTo(Station.IceCreamMachine);
        play.Wait(seconds: .5);
        var gauge = PixelsOf("WaitingGuest/WaitingPercent");
        var topOfKnob = cook.PixelAt(4.9f, 1.1f);
        // The gauge's lower edge must lie above the top of the knob, which in pixels means the
        // smaller number.
        Assert.True(gauge.Top < topOfKnob.Y, $"{gauge} {topOfKnob}");
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(650, 1000)]
    [InlineData(900, 1000)]
    [InlineData(1000, 1000)]
    [InlineData(1600, 900)]
    public void A_boost_covers_neither_the_guests_patience_nor_the_counts_of_a_wild_place(int width, int height)
    {
        Resize(width, height);
        // Two boosts at once, so that the second circle is checked along with the first.
        play.Get<Buffer>().Buff(Buffer.Id.DogCatBook);
        play.Get<Buffer>().Buff(Buffer.Id.HotWheather);
        play.Get<Areas>().Move(Areas.Id.WindBlowBench);
        play.Wait(seconds: 1);
        AssertApart("WildlifeStatusView/Container/StatusCaption");

        // The guest comes after the check of the wild place, because WaitingGuest can be measured
        // only once somebody waits.
        new Cook(play).Welcome(play.Get<PetAttacher>().Attached[0], Recipes.JustACone);
        play.Wait(seconds: 2);
        AssertApart("WaitingGuest");
        AssertApart("WaitingGuest/WaitingPercent");

        void AssertApart(string name)
        {
            foreach (var boost in new[] { "DogCatBookCircle/Container", "HotWheatherCircle/Container" })
                Assert.False(PixelsOf(boost).Overlaps(PixelsOf(name)), $"{boost} {PixelsOf(boost)} {name} {PixelsOf(name)}");
        }
    }

    /// <summary>The station in use may be the first one in view, with the can on its left.</summary>
    [Fact]
    public void The_trash_can_stays_in_the_window_at_its_left_edge()
    {
        const float halfACan = 56;
        Resize(1400, 900);
        var cook = new Cook(play);
        cook.Welcome(play.Get<PetAttacher>().Attached[0], Recipes.JustACone);
        play.Wait(seconds: 2);
        cook.TakeCone(ConeScriptableDictionary.Key.Original);
        // The detour over the drawers makes the view come back to the machine from another
        // station.
        cook.GoTo(Station.ToppingDrawers);
        cook.GoTo(Station.IceCreamMachine);
        play.Wait(seconds: .5);
        // The hit area's pixel must be at least half a can from the edge, so that the can is not
        // cut off, and at most a whole can, so that it really stands at the left.
        Assert.InRange(play.PixelOf(play.Find("TrashCan").Get<HitArea>()).X, halfACan, 2 * halfACan);
    }

    [Theory]
    [InlineData(1440, 900)]
    [InlineData(1600, 900)]
    [InlineData(2560, 1080)]
    public void An_achievement_is_announced_clear_of_an_open_dialog_in_a_wide_window(int width, int height)
    {
        Resize(width, height);
        play.Get<SettingsDialog>().Show();
        play.Get<AchievementReporter>().Report(Achievement.Id.Flyer);
        play.Wait(seconds: 1);
        var (banner, dialog) = (PixelsOf("AchievementBanner"), PixelsOf("SettingsDialog/Container"));
        // Clear means wholly to the left of the dialog, wholly above it or wholly below it. The
        // banner's Top is its lower edge, so Top < dialog.Bottom is the case above.
        var isClear = banner.Right < dialog.Left || banner.Top < dialog.Bottom || banner.Bottom > dialog.Top;
        Assert.True(isClear && banner.Left > 0 && banner.Bottom > 0 && banner.Top < height, $"{banner} {dialog}");
    }

    [Theory]
    [InlineData(1024, 768, false)]
    [InlineData(1024, 768, true)]
    [InlineData(960, 960, true)]
    [InlineData(1280, 720, true)]
    public void An_achievement_covers_neither_the_title_of_a_dialog_nor_its_cross(int width, int height, bool isAnnouncedFirst)
    {
        Resize(width, height);
        // Both orders matter: a banner already out when the dialog opens must give way, and one
        // reported later must find a free place.
        if (isAnnouncedFirst)
        {
            play.Get<AchievementReporter>().Report(Achievement.Id.Flyer);
            play.Wait(seconds: 1);
        }
        play.Get<BoxItemListDialog>().Show(play.Get<SpecialBox>(), "Gift box");
        play.Wait(seconds: 1);
        if (!isAnnouncedFirst)
            play.Get<AchievementReporter>().Report(Achievement.Id.Flyer);
        // The banner may be held back for a while, so the test waits for it and does not count on
        // a fixed delay.
        play.WaitUntil(() => play.Stage.Find("AchievementBanner") != null, "the banner");
        // Checked at each step until the banner is gone, which also covers its way in and out.
        while (play.Stage.Find("AchievementBanner") != null)
        {
            var banner = PixelsOf("AchievementBanner");
            Assert.All(["Ribbon", "Close"], (string part) => Assert.False(banner.Overlaps(PixelsOf($"BoxItemListDialog/Container/{part}")), part));
            // The banner takes no clicks: whatever is hit at its middle is something else, or
            // nothing, which counts as an empty path.
            Assert.DoesNotContain("Banner", play.Stage.Input.AreaAt(banner.Middle)?.Object.Path ?? "", StringComparison.Ordinal);
            play.Step();
        }
    }

    [Theory]
    [InlineData(1600, 900)]
    [InlineData(900, 900)]
    [InlineData(540, 960)]
    public void The_days_of_an_open_calendar_find_new_places_when_the_window_is_resized(int width, int height)
    {
        // The calendar is laid out in this shape first, so the cases test moving the days and not
        // merely placing them.
        Resize(1200, 900);
        play.Get<DailyRewardDialog>().Show();
        play.Wait(seconds: 1);
        Resize(width, height);
        play.Wait(seconds: .5);

        const string panel = "DailyRewardDialog/Container/Panel";
        var (page, answers) = (PixelsOf(panel), PixelsOf($"{panel}/Answers"));
        Area[] days = [.. Enumerable.Range(1, 25).Select(day => PixelsOf($"{panel}/Days/Grid/Day{day}"))];
        for (var i = 0; i < days.Length; i++)
        {
            // The union equals the page only if the day lies wholly inside it.
            Assert.Equal(page, page.Union(days[i]));
            // Comparing each day with the later ones meets each pair once, as overlapping works
            // both ways. The row of answers is added to each comparison; for the last day it is
            // all that remains.
            Assert.DoesNotContain(days[(i + 1)..].Append(answers), other => other.Overlaps(days[i]));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_achievement_is_announced_over_the_open_inventory(bool isAnnouncedFirst)
    {
        Resize(1600, 900);
        play.Application.Get<Furniture>().Give([.. Enum.GetValues<Furniture.Id>().Take(10)]);
        // The two deeds are kept as actions so that one loop can run them in either order, each
        // with a second to take effect.
        Action[] deeds = [() => play.Tap("EditButton"), () => play.Get<AchievementReporter>().Report(Achievement.Id.Flyer)];
        foreach (var deed in isAnnouncedFirst ? deeds.Reverse() : deeds)
        {
            deed();
            play.Wait(seconds: 1);
        }
        Assert.False(PixelsOf("AchievementBanner").Overlaps(PixelsOf("BaseEditor/Container/Sheet/FurnitureTab")));
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1200, 900)]
    [InlineData(1600, 900)]
    public void An_achievement_covers_no_button_of_the_editor(int width, int height)
    {
        Resize(width, height);
        play.Application.Get<Furniture>().Give(Furniture.Id.Bench1);
        // Opens the editor, picks the bench and confirms its place, with a pause after each tap
        // because the next button appears through the one before.
        foreach (var button in new[] { "EditButton", "Bench1Card", "EditFlippableFurnitureContextMenu/Container/Confirm" })
        {
            play.Tap(button);
            play.Wait(seconds: .5);
        }
        play.Get<AchievementReporter>().Report(Achievement.Id.Flyer);
        play.Wait(seconds: 1);
        var banner = PixelsOf("AchievementBanner");
        Assert.All(["DoneButton", "UndoButton"], (string button) => Assert.False(banner.Overlaps(PixelsOf(button)), $"{button} {banner}"));
    }

    [Fact]
    public void In_a_narrow_window_an_achievement_is_announced_after_a_toast()
    {
        Resize(1000, 700);
        play.Get<Toaster>().ToastPurchaseSuccess();
        play.Get<AchievementReporter>().Report(Achievement.Id.Flyer);
        play.Wait(seconds: 1);
        // The toast has the place first. The banner is held back during the first second and must
        // be there after the second.
        Assert.Null(play.Stage.Find("AchievementBanner"));
        play.Wait(seconds: 1);
        Assert.NotNull(play.Stage.Find("AchievementBanner"));
    }

    [Fact]
    public void When_the_yards_before_the_first_one_are_sold_the_signs_beside_it_are_in_sight()
    {
        Resize(1600, 900);
        play.Tap("EditButton");
        play.Wait(seconds: 2);
        // The boards must be enabled without any dragging by the player, so the editor's opening
        // view has to include them.
        foreach (var id in new[] { MyArea.Id.BuyableArea3, MyArea.Id.BuyableArea6 })
            Assert.True(play.Find($"{id}/Container/SaleSign/Board").Get<TouchSelectable>().IsEnabled, $"{id}");
    }

    [Fact]
    public void Beyond_the_widest_shape_there_is_wallpaper_that_takes_no_clicks()
    {
        Resize(3200, 900);
        // The game fills at most 2.4 times the height: 2160 of 3200 pixels. That leaves 520 on
        // each side, so the panel starts one gap after pixel 520.
        const float filled = 900 * 2.4f;
        Assert.Equal((3200 - filled) / 2 + Gaps.M * PixelsPerUnit, PixelsOf("ExpProgressBar").Left, 1f);
        var before = play.Get<MainCamera>().Object.Position;
        // Both ends of the drag, 100 and 300, lie within the left strip of wallpaper, so the
        // camera must not move.
        play.Drag(new(100, 450), new(300, 450));
        Assert.Equal(before, play.Get<MainCamera>().Object.Position);
    }

    [Fact]
    public void Clouds_and_sliding_windows_leave_the_wallpaper_free_which_is_dimmed_with_the_park()
    {
        // A height of 450 fills 1080 pixels and leaves 260 on each side; the right strip starts at
        // 1340.
        Resize(1600, 450);
        var bright = Wallpaper();
        var clouds = play.Get<CloudTransition>();
        clouds.Cover();
        play.Step();
        Assert.Equal(bright, Wallpaper());
        // The clouds must be gone before the next comparison, hence a wait longer than the fade.
        clouds.FadeOut(duration: 1);
        play.Wait(seconds: 2);

        play.Get<SettingsDialog>().Show();
        play.Wait(seconds: .5);
        // Kept as the measure for the shop below, which has to dim the wallpaper to just the same
        // colours.
        var dim = Wallpaper();
        Assert.NotEqual(bright, dim);
        play.Get<SettingsDialog>().Hide();
        play.Wait(seconds: .5);

        var speech = play.Get<NPCMessageBox>();
        speech.SetNPC(PartTimers.Clumsy(height: 420)).SetMessage("Hello").Show();
        play.Wait(seconds: .5);
        Assert.NotEqual(bright, Wallpaper());
        speech.Hide();
        play.Wait(seconds: .5);

        play.Tap("ShopButton");
        play.Wait(seconds: .2);
        // Proves that the shop is still sliding within the park when the picture is taken; after
        // it has arrived, the check would say nothing about the way.
        Assert.InRange(PixelsOf("Shop/Container").Left, 300, 1300);
        Assert.Equal(dim, Wallpaper());

        SKColor[] Wallpaper()
        {
            using var picture = SKBitmap.FromImage(play.Photograph());
            // Samples 25 columns from 1350 to 1590 and 44 rows from 10 to 440, all in the right
            // strip. The order is fixed, so two pictures can be compared pixel by pixel.
            return [.. from x in Enumerable.Range(135, 25) from y in Enumerable.Range(1, 44) select picture.GetPixel(10 * x, 10 * y)];
        }
    }

    /// <summary>The second click meets what has slid under the mouse: a price or a place.</summary>
    [Theory]
    [InlineData(nameof(ShopButton), 1280, 720)]
    [InlineData(nameof(CostumeShopButton), 1280, 720)]
    [InlineData(nameof(MapButton), 540, 960)]
    public void A_double_click_on_a_button_of_the_dock_buys_nothing_and_travels_nowhere(string button, int width, int height)
    {
        Resize(width, height);
        // The yarn is there so that a stray click on a price is not harmless merely for want of
        // money.
        GameStates.GiveYarn(play.Application, bronze: 90, silver: 90, gold: 90);
        var owned = Belongings.List(play.Application);
        // Taken once, before the first tap: the second must go to the same pixel, whatever lies
        // there by then.
        var pixel = play.PixelOf(play.Find(button).Get<HitArea>());
        play.TapAt(pixel);
        // Long enough for the window to have slid under the mouse, short enough to be the second
        // half of a slow double click.
        play.Wait(seconds: .35);
        play.TapAt(pixel);
        play.Wait(seconds: 2);
        Assert.Equal(owned, Belongings.List(play.Application));
        Assert.Equal(Areas.Id.My, play.Get<Areas>().Current);
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Counts a hit area only if it is enabled, has a click action and no element above it is fully
    /// transparent. The climb starts at the object itself and stops at the first parent that is not
    /// an Element or at an opacity of 0.
    /// </summary>
    private static bool IsVisibleButton(HitArea area)
    {
        var isVisible = area.IsEnabled && area.Object is Touchable { Clicked: not null };
        for (var place = area.Object; isVisible && place is Element element; place = place.Parent)
            isVisible = element.Opacity > 0;
        return isVisible;
    }

    /// <summary>
    /// The pause lets the layout and the camera catch up, so a measurement may follow directly.
    /// Tests that need a density resize the view themselves.
    /// </summary>
    private void Resize(int width, int height)
    {
        play.Stage.View.Resize(width, height);
        play.Wait(seconds: .5);
    }

    /// <summary>Its top is the lower edge: pixels count downwards.</summary>
    private Area PixelsOf(string name)
    {
        var element = (Element)play.Find(name);
        // Each element is seen through the camera of its own canvas, so HUD and park end up in the
        // same pixels. A box 100 high that begins 20 below the window's top has Bottom 20 and Top
        // 120.
        return element.WorldArea.Transform(Canvas.Over(element)!.Camera!.ToWindow);
    }
}
