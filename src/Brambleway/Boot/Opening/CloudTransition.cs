using System.Numerics;
using Brambleway;
using Engine;

namespace Vesk.Animation;

/// <summary>Clouds that cover the screen when play opens or the player has travelled, and then move aside.</summary>
public sealed class CloudTransition(IReadOnlyList<CloudTransition.CloudGroup> cloudGroups) : Component
{
    public const float ColumnWidth = 1240;

    /// <summary>When the sky behind the clouds begins to clear and how long that takes, as shares of the whole.</summary>
    private const float ClearingStart = .18f;
    private const float ClearingLength = .18f;

    /// <summary>Closes the gaps between the clouds until they have begun to move.</summary>
    public required Element Sky { get; init; }

    /// <summary>Until the last clouds have left the screen.</summary>
    public bool IsInSight => cloudGroups.Any(static group => group.TargetGroup.Active);

    /// <summary>Covers the screen at once.</summary>
    public void Cover()
    {
        Sky.StopTweens();
        Sky.Opacity = 1;
        Sky.Active = true;
        foreach (var group in cloudGroups)
        {
            group.TargetGroup.StopTweens();
            group.TargetGroup.AnchoredPosition = group.From;
            group.TargetGroup.Active = true;
        }
    }

    public void FadeOut(float duration)
    {
        Sky.FadeTo(0, duration * ClearingLength).After(duration * ClearingStart).InRealTime().OnEnd(() => Sky.Active = false);
        foreach (var group in cloudGroups)
            MoveAside(group, duration / group.Speed);
    }

    protected override void Created()
    {
        FitToWindow(ShowColumns);
        Cover();
    }

    /// <summary>The group ends off screen, even if the window widens meanwhile. It keeps moving while a dialog pauses game time.</summary>
    private void MoveAside(CloudGroup group, float seconds)
    {
        var clouds = group.TargetGroup;
        var from = clouds.AnchoredPosition;
        clouds.StopTweens();
        clouds.Animate("Position", seconds, static () => 0, 1, share => clouds.AnchoredPosition = Vector2.Lerp(from, EndOf(group), share))
            .InRealTime()
            .OnEnd(() => clouds.Active = false);
    }

    private Vector2 EndOf(CloudGroup group)
    {
        var wider = MathF.Max(0, ((Element)Object).Width - PlayScene.ScreenWidth) / 2;
        var lastColumn = group.TargetGroup.Children.Where(static column => column.Active).Max(static column => ((Element)column).AnchoredPosition.X);
        return group.To + new Vector2(MathF.Sign(group.To.X) * (wider + lastColumn), 0);
    }

    private void ShowColumns()
    {
        var half = ((Element)Object).Width / 2;
        foreach (var column in cloudGroups.SelectMany(static group => group.TargetGroup.Children))
            column.Active = MathF.Abs(((Element)column).AnchoredPosition.X) - ColumnWidth / 2 < half;
    }

    /// <summary>Clouds that move as one; the speed divides the duration.</summary>
    public readonly record struct CloudGroup(float Speed, Element TargetGroup, Vector2 From, Vector2 To);
}
