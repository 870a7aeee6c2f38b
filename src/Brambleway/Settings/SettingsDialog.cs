/*
 * Lays out the settings as cards with an icon, a name and a control. The work is done by the
 * components on the controls and by the dialogs that some buttons open. Build assembles the body
 * from the helper methods and leaves a Rearranged handler that adapts it to the window's width.
 * While the dialog shows, Updated decides whether its panel and background are visible, depending
 * on what else is open.
 */
using Art;
using Engine;
using Vesk.Application;
using Vesk.Localize;
using Vesk.Privacy;
using Vesk.Sound;
using Vesk.Third;
using Vesk.UI;

namespace Brambleway;

/// <summary>What the player can set. The controls are components of the features.</summary>
public sealed class SettingsDialog : Dialog
{
    private const float WideWidth = 1860;

    [Inject] private readonly LanguageSelectDialog languageSelectDialog = null!;
    [Inject] private readonly CloudSaveSelectDialog cloudSaveSelectDialog = null!;
    [Inject] private readonly PrivacyPolicyDialog privacyPolicyDialog = null!;
    [Inject] private readonly PlatformScreens platformScreens = null!;
    [Inject] private readonly AndroidQuitDialog quitDialog = null!;

    protected override DialogBody Build()
    {
        // Kept in a local because both Links and the Rearranged handler need this one button. Its
        // Grow, TextSize and Height equal those in Link, so that it matches its neighbours when it
        // stands in their row.
        var options = new Button("PrivacyOptions", Language.Id.PrivacyOptions.Text(), Theme.Hollow, Icons.Shield)
        {
            Wide = true,
            Grow = 1,
            TextSize = FontSize.Body,
            Height = 108,
        };
        var links = Links(options);
        var body = Windows.Dialog(
            "Container",
            Language.Id.Settings.Text(),
            Theme.Go,
            Hide,
            Breeds.Get("Coonie"),
            Entries(),
            Entry(Icons.Door, Language.Id.QuitGame, Choice("QuitButton", Language.Id.Leave, AskToQuit)),
            links,
            new Label("Version", size: FontSize.Small) { Color = Theme.Hint, Components = [new PlatformVersionTextView()] })
            .Holding(Icons.Gear);
        ((Panel)body.Find("Panel")).Gap = Gaps.S;
        body.WideWidth = WideWidth;
        // Moves the same button between two parents: into the row with Restore and PrivacyPolicy
        // when wide, otherwise back to the column, below that row. The row is found by the name
        // "Row", although Links gives it none explicitly; naming it differently there would break
        // this lookup.
        body.Rearranged = () => options.MoveTo(body.IsWide ? links.Find("Row") : links);
        return body;
    }

    /// <summary>Hides while a privacy dialog or that of the cloud is open. A platform screen has its own dimmer.</summary>
    protected override void Updated(float seconds)
    {
        base.Updated(seconds);
        // Without this return, the lines below would switch the parts of a closed dialog on again.
        if (!IsShowing)
            return;
        // Only the parts are switched off and Hide isn't called, so IsShowing stays true, the
        // check goes on, and the panel returns once the other window closes. With the cloud dialog
        // open, the background stays and the panel goes; with a platform screen open, both go.
        Background.Active = !platformScreens.IsAnyOpen;
        Container.Active = !platformScreens.IsAnyOpen && !privacyPolicyDialog.IsShowing && !cloudSaveSelectDialog.IsShowing;
    }

    private void AskToQuit()
    {
        // Closes the settings first: Updated doesn't watch the quit dialog, so the panel would
        // otherwise stay up behind it.
        Hide();
        quitDialog.Show();
    }

    /// <summary>Two columns in a wide window.</summary>
    private Table Entries() => new("Entries", columns: 1)
    {
        ColumnWidth = 800,
        Gap = Gaps.M,
        RowGap = Gaps.S,
        Children =
        [
            Entry(Icons.Volume, Language.Id.Volume, new Slider("VolumeSlider", width: 440) { Components = [new VolumeSlider()] }),
            Entry(Icons.Sound, Language.Id.Sound, new Toggle("SoundSwitch", isOn: true) { Components = [new SoundToggleButton()] }),
            Entry(Icons.Music, Language.Id.Music, Player()),
            Entry(Icons.Language, Language.Id.Language, Choice("LanguageButton", Language.Id.LanguageName, languageSelectDialog.Show)),
            Entry(Icons.Screen, Language.Id.FullScreen, new Toggle("FullScreenSwitch", isOn: false) { Components = [new FullScreenToggleButton()] }),
            Entry(Icons.Bell, Language.Id.Notifications, new Toggle("PushSwitch", isOn: true) { Components = [new LocalPushToggleButton()] }),
            Entry(Icons.LeftHand, Language.Id.LeftHanded, new Toggle("LeftHandSwitch", isOn: false) { Components = [new LeftHandToggleButton()] }),
            Entry(Icons.Cloud, Language.Id.CloudSave, Choice("CloudButton", Language.Id.SaveOrLoad, cloudSaveSelectDialog.Show)),
        ],
    };

    private static Button Choice(string name, Language.Id words, Action clicked) =>
        new(name, words.Text(), Theme.Go) { Width = 340, Clicked = clicked };

    /// <summary>So low that a phone's window shows all of them.</summary>
    private static Card Entry(Action<Pen> icon, Language.Id name, Element control) => new($"{name}")
    {
        Pad = new(Gaps.S, 14, Gaps.S, 6),
        Children =
        [
            new Row
            {
                Gap = Gaps.M,
                Pad = new(Gaps.S, 0),
                Height = Gaps.Touch,
                Children = [new Icon(icon), new Label("Name", name.Text(), FontSize.Label) { Align = 0, Grow = 1 }, control],
            },
        ],
    };

    /// <summary>The options stand below the others, and in a wide dialog beside them.</summary>
    private static Column Links(Button options) => new("Links")
    {
        Gap = Gaps.S,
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

    /// <summary>
    /// Sets no Clicked here, since the component passed as the action brings the behaviour:
    /// RestorePurchaseButton, for one, sets the handler in its Created.
    /// </summary>
    private static Button Link(string name, Language.Id words, Action<Pen> icon, Component action) =>
        new(name, words.Text(), Theme.Hollow, icon) { Grow = 1, TextSize = FontSize.Body, Height = 108, Components = [action] };

    /// <summary>
    /// The buttons, the label and the toggle component are made first because each is used twice,
    /// once by MusicPlayer and once in the row. A second MusicToggleButton for the switch would
    /// leave MusicPlayer holding one that sits on no element.
    /// </summary>
    private static Row Player()
    {
        var previous = new RoundButton("Previous", Icons.Back, Theme.Go, Gaps.Touch);
        var next = new RoundButton("Next", Icons.Next, Theme.Go, Gaps.Touch);
        var toggle = new MusicToggleButton();
        var track = new Label("Track", size: FontSize.Small) { Width = 186, Height = 90 };
        return new("Player")
        {
            Wide = false,
            Gap = 8,
            Components = [new MusicPlayer(previous, track, next, toggle)],
            Children = [previous, track, next, new Toggle("MusicSwitch", isOn: true) { Components = [toggle] }],
        };
    }
}
