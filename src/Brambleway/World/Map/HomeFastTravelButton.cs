using Engine;

namespace Brambleway;

/// <summary>Leads to the park, and shows a dot when the first pet has moved in.</summary>
public sealed class HomeFastTravelButton() : FastTravelButton(Areas.Id.My)
{
    [Inject] private readonly PetCreator.TamingSubject petTamingSubject = null!;
    [Inject] private readonly Pet pet = null!;

    protected override void Created()
    {
        base.Created();
        var dot = ((MapPlace)Object).Plate.Get<BramblewayNotificationDot>();
        Own(petTamingSubject.Stream.Where(_ => pet.GetOwnNum() == 1).Subscribe(_ => dot.Show()));
    }
}
