using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Animation;
using Vesk.Event;
using Vesk.UI;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Shows one breed on the closet's rug in what its pet wears, and pages through the breeds.</summary>
public sealed class BreedNavigation : UpdatableUIView
{
    private const float AnimalHeight = 610;
    private const float ReflectionHeight = 268;
    private const float ButtonsHeight = 812;

    // In landscape the buttons lie beside the name.
    private const float ButtonsReach = 400;
    private const float NameY = 84;

    private const float ProudSeconds = 1.4f;

    /// <summary>An animal that the player doesn't know yet keeps in the background.</summary>
    private const float StrangerSize = .8f;

    private static readonly SKColor GlassTint = Tone.Hex("F4F4FF");

    private readonly AnimalImage animal = new(new Actor(Key.Goldie) { IsCloseUp = true }, AnimalHeight) { Pin = Pin.Bottom };
    private readonly Label questionMark = CostumePictures.QuestionMark(200);
    private readonly Ribbon name = new("", Tone.Coral) { MostWidth = 620 };
    private readonly Rays light = new(Theme.Paper, 900) { Opacity = 0 };

    [Inject] private readonly Closet closet = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly BreedInfoPopUp breedInfoPopUp = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly Closet.OpenSubject closetOpenSubject = null!;
    [Inject] private readonly Pet.ChangeCostumeSubject changeCostumeSubject = null!;
    [Inject] private readonly ChangeBreedSubject changeBreedSubject = null!;

    private Layers glass = null!;
    private AnimalImage reflection = null!;
    private Touchable figure = null!;
    private RoundButton previousButton = null!;
    private RoundButton nextButton = null!;
    private Routine? showingOff;
    private int index;

    public Element Animal => animal;

    public IEnumerable<SceneObject> Arrows => [previousButton, nextButton];

    public Key CurrentBreed => closet.BreedList[index];

    public Layers Build() => new(nameof(BreedNavigation))
    {
        Components = [this],
        Children =
        [
            glass = new("Glass")
            {
                Clips = true,
                Children = [reflection = new(animal.Actor, ReflectionHeight, AnimalPart.Copy) { Name = "Reflection", Tint = GlassTint }],
            },
            figure = new("BreedInfoButton") { Clicked = ShowBreedInfoPopUp, Children = [light, animal, questionMark] },
            name,
            previousButton = new("PreviousButton", Icons.Left, Theme.Go) { Components = [new PressingButton(() => Turn(-1))] },
            nextButton = new("NextButton", Icons.Right, Theme.Go) { Components = [new PressingButton(() => Turn(1))] },
        ],
    };

    public void Arrange(DressingRoomPlan plan)
    {
        animal.AnimalHeight = AnimalHeight * plan.Detail;
        figure.Pin = new(.5f, 0, plan.RugX, plan.RugY - 16 * plan.AnimalSize);
        (figure.Width, figure.Height) = (600 * plan.Detail, AnimalHeight * plan.Detail);
        figure.Scale = new(plan.Share);
        light.Scale = questionMark.Scale = new(plan.Detail);
        questionMark.Pin = new(.5f, 0, 130 * plan.Detail, 300 * plan.Detail);
        ArrangeMirror(plan);
        name.Pin = plan.IsWide ? new(.5f, 0, plan.RugX, NameY) : new(.5f, 0, 0, plan.RugY - 172);
        previousButton.Pin = plan.IsWide ? new(.5f, 0, plan.RugX - ButtonsReach, NameY - 16) : new(0, 0, Gaps.M, ButtonsHeight);
        nextButton.Pin = plan.IsWide ? new(.5f, 0, plan.RugX + ButtonsReach, NameY - 16) : new(1, 0, -Gaps.M, ButtonsHeight);
    }

