using Engine;

namespace Brambleway;

/// <summary>Fades everything below its object as one picture while certain tabs of the editor are open.</summary>
public sealed class FadedInEditor(SortingGroup group, Func<EditorTab?, bool> isFadedIn) : Component
{
    /// <summary>Below everything that stands outside the group.</summary>
    private const int Order = 1000;

    [Inject] private readonly BaseEditor.TabChangeSubject tabChangeSubject = null!;

    public static Component[] Build(float opacity, Func<EditorTab?, bool> isFadedIn) => Build(Group(opacity), isFadedIn);

    public static Component[] Build(SortingGroup group, Func<EditorTab?, bool> isFadedIn) => [group, new FadedInEditor(group, isFadedIn)];

    public static SortingGroup Group(float opacity) => new() { On = false, Order = Order, Opacity = opacity };

    protected override void Created() => Own(tabChangeSubject.Stream.Subscribe(tab => group.On = isFadedIn(tab)));
}
