namespace Engine;

/// <summary>Decides which pages of the atlas are freed first while memory is short.</summary>
internal sealed class PageNeeds
{
    /// <summary>In frames.</summary>
    private const int LongUnused = 600;

    /// <summary>In frames.</summary>
    private const int BrieflyUnused = 150;

    /// <summary>The blinks and steps of a second need more pictures than its last frame.</summary>
    private const int FramesOfWorld = 60;

    private long? worldFrame;

    /// <summary>The last frame in which the world showed the place before this one, and the season before this one.</summary>
    private long lastFrameElsewhere = -1;
    private long lastFrameOfSeason = -1;

    public long Frame { get; private set; }

    /// <summary>How far above its limit the atlas may stay for the sake of such pages. The extremes are halved: the limit is added to them.</summary>
    public static long BytesAboveLimit(PageNeed need) => need switch
    {
        PageNeed.None => long.MinValue / 2,
        PageNeed.Past => 0,
        PageNeed.ClosedWindow => 32 << 20,
        PageNeed.LastPlace => 20 << 20,
        _ => long.MaxValue / 2,
    };

    /// <summary>The first row that fits counts.</summary>
    public PageNeed Of(AtlasPage page) => page switch
    {
        { IsAwaited: true } or { IsKept: true } => PageNeed.Now,
        { IsEmpty: true } => PageNeed.None,

        // The world has not been drawn since the player left a place: the next one may show it, such as the home after a journey.
        { Layer: Layer.World } when worldFrame <= lastFrameElsewhere && !IsOfLastView(page) => PageNeed.Now,
        { Layer: Layer.World } when page.LastUse <= lastFrameElsewhere => page.Album == null ? PageNeed.Past : PageNeed.LastPlace,

        // Pictures of the next season are requested before it begins.
        { Layer: Layer.World } when page.LastUse <= lastFrameOfSeason && worldFrame > lastFrameOfSeason => PageNeed.Past,

        // A dialog or window hides the world for long, and must not leave a bare lawn when it closes.
        { Layer: Layer.World } when IsOfLastView(page) => PageNeed.Now,
        _ when Frame - page.LastNeed >= LongUnused => PageNeed.Past,
        { Layer: Layer.Interface } when Frame - page.LastNeed >= BrieflyUnused => PageNeed.ClosedWindow,
        _ => PageNeed.Now,
    };

    /// <summary>
    /// Whether few of its pictures are still shown: the button that is always to be seen would keep those of all windows with which it shares
    /// a page.
    /// </summary>
    public bool IsMostlyUnused(AtlasPage page) =>
        page is { Layer: Layer.Interface, Album: not null, IsClosed: false, IsKept: false } && page.IsMostlyUnused(since: Frame - LongUnused);

    public void NextFrame() => Frame++;

    /// <summary>Called in each frame that draws the world.</summary>
    public void NoteWorldDrawn() => worldFrame = Frame;

    public void LeavePlace() => lastFrameElsewhere = Frame;

    public void LeaveSeason() => lastFrameOfSeason = Frame;

    /// <summary>
    /// Whether the world showed it when it was last drawn, or would show it now: while a window hides the world, a new size of the window
    /// has its pictures requested again.
    /// </summary>
    private bool IsOfLastView(AtlasPage page) => worldFrame - page.LastUse < FramesOfWorld;
}
