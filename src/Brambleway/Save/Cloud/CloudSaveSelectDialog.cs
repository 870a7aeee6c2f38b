/*
 * Lets the player save the game to the cloud or reserve a load, and shows the date of the cloud
 * copy. Show starts a read through CloudManager, and OnSynchronized then enables the buttons that
 * its result allows. A click goes through Confirm to SaveDataToCloud or LoadDataFromCloud, which
 * check the connection again before acting. A load only sets a reservation and asks for a restart;
 * ReservedCloudLoad fetches the record at the next start. ShowState resets the buttons, date and
 * pictures together, so finer changes have to follow it.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Third;
using Vesk.UI;
using Id = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>Saves the game to the cloud, or reserves a load for the next start and asks for a restart.</summary>
public sealed class CloudSaveSelectDialog : Dialog
{
    private const float InactiveOpacity = .5f;
    /// <summary>
    /// Waited twice in ReserveLoad, so the loading message stays for about 6 seconds.
    /// </summary>
    private const float StepSeconds = 3;

    private readonly Label lastSaveTimeText = new("LastSaveTime") { Color = Theme.Hint };
    private readonly Label emptyText = new("Empty", Id.ThereIsNoDataToLoadFromTheCloud.Text()) { Color = Theme.Hint, Active = false };
    private readonly Vignette keptPicture = new(CloudIllustrations.Kept);
    private readonly Vignette emptyPicture = new(CloudIllustrations.Waiting) { Active = false };
    private readonly Button saveButton = new("Save", "", Theme.Pay) { Width = 250, Height = 120 };
    private readonly Button loadButton = new("Load", "", Theme.Go) { Width = 250, Height = 120 };

    [Inject] private readonly DoubleOptionDialog doubleOptionDialog = null!;
    [Inject] private readonly SingleOptionDialog singleOptionDialog = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly LoadingDog loading = null!;
    [Inject] private readonly CloudManager cloudManager = null!;
    [Inject] private readonly ReservedCloudLoad reservedLoad = null!;
    [Inject] private readonly RecordPlace recordPlace = null!;
    [Inject] private readonly PrefsOptimizer optimizer = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly Socials socials = null!;
    [Inject] private readonly GameStarter.TransitEndSubject transitEndSubject = null!;

    private Label[] ButtonTexts => [saveButton.Label, loadButton.Label];

    public override void Show()
    {
        base.Show();
        // Both buttons stay disabled until OnSynchronized, and remain so if the connection check
        // below fails.
        ShowState(canSave: false, canLoad: false);
        // Has to follow ShowState, which writes the normal words on the buttons.
        saveButton.Words = loadButton.Words = Id.LoadingCloud.Text();
        // The preferences are saved as soon as the service is reachable, even if the sign-in check
        // then fails.
        if (!IsConnected(whenReachable: () => optimizer.SaveImmediately()))
            return;
        ShowLoading(Id.Connecting, "...");
        cloudManager.Synchronize(OnSynchronized);
        // The ellipsis character is cut off so that the dots can be typed instead: "Loading…"
        // becomes "Loading", which grows to "Loading...".
        var waiting = language.GetTranslated(Id.LoadingCloud).TrimEnd('…');
        foreach (var text in ButtonTexts)
            text.TypeDots(waiting, waiting + "...", 1);
    }

    public void UpdateView()
    {
        var isIdle = !cloudManager.IsSynchronizing;
        ShowState(canSave: isIdle, canLoad: isIdle && cloudManager.IsCloudDataExist());
        // Replaces the dash that ShowState writes when loading is not possible, so the date of an
        // unusable record is visible too.
        ShowDate(cloudManager.GetLastSaveDateTimeText());
    }

    public void OnClickSave() => Confirm(CloudIllustrations.Leaving, Id.SaveDataToCloudDialogDescription, SaveDataToCloud);

    public void OnClickLoad() => Confirm(CloudIllustrations.Returning, Id.LoadDataFromCloudDialogDescription, LoadDataFromCloud);

    public void SaveDataToCloud()
    {
        // A cloud record from a newer version must not be overwritten, so the save is refused
        // until the app is updated.
        if (!IsConnected() || !IsVersionKnown())
            return;
        ShowLoading(Id.Saving, "......");
        cloudManager.Save(OnCloudSaveComplete);
    }

    public void LoadDataFromCloud()
    {
        if (!IsConnected())
            return;
        // The checks stop at the first refusal, so the player sees one message. The version is
        // checked last because it matters only when there is a record.
        if (Require(cloudManager.IsCloudDataExist(), Id.ThereIsNoDataToLoadFromTheCloud) && IsVersionKnown())
            StartRoutine(ReserveLoad());
    }

    /// <summary>The game also ends when the player closes the message, unless the player then refuses to quit.</summary>
    public void ShowRestartGameDialog() => singleOptionDialog.Ask(
        new(Id.PleaseRestartTheGame.Text())
        {
            Title = Id.CloudSave.Text(),
            Picture = new Vignette(CloudIllustrations.Landed),
            Closed = Stage.Quit,
        },
        new(Id.CloudSaveButtonOk.Text(), Stage.Quit, Theme.Pay));

    protected override DialogBody Build() => Windows.Dialog(
        "Container",
        Id.CloudSave.Text(),
        Theme.Go,
        Hide,
        guest: null,
        keptPicture,
        emptyPicture,
        Choice("SaveCard", CloudSigns.Up, Id.SaveDataToCloudDescription, saveButton),
        Choice("LoadCard", CloudSigns.Down, Id.LoadDataFromCloudDescription, loadButton),
        emptyText,
        lastSaveTimeText);

    protected override void Created()
    {
        base.Created();
        saveButton.Clicked = OnClickSave;
        loadButton.Clicked = OnClickLoad;
        // Tells the player that the load reserved for this start did not happen, but only once
        // transitEndSubject signals. HasFailed is read once, here.
        if (reservedLoad.HasFailed)
            Own(transitEndSubject.Stream.Subscribe(_ => toaster.ToastNegative(Id.LoadCloudDataFail.Text())));
    }

    /// <summary>Hides the dialog while one of its confirmation dialogs is open.</summary>
    protected override void Updated(float seconds)
    {
        base.Updated(seconds);
        // Recomputed on each update, so the container returns by itself when both dialogs are
        // closed. Without the check of IsShowing, it would also be activated while this dialog is
        // hidden.
        if (IsShowing)
            Container.Active = !doubleOptionDialog.IsShowing && !singleOptionDialog.IsShowing;
    }

    private static Card Choice(string name, Action<Pen> sign, Id description, Button button) => new(name)
    {
        Children =
        [
            new Row
            {
                Height = 168,
                Gap = Gaps.M,
                Pad = new(Gaps.S, 0),
                Children = [new Icon(sign, 150), new Label("Description", description.Text()) { Grow = 1, Align = 0, Height = 150 }, button],
            },
        ],
    };

    /// <summary>
    /// Passes the condition through, so a check and its refusal message fit into one expression.
    /// </summary>
    private bool Require(bool condition, Id refusal)
    {
        if (!condition)
            toaster.ToastNegative(refusal.Text());
        return condition;
    }

    private bool IsConnected(Action? whenReachable = null)
    {
        if (!Require(cloudManager.IsReachable, Id.CheckInternetConnection))
            return false;
        // Runs between the two checks: after the service is known to be reachable, before the
        // sign-in is tested.
        whenReachable?.Invoke();
        return Require(socials.IsAuthenticated(), Id.NeedToLoginToGooglePlay);
    }

    private bool IsVersionKnown() =>
        Require(cloudManager.IsCurrentDataVersionCodeBiggerThanOrEqualCloud(), Id.PleaseUpdateTheAppToTheLatestVersion);

    private void Confirm(Illustration picture, Id question, Action confirmed) => doubleOptionDialog.Ask(
        new(question.Text()) { Title = Id.CloudSave.Text(), Picture = new Vignette(picture) },
        new(Id.Cancel.Text(), doubleOptionDialog.Hide, Theme.Close),
        new(Id.CloudSaveButtonOk.Text(), confirmed + doubleOptionDialog.Hide, Theme.Pay));

    private void ShowLoading(Id words, string dots)
    {
        var text = language.GetTranslated(words);
        loading.SetFromText(text).SetToText(text + dots).Show();
    }

    private void ShowState(bool canSave, bool canLoad)
    {
        foreach (var text in ButtonTexts)
        {
            // Ends the dots that Show started. The text may have been stopped halfway, so it is
            // then shown in full.
            text.StopTweens();
            text.Shown = int.MaxValue;
        }
        saveButton.Words = Id.Save.Text();
        saveButton.IsInteractable = canSave;
        saveButton.Opacity = canSave ? 1 : InactiveOpacity;
        loadButton.Words = Id.Load.Text();
        loadButton.IsInteractable = canLoad;
        loadButton.Opacity = canLoad ? 1 : InactiveOpacity;
        // Goes through ShowDate, which also hides the empty state. A caller that wants the empty
        // state must call ShowEmpty afterwards.
        ShowDate(canLoad ? cloudManager.GetLastSaveDateTimeText() : "-");
    }

    private void ShowDate(string date)
    {
        lastSaveTimeText.Text = $"{Id.LastCloudSaveTime.Text()} : {date}";
        ShowEmpty(false);
    }

    private void ShowEmpty(bool isEmpty)
    {
        // The empty text and picture appear together and exclude the kept picture.
        emptyText.Active = emptyPicture.Active = isEmpty;
        keptPicture.Active = !isEmpty;
    }

    private void OnSynchronized(bool isSuccess)
    {
        // UpdateView would not do here, as CloudManager still counts as synchronizing during this
        // callback and both buttons would stay disabled. After a failed read, IsCloudDataExist is
        // false, so neither button is enabled.
        ShowState(canSave: Require(isSuccess, Id.CloudSyncFail), canLoad: cloudManager.IsCloudDataExist());
        // Only a successful read can show the cloud as empty; after a failure its content is
        // unknown. A damaged record also appears as empty.
        ShowEmpty(isSuccess && !cloudManager.IsCloudDataExist());
        loading.Hide();
    }

    private void OnCloudSaveComplete(bool isSuccess)
    {
        if (Require(isSuccess, Id.SaveCloudDataFail))
            toaster.ToastPositive(Id.SaveCloudDataSuccess.Text());
        loading.Hide();
        // Saving stays possible after a failure, for another try. If the commit itself failed, the
        // result of the earlier read still decides about loading.
        ShowState(canSave: true, canLoad: cloudManager.IsCloudDataExist());
    }

    private IEnumerable<Wait> ReserveLoad()
    {
        ShowLoading(Id.Loading, "......");
        yield return Wait.RealSeconds(StepSeconds);
        // The reservation is saved before the records are moved, so it is already in place if the
        // game ends during the second wait.
        cloudManager.ReserveLoad();
        // The result is not used here: CloudRecorder.FinishRestore calls this again and gives up
        // the restore if it fails.
        recordPlace.MoveToFiles();
        yield return Wait.RealSeconds(StepSeconds);
        loading.Hide();
        // At this point only the reservation is made. The local game is unchanged until the record
        // is fetched and restored after the restart.
        toaster.ToastPositive(Id.LoadCloudDataSuccess.Text());
        ShowRestartGameDialog();
    }
}
