using Engine;
using Vesk.Persistence;

namespace Vesk.Engage;

/// <summary>Something that is rewarded once, some time after its click. The flag is stored under each of the keys.</summary>
public abstract class Rewardable(params string[] keys) : Component
{
    [Inject] private readonly Preferences preferences = null!;

    private bool needReward;

    public bool IsRewarded
    {
        get => keys.Any(key => preferences.Get(key, false));
        set
        {
            foreach (var key in keys)
                preferences.Set(key, value);
        }
    }

    public virtual void OnClickLink() => needReward |= !IsRewarded;

    protected abstract void OnReward();

    protected void RewardIfDue()
    {
        if (!needReward || IsRewarded)
            return;
        needReward = false;
        OnReward();
        IsRewarded = true;
    }
}