    public override void UpdateView()
    {
        var isOwn = pet.IsOwn(CurrentBreed);
        ShowButton(previousButton, index > 0);
        ShowButton(nextButton, index < closet.BreedList.Count - 1);
        Dress(animal.Actor, CurrentBreed);
        animal.StopTweens();
        animal.Scale = new(isOwn ? 1 : StrangerSize);
        animal.IsStranger = reflection.IsStranger = questionMark.Active = !isOwn;
        name.Words = Markup.Escape(breedInfoPopUp.NameOf(CurrentBreed));
        PaintAhead(index - 1);
        PaintAhead(index + 1);
    }

    protected override void Created()
    {
        previousButton.ClickedWhileOff = nextButton.ClickedWhileOff = () => closet.RefusesInTutorial();
        Own(closetOpenSubject.Stream.Subscribe(opened => Select(closet.BreedList.ToList().FindIndex(key => key == opened.TargetBreed))));
        Own(changeCostumeSubject.Stream.Where(_ => IsEnabled).Subscribe(_ => StartRoutine(ref showingOff, ShowOff())));
    }

    private void ArrangeMirror(DressingRoomPlan plan)
    {
        var size = plan.MirrorSize;
        var pane = DressingRoom.Glass;
        glass.Pin = new(.5f, 0, plan.MirrorX, plan.MirrorY - pane.Bottom * size);
        (glass.Width, glass.Height) = (pane.Width * size, pane.Height * size);
        reflection.AnimalHeight = ReflectionHeight * plan.Detail;
        reflection.Pin = new(.5f, 0, 4 * size, (152 + pane.Bottom) * size);
        reflection.Scale = new Vector2(-1, 1) * (size / plan.Detail);
    }

    private static void ShowButton(RoundButton button, bool isInteractable)
    {
        button.IsInteractable = isInteractable;
        button.Opacity = isInteractable ? 1 : .5f;
    }

    private void Dress(Actor actor, Key breed)
    {
        actor.Breed = breed;
        actor.Present(pet.GetCostume(breed)?.Where(id => pet.IsAddedCostume(breed, id)) ?? []);
        actor.Mood = pet.IsOwn(breed) ? Mood.Calm : Mood.Happy;
    }

    /// <summary>Otherwise the rug would be empty for a moment after a click on an arrow.</summary>
    private void PaintAhead(int position)
    {
        if (position < 0 || position >= closet.BreedList.Count)
            return;
        var breed = closet.BreedList[position];
        var next = new Actor(breed) { IsCloseUp = true };
        Dress(next, breed);
        animal.PaintAhead(next, isStranger: !pet.IsOwn(breed));
        reflection.PaintAhead(next, isStranger: !pet.IsOwn(breed));
    }

    private bool Turn(int step)
    {
        if (closet.RefusesInTutorial())
            return false;
        Select(index + step);
        return true;
    }

    private void Select(int position)
    {
        index = Math.Clamp(position, 0, closet.BreedList.Count - 1);
        changeBreedSubject.Publish(CurrentBreed);
        UpdateView();
        Flash();
    }

    private void Flash()
    {
        light.Opacity = 1;
        light.FadeTo(0, ProudSeconds).By(Easing.InQuad).InRealTime();
    }

    private IEnumerable<Wait> ShowOff()
    {
        UpdateView();
        Flash();
        soundPlayer.PlayOneShotEffect(SoundId.CostumeWear);
        animPreset.PunchScale(animal).InRealTime();
        if (animal.Actor.Pose == Pose.Sit)
            animal.Actor.Pose = Pose.Proud;
        animal.Actor.Joy();
        yield return Wait.RealSeconds(ProudSeconds);
        if (animal.Actor.Pose == Pose.Proud)
            animal.Actor.Pose = Pose.Sit;
    }

    private void ShowBreedInfoPopUp()
    {
        if (!closet.RefusesInTutorial())
            breedInfoPopUp.SetBreed(CurrentBreed).Show();
    }

    /// <summary>The closet shows this breed now: it was opened or paged.</summary>
    public sealed class ChangeBreedSubject : Subject<Key>;
}
