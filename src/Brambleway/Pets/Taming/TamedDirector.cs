using System.Numerics;
using Art;
using Engine;
using Vesk.Engage;

namespace Brambleway;

/// <summary>When the pop-up of a new friend closes, shows its seat and lets it appear there in a puff of dust.</summary>
public sealed class TamedDirector : Component
{
    private const float AppearDelay = .8f;
    private const float LingerSeconds = 2;

    private static readonly Vector2 HeartsOffset = new(0, .6f);

    [Inject] private readonly PetCreator.TamingSubject tamingSubject = null!;
    [Inject] private readonly TamedPopUp tamedPopUp = null!;
    [Inject] private readonly PetAttacher petAttacher = null!;
    [Inject] private readonly Dusts dusts = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly ScreenCapture photoMode = null!;
    [Inject] private readonly MainCamera mainCamera = null!;
    [Inject] private readonly TravelClouds travelClouds = null!;
    [Inject] private readonly Map map = null!;

    private readonly SceneObject hearts = new("Hearts") { Active = false };

    private Pet.Data? petData;
    private int appearing;

    /// <summary>True while a new friend is announced or shown on its seat. Other camera moves wait for that.</summary>
    public bool IsStaging => appearing > 0 || tamedPopUp.NeedToShow || tamedPopUp.IsShowing;

    /// <summary>In the editor the pet stays hidden like all others, until the return to the park.</summary>
    public void PlayShowAnim(PetGameObject petGo)
    {
        if (petGo.IsAttaching && subScene.Current == SubScene.Scene.World)
        {
            dusts.Show(petGo.Object.WorldPosition, Dusts.Order).OpenIntoRing();
            soundPlayer.PlayOneShotEffect(SoundId.DustToppingFurniture);
            petGo.FadeIn(0);
            petGo.PlayAttachAnim();
            petGo.PlayJoy();
            hearts.Active = false;
            hearts.WorldPosition = petGo.BalloonPos + HeartsOffset;
            hearts.Active = true;
        }
        StartSeating();
    }

    /// <summary>Whether the player looks at the park, and takes no photos there.</summary>
    private bool IsParkInSight =>
        subScene.Current == SubScene.Scene.World && !photoMode.IsShowing && areas.Current == Areas.Id.My;

    protected override void Created()
    {
        Own(tamingSubject.Stream.Subscribe(OnTaming));
        tamedPopUp.OnHide += OnPopUpHide;
        hearts.Add(RisingHearts());
        Object.Add(hearts);
    }

    private Particles RisingHearts() => new(SignSprites.InPark(Stage.SpriteCache, Icons.Heart, cells: .8f))
    {
        Order = BalloonLook.Order + 1,
        Burst = 2,
        Rate = 5,
        Duration = 1.4f,
        Lifetime = 1.5f,
        Radius = .9f,
        Speed = (1.2f, 2.4f),
        Direction = (25, 155),
        Size = (.45f, .8f),
    };

    /// <summary>A pet from a box may come without the pop-up; then nothing would start the seating again.</summary>
    private void OnTaming(Pet.Data record)
    {
        petData = petAttacher.IsAttached(record.InstanceId) ? record : null;
        if (petData != null && tamedPopUp.NeedToShow)
            StopSeating();
    }

    private void OnPopUpHide()
    {
        var petGo = petData?.Breed == tamedPopUp.Breed ? petAttacher.FindAttached(petData.InstanceId) : null;
        petData = null;

        // In the editor pets are hidden; they appear on the return to the park.
        if (petGo == null || subScene.Current != SubScene.Scene.World)
        {
            StartSeating();
            return;
        }
        StopSeating();
        travelClouds.TravelTo(Areas.Id.My, petGo.Object.WorldPosition - areas.GetArea(Areas.Id.My)!.Home);
        map.GoBack();
        petGo.FadeOut(0);
        StartRoutine(Appear(petGo));
    }

    private IEnumerable<Wait> Appear(PetGameObject petGo)
    {
        appearing++;
        var isPainted = petGo.CurrentPetAnimation.View.PrepareToAppear();

        // Not earlier: the clouds wait for what is in sight, and the surroundings will be shown again.
        yield return Wait.Until(() => !travelClouds.IsCovering);
        if (IsParkInSight)
            mainCamera.GlideToSize(MainCamera.ZoomMin);
        yield return Wait.Seconds(AppearDelay);
        yield return Wait.Until(isPainted);
        PlayShowAnim(petGo);
        yield return Wait.Seconds(LingerSeconds);
        ShowSurroundings();
        appearing--;
    }

    /// <summary>
    /// The friend fills the view, so the yard is shown whole again. A player who takes photos, or has zoomed or gone elsewhere, is left alone.
    /// </summary>
    private void ShowSurroundings()
    {
        if (IsParkInSight && mainCamera.Size <= MainCamera.ZoomMin)
            mainCamera.GlideTo(areas.GetArea(Areas.Id.My)!.Home);
    }

    private void StartSeating()
    {
        petAttacher.StartAttachWaiting();
        petAttacher.StartMoveToOtherAttachable();
    }

    private void StopSeating()
    {
        petAttacher.StopAttachWaiting();
        petAttacher.StopMoveToOtherAttachable();
    }
}
