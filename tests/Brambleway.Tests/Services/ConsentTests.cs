/*
 * Checks that nothing is tracked without consent, and that the game opens whatever the consent
 * service does. The measure is a probe: an event with a fresh name is logged and then looked for
 * in the event file. Regions decide whether the form appears, and a restart shows which answers
 * are kept. Tests that need an answer share a helper that also checks that nothing is written
 * while the form is open.
 */
using Player;
using Vesk.Analysis;
using Vesk.Privacy;

namespace Brambleway.Tests;

public sealed class ConsentTests : ServiceTest
{
    private const string Answers = "ConsentForm/Container/Panel/Answers";

    [Theory]
    [InlineData("CH", true)]
    [InlineData("RE", true)]
    [InlineData("IV", true)]
    [InlineData("419", true)]
    [InlineData("", true)]
    [InlineData("US", false)]
    public void Players_are_asked_where_the_regulation_applies_or_the_region_is_unknown(string region, bool isAsked)
    {
        Get<LocalConsent>().Region = region;
        Play.Wait(seconds: 3);
        // Asking and writing exclude each other: as long as the form waits for an answer, the
        // probe must not reach the file.
        Assert.Equal((isAsked, !isAsked), (Play.Stage.Find("ConsentForm") != null, Writes()));
    }

    [Theory]
    [InlineData("Agree", true)]
    [InlineData("Refuse", false)]
    public void The_form_is_shown_once_and_its_answer_holds_even_when_the_service_falls_silent(string answer, bool isWritten)
    {
        AnswerForm(answer);
        Assert.Equal(isWritten, Writes());
        Assert.Equal(isWritten, HasWritten("fb_mobile_activate_app"));

        KillAndStartAgain();
        Get<LocalConsent>().Mode = StandInMode.Silent;
        // A silent service is waited for about five seconds: at 4.9 the flow is still open, at 5.2
        // it is done and the stored answer applies.
        Play.Wait(seconds: 4.9);
        Assert.False(Get<ConsentFlow>().IsDone);
        Assert.False(Writes());
        Play.Wait(seconds: .3);
        Assert.True(Get<ConsentFlow>().IsDone);
        Assert.Equal(isWritten, Writes());
    }

    [Theory]
    [InlineData("DE")]
    [InlineData("US")]
    public void A_refusal_in_the_options_holds_from_the_next_start_in_every_region(string region)
    {
        AnswerForm("Agree");
        Get<AdmobGDPRCMP>().ShowPrivacyOptionsForm();
        Play.Wait(seconds: .5);
        Play.Tap($"{Answers}/Refuse");
        // The new refusal does not stop the running game from writing; it takes effect after the
        // restart.
        Assert.True(Writes());

        KillAndStartAgain();
        Get<LocalConsent>().Region = region;
        Play.Step(5);
        Assert.True(Get<ConsentFlow>().IsDone);
        // Looked at before the next probe is logged, so that the probe cannot have a part in the
        // result.
        Assert.False(File.Exists(Path.Combine(Play.DataFolder, EventFile.Name)));
        Assert.False(Writes());
        Assert.Equal("true", Get<LocalAdNetwork>().MetaData["AdMob_TFUA"]);
    }

    [Theory]
    [InlineData("Agree", true)]
    [InlineData("Refuse", false)]
    public void A_refusal_deletes_what_was_written_where_nobody_was_asked(string answer, bool isKept)
    {
        // No form comes up in the region set at the start, so the event is written unasked. The
        // second start then asks, and a refusal has to remove it.
        Play.Wait(seconds: 3);
        Get<Analytics>().LogEvent("unasked");
        Assert.True(HasWritten("unasked"));

        KillAndStartAgain();
        AnswerForm(answer);
        Assert.Equal(isKept, HasWritten("unasked"));
    }

