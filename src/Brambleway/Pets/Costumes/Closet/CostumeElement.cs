using Art;
using Engine;
using SkiaSharp;
using Vesk.Event;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>One place in the wardrobe. A tap puts its costume on the closet's pet, or takes it off.</summary>
public sealed class CostumeElement : UpdatableUIView
{
    public const float Height = 400;

    private const float Width = 272;

    private readonly Icon hook = new(DressingRoom.DrawingOf(WardrobeHook.Hanger), 100) { Pin = new(.5f, 1, 0, 50) };
    private readonly Layers holder = new("Image");
    private readonly Label questionMark = CostumePictures.QuestionMark();
    private readonly Seal check = new() { Name = "Check" };
    private readonly Label name =
        new("Name") { Pin = new(.5f, 0, 0, 10), Width = Width - Gaps.M, Height = 76, LineHeight = 1 };

    [Inject] private readonly Closet closet = null!;
    [Inject] private readonly Costume costume = null!;
    [Inject] private readonly CostumeScriptableDictionary costumeDic = null!;
    [Inject] private readonly CostumeInfoPopUp costumeInfoPopUp = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly ClickSubject clickSubject = null!;
    [Inject("catalog_element_silhouette_question")] private readonly SKColor silhouetteQuestionColor = default;

    private Layers tag = null!;
    private Photo? picture;

    /// <summary>Null for an empty place.</summary>
    public Costume.Id? CostumeId { get; private set; }

    /// <summary>Where the costume hangs, in the space of its place.</summary>
    public Area PictureArea => Area.Around(holder.Position + holder.Area.Middle, holder.Area.Size);

    private BreedScriptableDictionary.Key Breed => closet.Navigation.CurrentBreed;

    public Touchable Build(int place) => new($"{nameof(CostumeElement)}{place}")
    {
        Width = Width,
        Height = Height,
        Clicked = OnClick,
        Components = [this],
        Children =
        [
            hook, holder, questionMark, check,
            tag = new("Tag") { Children = [name, BuildInfoButton()] },
        ],
    };

    public void Bind(Costume.Id? id)
    {
        CostumeId = id;
        picture?.Destroy();
        picture = null;
        var kind = id is { } shown ? CostumePictures.HookOf(costumeDic.Get(shown)) : WardrobeHook.Hanger;
        hook.Sign = DressingRoom.DrawingOf(kind);
        if (id == null)
            return;
        holder.Width = holder.Height = DressingRoom.SizeOn(kind);
        holder.Add(picture = CostumePictures.Alone(costumeDic.Get(id.Value), holder.Width));
        picture.Mode = kind == WardrobeHook.Hanger ? ImageMode.Fit : ImageMode.Hanging;
        holder.Pin = new(.5f, 1, 0, kind == WardrobeHook.Hanger ? -6 : -DressingRoom.HookLength);
        check.Pin = new(1, 1, -14, kind == WardrobeHook.Hanger ? 34 : 34 - DressingRoom.HookLength);
        questionMark.Pin = new(.5f, .5f, 0, kind == WardrobeHook.Hanger ? 50 : 40);
        name.Text = costumeDic.Get(id.Value).Name.Text();
        Swing();
    }

    public override void UpdateView()
    {
        var isOwn = CostumeId is { } id && costume.IsOwn(id);
        tag.Active = CostumeId != null;
        questionMark.Active = CostumeId != null && !isOwn;
        check.Active = isOwn && pet.IsAddedCostume(Breed, CostumeId!.Value);
        picture?.Tint = isOwn ? SKColors.White : silhouetteQuestionColor;
    }

    private RoundButton BuildInfoButton() =>
        new("InfoButton", Icons.InfoLetter, Theme.Go, 68) { Pin = new(1, 0, -16, 92), Clicked = ShowCostumeInfoPopUp };

    private void OnClick()
    {
        if (CostumeId is not { } id || (id != Costume.Id.LionMane && closet.RefusesInTutorial()))
            return;
        if (!costume.IsOwn(id))
            toaster.ToastPositive(Language.Id.YouDontOwnCostume.Text());
        else if (!pet.IsOwn(Breed))
            toaster.ToastPositive(Language.Id.BeFriendsWithAnimalsFirst.Text());
        else if (!pet.IsAddedCostume(Breed, id))
            pet.AddCostume(Breed, id);
        else if (tutorialManager.CurrentTutorial != TutorialManager.Tutorial.ClickGoldieCostume)
            pet.RemoveCostume(Breed, id);
        Swing();

        // This may end a tutorial and store that, so the pet has to be dressed first.
        clickSubject.Publish(this);
    }

    private void Swing()
    {
        holder.Rotation = 9;
        holder.RotateTo(0, .7f).By(static share => 1 - MathF.Cos(share * 2 * MathF.Tau) * (1 - share)).InRealTime();
    }

    private void ShowCostumeInfoPopUp()
    {
        if (!closet.RefusesInTutorial())
            costumeInfoPopUp.SetCostume(CostumeId!.Value).Show();
    }

    /// <summary>A costume in the wardrobe was tapped.</summary>
    public sealed class ClickSubject : Subject<CostumeElement>;
}
