using Art;
using Engine;
using Vesk.Event;
using Vesk.UI;

namespace Brambleway;

/// <summary>The line in the status bar on which the player writes the name of the café.</summary>
public sealed class CafeNameInputField : UpdatableUIView
{
    public const int LongestName = 16;

    [Inject] private readonly Cafe.NamePersistence cafeName = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly AchievementReporter achievementReporter = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly EditSubject editSubject = null!;

    private TextField Field => (TextField)Object;

    public static Element Build() => new Layers("CafeSign")
    {
        Inset = new(116, 8, 28, 0),
        Children =
        [
            new Input(nameof(CafeNameInputField))
            {
                Inset = 0,
                TextInset = new(4, 54, 44, 8),
                MostCharacters = LongestName,
                Components = [new CafeNameInputField()],
            },
            new Icon(Icons.Pencil, 40) { Pin = new(1, 1, 0, -15) },
        ],
    };

    public override void UpdateView() =>
        Field.Text = string.Concat(cafeName.Value.ReplaceLineEndings(" ").EnumerateRunes().Take(LongestName));

    protected override void Created()
    {
        Field.Ended = OnEditEnd;
        Field.Deselected = UpdateView;
        Own(cafeName.ValueChangeAsObservable.Subscribe(_ => UpdateView()));
    }

    /// <summary>Any name is praised, but a field that was left untouched stores nothing: it may show only the beginning of a long name.</summary>
    private void OnEditEnd(string text)
    {
        if (Field.IsEdited)
            cafeName.Value = text;
        toaster.ToastNewName(random);
        achievementReporter.Report(Achievement.Id.NamingCafe);
        editSubject.Publish(cafeName.Value);
    }

    /// <summary>The player has given the café this name, or confirmed it.</summary>
    public sealed class EditSubject : Subject<string>;
}
