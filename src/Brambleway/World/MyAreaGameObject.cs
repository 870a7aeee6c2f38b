using Engine;

namespace Brambleway;

/// <summary>A yard of the park. Until it is bought, its "Container" shows what grows there.</summary>
public class MyAreaGameObject(Yard yard) : Clickable
{
    [Inject] private readonly MyArea myArea = null!;
    [Inject] private readonly MyArea.ContractCompleteSubject contractCompleteSubject = null!;

    public Yard Yard => yard;

    public bool IsOwn() => myArea.IsOwn(yard.Id);

    public void UpdateView() => Object.Find("Container").Active = !IsOwn();

    protected override void Created()
    {
        base.Created();
        Own(contractCompleteSubject.Stream.Subscribe(_ => UpdateView()));
        UpdateView();
    }
}