    [Fact]
    public void The_settings_make_way_for_the_privacy_dialogs_and_come_back()
    {
        const string links = "SettingsDialog/Container/Panel/Links";
        AnswerForm("Agree");
        Play.Begin(GameState.TutorialsDone);
        var settings = Play.Get<SettingsDialog>();
        settings.Show();
        Play.Wait(seconds: 1);
        var dimmer = settings.Object.Find("Background");
        var panel = settings.Object.Find("Container");

        Play.Tap($"{links}/PrivacyOptions");
        Play.Wait(seconds: 1);
        // Both the background and the panel are hidden, or they would cover the form that the
        // player has to answer.
        Assert.False(dimmer.Active);
        Assert.False(panel.Active);
        Play.Tap($"{Answers}/Agree");
        Play.Wait(seconds: 1);
        Assert.True(dimmer.Active);
        Assert.True(panel.Active);

        Play.Tap($"{links}/Row/PrivacyPolicy");
        Play.Wait(seconds: 1);
        Assert.False(panel.Active);
        Play.Get<PrivacyPolicyDialog>().Hide();
        Play.Wait(seconds: 1);
        Assert.True(panel.Active);
    }

    /// <summary>
    /// A failure is settled within a second. Silence needs 6, because the flow first waits its five
    /// seconds.
    /// </summary>
    [Theory]
    [InlineData(StandInMode.Fails, 1)]
    [InlineData(StandInMode.Silent, 6)]
    public void Without_the_form_tracking_is_off_and_the_next_start_asks_again(StandInMode mode, float seconds)
    {
        Get<LocalConsent>().Region = "DE";
        Play.Wait(seconds: .5);
        Get<LocalConsent>().Mode = mode;
        Play.Wait(seconds);
        Assert.True(Get<ConsentFlow>().IsDone);
        Assert.False(Writes());
        KillAndStartAgain();
        // Passes only if the form appears again, so a missing answer was not stored as a refusal.
        AnswerForm("Agree");
    }

    /// <summary>
    /// A delay of 8 seconds outlasts the wait for consent, so the game opens with tracking off,
    /// just as it does with silent or failing services.
    /// </summary>
    [Theory]
    [InlineData(StandInMode.Works, 0, true)]
    [InlineData(StandInMode.Works, 8, false)]
    [InlineData(StandInMode.Silent, 0, false)]
    [InlineData(StandInMode.Fails, 0, false)]
    public void Play_opens_whatever_the_services_do(StandInMode mode, float delay, bool isWritten)
    {
        // The shortened word matches with a capital or a small first letter. With no errors
        // expected it is null, which using accepts.
        using var errors = mode == StandInMode.Fails ? new ExpectedErrors("navailable") : null;
        StandIn[] services =
        [
            Get<LocalConsent>(), Get<LocalAnalytics>(), Get<LocalSocialEvents>(), Get<LocalAdNetwork>(), Get<LocalAppOpenNetwork>(),
            Get<LocalStore>(), Get<LocalCloudServices>(), Get<LocalRemoteValues>(), Get<LocalGameServices>(),
        ];
        foreach (var service in services)
        {
            service.Mode = mode;
            service.Delay = delay;
        }
        Play.Start();
        Assert.Equal(isWritten, Writes());
    }

    private void AnswerForm(string answer)
    {
        Get<LocalConsent>().Region = "DE";
        // Longer than the wait for a silent service, which shows that an open form is not given
        // up.
        Play.Wait(seconds: 8);
        Assert.False(Get<ConsentFlow>().IsDone);
        Assert.False(Writes());
        Play.Tap($"{Answers}/{answer}");
        Play.Wait(seconds: 1.2);
        Assert.True(Get<ConsentFlow>().IsDone);
    }

    /// <summary>
    /// The fresh name keeps earlier probes in the file from counting. It goes through both
    /// services, so false means that neither has written it.
    /// </summary>
    private bool Writes()
    {
        var name = $"probe{Guid.NewGuid():N}";
        Get<Analytics>().LogEvent(name);
        Get<Vesk.Third.FacebookManager>().LogRetention(name);
        return HasWritten(name);
    }

    private bool HasWritten(string name)
    {
        var path = Path.Combine(Play.DataFolder, EventFile.Name);
        // Events still held in memory have to reach the file before it is read. A missing file
        // counts as not written.
        Get<EventFile>().Flush();
        return File.Exists(path) && File.ReadAllText(path).Contains(name);
    }
}
