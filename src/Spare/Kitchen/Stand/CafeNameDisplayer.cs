using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Shows the name of the café on a label, as plain text.</summary>
public sealed class CafeNameDisplayer : UpdatableUIView
{
    [Inject] private readonly Cafe.NamePersistence cafeName = null!;

    public static Label Build() => new("CafeNameText") { IsPlain = true, Wraps = false, Components = [new CafeNameDisplayer()] };

    public override void UpdateView()
    {
        ((Label)Object).Text = cafeName.Value;
        base.UpdateView();
    }

    protected override void Created() => Own(cafeName.ValueChangeAsObservable.Subscribe(_ => UpdateView()));
}
