/*
 * Checks the two prompts that a phone shows, for storage permission and for tracking, in a game
 * begun past its tutorials. Each test puts the dialog below "Dialogs" before it adds the component
 * that asks through it. Results come back through callbacks, which the tests note and compare.
 */
using Engine;
using Player;
using Vesk.Android;
using Vesk.Persistence;
using Vesk.Privacy;

namespace Brambleway.Tests;

/// <summary>Ready components for a phone, which the game on the desktop does not use.</summary>
public sealed class PhoneTests : ServiceTest
{
    /// <summary>
    /// The stored count and the dialogs seen add up to two at most: 0 + 2 for a phone that refuses,
    /// 1 + 1 after one earlier request. At 2 no dialog comes, even on a phone that would grant, and
    /// the settings page is requested instead.
    /// </summary>
    [Theory]
    [InlineData(0, true, 1, true, 0)]
    [InlineData(0, false, 2, false, 1)]
    [InlineData(1, false, 1, false, 1)]
    [InlineData(2, true, 0, false, 1)]
    public void The_permission_for_photos_is_asked_for_twice_at_most(int askedBefore, bool grants, int dialogs, bool isGranted, int settingsPages)
    {
        Play.Begin(GameState.TutorialsDone);
        var phone = new Phone { IsStorageGranted = false, GrantsStorage = grants };
        var dialog = new AndroidExternalStoragePermissionDialog();
        Play.Find("Dialogs").Add(new Layers("Permission") { Components = [dialog] });
        Get<Preferences>().Set(StoragePermission.RequestNumKey, askedBefore);
        var hasAnswered = false;
        Add(new StoragePermission(phone, dialog)).Ask(whenGranted: () => hasAnswered = true);

        var seen = 0;
        // Each round counts one dialog and closes it with the back key. The second of waiting lets
        // a further dialog appear before the condition is read again.
        for (Play.Wait(seconds: 1); dialog.IsShowing; Play.Wait(seconds: 1))
        {
            seen++;
            Play.Stage.Input.PressBack();
        }

        Assert.Equal((dialogs, isGranted, settingsPages), (seen, hasAnswered, phone.SettingsRequests));
        Assert.Equal(askedBefore + dialogs, Get<Preferences>().Get(StoragePermission.RequestNumKey, 0));
    }

    [Fact]
    public void The_tracking_prompt_is_explained_and_shown_once()
    {
        Play.Begin(GameState.TutorialsDone);
        var events = Play.RecordEvents();
        var description = ATTPromptPreDescription.Build();
        Play.Find("Dialogs").Add(description);
        var consent = new ATTConsent(new() { Prompt = answer => answer(TrackingStatus.Denied) });
        var prompt = Add(new TrackingPrompt(consent, description.Get<ATTPromptPreDescription>()));
        var answers = new List<bool>();
        prompt.Ask(answers.Add);
        prompt.Ask(answers.Add);
        Play.Wait(seconds: .5);
        Assert.NotNull(description.FindActive("Description"));

        new Novice(Play).FollowUntil(() => !Get<NPCMessageBox>().IsShowing);
        prompt.Ask(answers.Add);
        // True cannot mean consent here, as the status is denied. Three requests give only one
        // true, for the prompt that was really shown.
        Assert.Equal([false, true, false], answers);
        Assert.Null(description.FindActive("Description"));
        Assert.Equal("denied", Assert.Single(events, sent => sent.Name == "attPrompt")["status"]);
    }
}
