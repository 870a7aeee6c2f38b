using Engine;
using Vesk.Event;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shows the name of a breed's pet on an <see cref="Input"/>, and lets the player change it.</summary>
public sealed class PetNameInputField : UpdatableUIView
{
    public const int LongestName = 12;

    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly EditSubject editSubject = null!;

    /// <summary>Call <see cref="UpdateView"/> after changing it.</summary>
    public BreedScriptableDictionary.Key Breed { get; set; }

    private TextField InputField => (TextField)Object;

    private string NameOfBreed => language.GetTranslated(breedDic.Get(Breed).Name);

    public static Input Build(BreedScriptableDictionary.Key breed) =>
        new(nameof(PetNameInputField)) { Components = [new PetNameInputField { Breed = breed }] };

    /// <summary>Without a frame, for the white border of a photo.</summary>
    public static Input BuildCaption(BreedScriptableDictionary.Key breed) => new(nameof(PetNameInputField))
    {
        TextInset = new(6, 0, 52, 0),
        Components = [new PetNameInputField { Breed = breed }],
    };

    /// <summary>Plain text, not markup. The name of the breed stands in for a missing one.</summary>
    public string GetNickName() => pet.GetNickName(Breed) is { Length: > 0 } nickName ? nickName : NameOfBreed;

    public override void UpdateView()
    {
        InputField.MostCharacters = int.MaxValue;
        InputField.Text = $"{language.GetTranslated(Language.Id.Name)} : {GetNickName()}";
    }

    protected override void Created()
    {
        InputField.Selected = Select;
        InputField.Ended = OnEditEnd;
        InputField.Deselected = UpdateView;
    }

    private void Select()
    {
        InputField.MostCharacters = LongestName;
        InputField.Text = GetNickName();
    }

    /// <summary>Any name is praised, but that of the breed is not stored: it would no longer follow the language.</summary>
    private void OnEditEnd(string text)
    {
        if (!pet.IsOwn(Breed))
        {
            toaster.ToastNegative(Language.Id.BeFriendsWithAnimalsFirst.Text());
            return;
        }
        if (InputField.IsEdited)
            pet.SetNickName(Breed, text == NameOfBreed ? "" : text);
        toaster.ToastNewName(random);
        editSubject.Publish(text);
    }

    /// <summary>The player has given a pet this name, or confirmed it.</summary>
    public sealed class EditSubject : Subject<string>;
}
