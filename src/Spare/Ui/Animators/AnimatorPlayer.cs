using Engine;

namespace Brambleway;

/// <summary>Plays a state of its object's animator; pausing plays another state, or freezes the pose if none is set.</summary>
public sealed class AnimatorPlayer(string playStateName, string? stopStateName = null) : Playable
{
    private Animator animator = null!;

    public override void Play()
    {
        animator.On = true;
        if (animator.IsEnabled)
            animator.Play(playStateName);
    }

    public override void Pause()
    {
        if (stopStateName == null)
            animator.On = false;
        else if (animator.IsEnabled)
            animator.Play(stopStateName);
    }

    public override void Stop() { }

    protected override void Created() => animator = Object.Get<Animator>();
}
