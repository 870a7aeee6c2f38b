using Art;
using Engine;
using Vesk.Application;
using Vesk.Localize;
using Vesk.Privacy;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>What the player can set. Each feature adds its entry to the tree.</summary>
public sealed class SettingsDialog : Dialog
{
    [Inject] private readonly LanguageSelectDialog languageSelectDialog = null!;
    [Inject] private readonly CloudSaveSelectDialog cloudSaveSelectDialog = null!;
    [Inject] private readonly PrivacyPolicyDialog privacyPolicyDialog = null!;
    [Inject] private readonly PlatformScreens platformScreens = null!;

    protected override DialogBody Build() => Windows.Dialog(
        "Container",
        Language.Id.Settings.Text(),
        Theme.Go,
        Hide,
        Breeds.Get("Coonie"),
        Entry(Icons.Sound, Language.Id.Sound, new Toggle("SoundSwitch", isOn: true) { Components = [new SoundToggleButton()] }),
        Entry(Icons.Music, Language.Id.Music, Player()),
        Entry(
            Icons.Language,
            Language.Id.Language,
            new Button("LanguageButton", Language.Id.LanguageName.Text(), Theme.Go) { Width = 340, Clicked = languageSelectDialog.Show }),
        Entry(
            Icons.Cloud,
            Language.Id.CloudSave,
            new Button("CloudButton", Language.Id.SaveOrLoad.Text(), Theme.Go) { Width = 340, Clicked = OpenCloud }),
        Links(),
        new Label("Version", size: FontSize.Small) { Color = Theme.Hint, Components = [new PlatformVersionTextView()] })
        .Split(leftPart: 4);

    /// <summary>Hides while a privacy dialog is open. A platform screen has its own dimmer.</summary>
    protected override void Updated(float seconds)
    {
        base.Updated(seconds);
        if (!IsShowing)
            return;
        Background.Active = !platformScreens.IsAnyOpen;
        Container.Active = !platformScreens.IsAnyOpen && !privacyPolicyDialog.IsShowing;
    }

    private void OpenCloud()
    {
        Hide();
        cloudSaveSelectDialog.Show();
    }

    private static Card Entry(Action<Pen> icon, Language.Id name, Element control) => new($"{name}")
    {
        Children =
        [
            new Row
            {
                Gap = Gaps.M,
                Pad = new(Gaps.S, 0),
                Height = 112,
                Children = [new Icon(icon), new Label("Name", name.Text(), FontSize.Label) { Align = 0, Grow = 1 }, control],
            },
        ],
    };

    private static Column Links()
    {
        var options = new Button("PrivacyOptions", Language.Id.PrivacyOptions.Text(), Theme.Hollow, Icons.Shield)
        {
            Wide = true,
            TextSize = FontSize.Body,
            Height = 108,
        };
        return new("Links")
        {
            Gap = Gaps.M,
            Components = [new GDPROption(options)],
            Children =
            [
                new Row
                {
                    Gap = Gaps.M,
                    Children =
                    [
                        Link("Restore", Language.Id.RestorePurchase, Icons.Restore, new RestorePurchaseButton()),
                        Link("PrivacyPolicy", Language.Id.PrivacyPolicy, Icons.Info, new PrivacyPolicyButton()),
                    ],
                },
                options,
            ],
        };
    }

    private static Button Link(string name, Language.Id words, Action<Pen> icon, Component action) =>
        new(name, words.Text(), Theme.Hollow, icon) { Grow = 1, TextSize = FontSize.Body, Height = 108, Components = [action] };

    private static Row Player()
    {
        var previous = new RoundButton("Previous", Icons.Back, Theme.Go, Gaps.Touch);
        var next = new RoundButton("Next", Icons.Next, Theme.Go, Gaps.Touch);
        var track = new Label("Track") { Width = 300, Height = 90 };
        return new("Player")
        {
            Wide = false,
            Gap = Gaps.S,
            Components = [new MusicPlayer(previous, track, next)],
            Children = [previous, track, next],
        };
    }
}
