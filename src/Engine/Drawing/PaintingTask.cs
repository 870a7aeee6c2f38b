namespace Engine;

/// <summary>Paints a sprite on a worker. It may be in two queues, and runs once.</summary>
internal sealed class PaintingTask(Action paint)
{
    private int begun;

    public void Run()
    {
        if (Interlocked.Exchange(ref begun, 1) == 0)
            paint();
    }
}
