/*
 * Prepares and shows the announcement of a newly won animal in two stages. ShowSoon, called when a
 * friendship becomes full or by PetCreator, fills the pop-up through Bind and sets NeedToShow. A
 * return from the kitchen or the start of the game then shows it after a delay, if the flag is
 * still set, and Arrive clears the flag and starts the motion, text, fireworks and sounds. The
 * labels, stars and home picture are fields, so Bind can change them without building the layout
 * again.
 */
using Art;
using Engine;
using Vesk.Animation;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Announces a new friend, who introduces itself under fireworks. Call <see cref="Bind"/> before showing it.</summary>
public sealed class TamedPopUp : PopUp
{
    /// <summary>Frames after the return from the kitchen, which slides out first.</summary>
    public const int DelayFrames = 45 + Priority;

    /// <summary>
    /// Added to the delay in frames: 45 + 0 makes 45.
    /// </summary>
    private const int Priority = 0;
    private const float LettersPerSecond = 20;
    private const float TypeDelay = .3f;
    private const float AnimalHeight = 460;
    private const float GroupY = -130;

    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Fireworks fireworks = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Wildlife.FriendShipChangeSubject wildlifeFriendShipChangeSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;

    /// <summary>
    /// Bind sets the real breed and pose. Until then the property Breed, which reads from this
    /// actor, gives Goldie.
    /// </summary>
    private readonly AnimalImage petImage = new(
        new Actor(BreedScriptableDictionary.Key.Goldie) { Facing = Facing.Front, IsCloseUp = true }, AnimalHeight);
    private readonly Label mentionText = new("MentionText", size: FontSize.Label) { Width = 760 };
    private readonly Label infoText = new("InfoText", size: FontSize.Title - 6) { Color = Theme.Love.Line(), Wraps = false };
    private readonly Layers stars = new("Grade") { Height = 84, Wide = true };
    private readonly Layers home = new("Home") { Pin = new(.5f, 0, 0, 560), Width = 760, Height = 750 };

    /// <summary>The player's friends welcome the new one.</summary>
    private readonly AnimalImage[] friends =
    [
        Celebration.Guest(new(BreedScriptableDictionary.Key.Cheese, Pose.Wave), -1, 846, 270, 270),
        Celebration.Guest(new(BreedScriptableDictionary.Key.Corgi, Pose.Wave), 1, 846, 270, 270),
        Celebration.Guest(new(BreedScriptableDictionary.Key.Marshmallow, Pose.Cheer), -1, 556, 150, 330),
        Celebration.Guest(new(BreedScriptableDictionary.Key.Tom, Pose.Cheer), 1, 556, 150, 330),
        Celebration.Guest(new(BreedScriptableDictionary.Key.Coonie, Pose.Hold), -1, 256, 60, 400),
        Celebration.Guest(new(BreedScriptableDictionary.Key.Milo, Pose.Hold) { Prop = Prop.Flower }, 1, 256, 60, 400),
    ];

    /// <summary>
    /// Set by Build, so Arrive may only run after that.
    /// </summary>
    private Element animGroup = null!;

    /// <summary>
    /// Taken from the pictured actor, so it is the breed bound last. TamedDirector compares it with
    /// its new pet when the pop-up closes.
    /// </summary>
    public BreedScriptableDictionary.Key Breed => petImage.Actor.Breed;

    /// <summary>A wild animal's friendship is full, and the pop-up will come when the player is in the park.</summary>
    public bool NeedToShow { get; private set; }

    /// <summary>
    /// Bind comes first, so that the painting ahead of time below already has the right animal and
    /// place. A second call for the same breed does no harm, as when the friendship change and then
    /// PetCreator both announce it.
    /// </summary>
    public void ShowSoon(BreedScriptableDictionary.Key breed)
    {
        Bind(breed);
        NeedToShow = true;

        // So that the place behind the arch is painted when the kitchen closes.
        Canvas.Over(Object)!.Prewarm((Element)Object);
    }

    /// <summary>
    /// Holds one breed at a time: a later call replaces all that an earlier one set. Stars and home
    /// are replaced rather than added, so repeated calls don't pile up.
    /// </summary>
    public void Bind(BreedScriptableDictionary.Key breed)
    {
        var value = breedDic.Get(breed);
        petImage.Actor.Breed = breed;
        // The breed is looked up by the name of its enum member, so the two must be spelled alike.
        petImage.Actor.Pose = GreetingOf(Breeds.Get($"{breed}").Manner);
        mentionText.Text = language.GetTranslated(value.Mention);
        // Hides the letters until Arrive types them; otherwise the whole text would stand there
        // before the typing starts.
        mentionText.Shown = 0;
        infoText.Text = language.GetTranslatedIsYourFriendNow(value.Name);
        stars.ReplaceChildren(new Stars(value.Grade.Stars, value.Grade.Stars, 76) { Pin = new(.5f, .5f) });
        var place = WildlifeAreaCatalog.HomeOf(breed);
        // The choice between the place and its winter look is made when the picture is drawn, by
        // whether snow is passed in.
        home.ReplaceChildren(new OutdoorDrawing(
            $"Home {place.Name}", (pen, box, snow) => FlowerArch.DrawPlace(pen, box, snow == null ? place : place.InWinter())));
        Celebration.Invite(friends, pet, busy: breed);
    }

