using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Fades everything below its object as one picture while certain tabs of the editor are open.</summary>
public sealed class FadedInEditor(Func<EditorTab?, bool> isFadedIn) : Component
{
    /// <summary>Below everything that stands outside the group.</summary>
    private const int Order = 1000;

    /// <summary>Pale things are hard to see on snow. From 0, as in summer, to 1, which is opaque.</summary>
    private const float ClearerOnSnow = .35f;

    [Inject] private readonly BaseEditor.TabChangeSubject tabChangeSubject = null!;
    [Inject] private readonly Season season = null!;
    [Inject("focus_out")] private readonly SKColor focusOutColor = default;

    private readonly SortingGroup group = new() { On = false, Order = Order };

    protected override void Created()
    {
        Object.Add(group);
        Own(tabChangeSubject.Stream.Subscribe(tab => group.On = isFadedIn(tab)));
    }

    protected override void Updated(float seconds)
    {
        var opacity = focusOutColor.Alpha / 255f;
        group.Opacity = season.IsWinter ? float.Lerp(opacity, 1, ClearerOnSnow) : opacity;
    }
}
