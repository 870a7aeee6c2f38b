using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>When the pop-up of a new friend closes, shows its seat and lets it appear there in a puff of dust.</summary>
public sealed class TamedDirector : Component
{
    private const float AppearDelay = .8f;
    private const float CloseUp = 8.5f;

    [Inject] private readonly PetCreator.TamingSubject tamingSubject = null!;
    [Inject] private readonly TamedPopUp tamedPopUp = null!;
    [Inject] private readonly PetAttacher petAttacher = null!;
    [Inject] private readonly Dusts dusts = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Areas areas = null!;
    [Inject] private readonly MainCamera mainCamera = null!;

    private Pet.Data? petData;

    public void PlayShowAnim(PetGameObject petGo)
    {
        if (petGo.IsAttaching)
        {
            dusts.Show(Vector2.Lerp(petGo.Object.WorldPosition, petGo.BalloonPos, .25f), Dusts.Order);
            soundPlayer.PlayOneShotEffect(SoundId.DustToppingFurniture);
            petGo.FadeIn(0);
            petGo.PlayAttachAnim();
            petGo.PlayJoy();
        }
        StartSeating();
    }

    protected override void Created()
    {
        Own(tamingSubject.Stream.Subscribe(OnTaming));
        tamedPopUp.OnHide += OnPopUpHide;
    }

    /// <summary>A pet from a box may come without the pop-up; then nothing would start the seating again.</summary>
    private void OnTaming(Pet.Data record)
    {
        petData = petAttacher.IsAttached(record.instanceId) ? record : null;
        if (petData != null && tamedPopUp.NeedToShow)
            StopSeating();
    }

    private void OnPopUpHide()
    {
        var petGo = petData?.breed == tamedPopUp.Breed ? petAttacher.FindAttached(petData.instanceId) : null;
        petData = null;
        if (petGo == null)
        {
            StartSeating();
            return;
        }
        StopSeating();
        areas.Move(Areas.Id.My, petGo.Object.WorldPosition - areas.GetArea(Areas.Id.My)!.Object.WorldPosition);
        mainCamera.GlideToSize(CloseUp);
        petGo.FadeOut(0);
        StartRoutine(Appear(petGo));
    }

    private IEnumerable<Wait> Appear(PetGameObject petGo)
    {
        yield return Wait.Seconds(AppearDelay);
        PlayShowAnim(petGo);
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
