using Brambleway;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;

namespace Vesk.UI;

/// <summary>Offers a cloud save that was found at the start. No flow opens it at present.</summary>
public sealed class CloudDataFoundDialog : Dialog
{
    private readonly Label lastSaveTimeText = new("LastSaveTime") { Color = Theme.Hint };

    [Inject] private readonly CloudManager cloudManager = null!;

    private Action<bool>? onAnswer;

    /// <summary>Calls back once, with whether to continue from the cloud. Closing counts as no.</summary>
    public void Ask(Action<bool> answered)
    {
        onAnswer = answered;
        lastSaveTimeText.Text = $"{Language.Id.LastCloudSaveTime.Text()} : {cloudManager.GetLastSaveDateTimeText()}";
        Show();
    }

    public override void Hide() => Answer(false);

    protected override DialogBody Build() => Windows.Dialog(
        "Container",
        Language.Id.CloudSave.Text(),
        Theme.Go,
        Hide,
        guest: null,
        new Icon(CloudSigns.Down, 260),
        new Label("Question", Language.Id.CloudDataFoundQuestion.Text(), FontSize.Label),
        lastSaveTimeText,
        Windows.Answers(
            new Button("Cancel", Language.Id.Cancel.Text(), Theme.Close) { Clicked = Hide },
            new Button("Continue", Language.Id.CloudSaveButtonOk.Text(), Theme.Pay) { Clicked = () => Answer(true) }));

    private void Answer(bool continues)
    {
        var answered = onAnswer;
        onAnswer = null;
        base.Hide();
        answered?.Invoke(continues);
    }
}
