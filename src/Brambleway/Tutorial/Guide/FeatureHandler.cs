using Engine;
using Vesk.Persistence;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Turns events of the game into counts of the guide's current feature.</summary>
public abstract class FeatureHandler : Component
{
    [Inject] private readonly FeatureGuide guide = null!;
    [Inject] private readonly FeatureGuide.ChangeSubject changeSubject = null!;
    [Inject] private readonly Preferences preferences = null!;

    protected FeatureGuide Guide => guide;

    protected override void Created() => Own(changeSubject.Stream.Where(static feature => feature != null).Subscribe(feature => OnArrive(feature!)));

    protected override void FirstFrame()
    {
        if (guide.CurrentFeature is { } feature)
            CheckAlreadyDone(feature);
    }

    protected virtual void OnArrive(FeatureGuide.Feature feature) => CheckAlreadyDone(feature);

    /// <summary>Counts what the player did before the task became current.</summary>
    protected abstract void CheckAlreadyDone(FeatureGuide.Feature feature);

    /// <summary>Reacts while a feature of one of these kinds is current; without kinds, while any feature is.</summary>
    protected void While<T>(R3.Observable<T> happened, Action react, params FeatureGuide.Feature.Id[] kinds) => Own(happened
        .Where(_ => guide.CurrentFeature is { } feature && (kinds.Length == 0 || kinds.Contains(feature.Kind)))
        .Subscribe(_ => react()));

    protected bool IsSet(string flag) => preferences.Get(flag, false);

    protected void SetFlag(string flag, bool value) => preferences.Set(flag, value);
}
