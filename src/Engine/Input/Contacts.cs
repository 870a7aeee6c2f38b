using R3;

namespace Engine;

/// <summary>Reports when its object's hit area starts and stops overlapping the areas of objects with given names.</summary>
public sealed class Contacts(params string[] names) : Component
{
    private readonly List<HitArea> touched = [];
    private readonly List<HitArea> found = [];
    private readonly Subject<SceneObject> began = new();
    private readonly Subject<SceneObject> ended = new();

    public Observable<SceneObject> Began => began;

    public Observable<SceneObject> Ended => ended;

    /// <summary>Of the objects whose areas it overlaps, the one that it reached last.</summary>
    public SceneObject? Last => touched.Count == 0 ? null : touched[^1].Object;

    protected override void LateUpdated(float seconds)
    {
        found.Clear();
        if (Object.Get<HitArea>() is { IsEnabled: true } own)
            Stage.Input.FindOverlaps(own, names, found);
        for (var i = touched.Count - 1; i >= 0; i--)
        {
            if (!found.Contains(touched[i]))
                End(i);
        }
        for (var i = 0; i < found.Count; i++)
        {
            if (touched.Contains(found[i]))
                continue;
            touched.Add(found[i]);
            began.OnNext(found[i].Object);
        }
    }

    protected override void Disabled()
    {
        for (var i = touched.Count - 1; i >= 0; i--)
            End(i);
    }

    private void End(int index)
    {
        var area = touched[index];
        touched.RemoveAt(index);
        ended.OnNext(area.Object);
    }
}
