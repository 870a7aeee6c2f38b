namespace Engine;

/// <summary>Places the children of its element.</summary>
public abstract class Layout : Component
{
    private bool isChanged;

    /// <summary>To be called when the children or their sizes have changed.</summary>
    public void Change()
    {
        if (isChanged || !IsEnabled)
            return;
        isChanged = true;
        Stage.Layouts.Add(this);
    }

    /// <summary>Places the children at once instead of before the next picture.</summary>
    public void Settle()
    {
        isChanged = false;
        Place((Element)Object);
    }

    protected abstract void Place(Element element);

    protected override void Enabled() => Change();
}
