using Engine;

namespace Brambleway;

/// <summary>Fades everything below its object as one picture while certain tabs of the editor are open.</summary>
public sealed class FadedInEditor(SortingGroup group, Func<EditorTab?, bool> isFadedIn) : Component
{
    /// <summary>Below everything that stands outside the group.</summary>
    private const int Order = 1000;

    private const float Opacity = .62f;

    [Inject] private readonly BaseEditor.TabChangeSubject tabChangeSubject = null!;

    public static Component[] Build(Func<EditorTab?, bool> isFadedIn)
    {
        var group = new SortingGroup { On = false, Order = Order, Opacity = Opacity };
        return [group, new FadedInEditor(group, isFadedIn)];
    }

    protected override void Created() => Own(tabChangeSubject.Stream.Subscribe(tab => group.On = isFadedIn(tab)));
}