    /// <summary>
    /// The fireworks were started by Arrive and are stopped here, before the pop-up itself closes.
    /// </summary>
    public override void Hide()
    {
        fireworks.Stop();
        base.Hide();
    }

    /// <summary>
    /// The order of the children counts where they overlap. The home comes before the flower frame,
    /// which shares its pin and is 860 wide against 760, so it reaches 50 further on each side. The
    /// animal follows the balloon and the card.
    /// </summary>
    protected override Element Build() => new Layers("Container")
    {
        Children =
        [
            animGroup = new Layers("AnimGroup")
            {
                Width = 960,
                Height = 1400,
                Children =
                [
                    new Layers("Glory")
                    {
                        Pin = new(.5f, .5f, 0, 280),
                        Width = 1100,
                        Height = 1100,
                        Children = [new Rays(Theme.Paper, 1100) { Scale = new(2.6f) }, new Sparkles(12)],
                    },
                    home,
                    new OutdoorDrawing("FlowerFrame", FlowerArch.DrawFrame) { Pin = new(.5f, 0, 0, 560), Width = 860, Height = 800 },

                    // Its tail reaches through the arch, behind the ears of an animal that jumps.
                    new Balloon("Mention") { Pin = new(.5f, 0, 0, 1240), Children = [mentionText] },
                    Card(),
                    new Layers("Animal") { Pin = new(.5f, 0, 0, 712), Width = AnimalHeight, Height = AnimalHeight, Children = [petImage] },
                    new Ribbon(Language.Id.NewFriend.Text(), Theme.Love, FontSize.Title) { Pin = new(.5f, 0, 0, 560), MostWidth = 860 },
                ],
            },
        ],
    };

    protected override void Created()
    {
        base.Created();
        Background.Glow = Theme.Morning;
        Background.Add(new Celebration(Tone.Cream, friends));
        // Each change of friendship is tested, but only one that makes it enough prepares the
        // pop-up. Nothing is shown yet, since the player may still be in the kitchen.
        Own(wildlifeFriendShipChangeSubject.Stream.Where(change => change.Wildlife.IsFriendshipEnough())
            .Subscribe(change => ShowSoon(change.Wildlife.Breed)));
        // NeedToShow is tested after the delay, not before it. PetCreator answers the same return
        // from the kitchen, and also acts on its first frame, so an animal that it announces
        // during those 45 frames is still shown.
        Own(Observable.Merge(
                worldTransitSubject.Stream.Where(transit => transit.From is Kitchen).AsUnitObservable(),
                startGameSubject.Stream.AsUnitObservable())
            .DelayFrame(DelayFrames).Where(_ => NeedToShow).Subscribe(_ => Show()));
    }

    /// <summary>
    /// Clearing the flag keeps the next return from the kitchen from showing the same friend again.
    /// </summary>
    protected override void Arrive()
    {
        NeedToShow = false;
        // Sets the start of the entrance: 85 percent of the height, and 30 below the resting
        // place, at -160. The two tweens then lead to full height and to -130. They run in real
        // time, so a slowed or halted game clock doesn't hold them up.
        animGroup.Scale = new(1, .85f);
        animGroup.AnchoredPosition = new(0, GroupY - 30);
        animGroup.ScaleYTo(1, .3f).By(PopTweens.Curve).InRealTime();
        animGroup.AnchoredYTo(GroupY, .2f).InRealTime();
        mentionText.Type(LettersPerSecond).After(TypeDelay).InRealTime();
        petImage.Actor.Mood = Mood.Happy;
        petImage.Actor.Joy();
        fireworks.Play();
        // Uses the breed that was bound last, so the voice belongs to the animal in the picture.
        soundPlayer.PlayOneShotEffect(breedDic.Get(Breed).SoundId);
        soundPlayer.PlayOneShotEffect(SoundId.LevelUp);
    }

    /// <summary>
    /// Any manner not named here gets the cheer, so a new one needs no entry.
    /// </summary>
    private static Pose GreetingOf(Manner manner) => manner switch
    {
        Manner.Demure or Manner.Beckoning => Pose.Wave,
        Manner.Haughty => Pose.Proud,
        _ => Pose.Cheer,
    };

    /// <summary>
    /// Stars and infoText are the fields that Bind fills, so the card shows the new friend without
    /// being built again. The button calls the Hide of this class, which also ends the fireworks.
    /// </summary>
    private Panel Card() => new("Card")
    {
        Pin = new(.5f, 0, 0, 120),
        Width = 1020,
        Height = 510,
        Gap = Gaps.M,
        Components = [new HitArea()],
        Children =
        [
            new Space(Gaps.M),
            stars,
            infoText,
            new Space(Gaps.S),
            new Button("Ok", Language.Id.WelcomeFriend.Text(), Theme.Pay, Icons.Heart)
            {
                Width = 520,
                Height = 128,
                Clicked = Hide,
                Components = [new AnswersEnter()],
            },
        ],
    };
}
