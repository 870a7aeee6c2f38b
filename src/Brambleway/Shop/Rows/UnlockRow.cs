using Engine;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Sells something once. It is locked until its user level, and shows a dot when that level is reached.</summary>
public abstract class UnlockRow<TId>(string name, TId id, Payment payment, UprightCard card)
    : ShopRow(name, payment, card.ExpectShortName())
    where TId : struct, Enum
{
    private readonly BramblewayNotificationDot notificationDot = new() { IsLeafDot = true, HideOnDiscover = true };

    [Inject] private readonly User.LevelPersistence userLevel = null!;
    [Inject] private readonly LevelContentsScriptableDictionary levelContents = null!;
    [Inject] private readonly Shop shop = null!;

    public TId Id => id;

    public override RowState State => (Owned.IsOwn(id), userLevel.Value < UnlockLevel) switch
    {
        (true, _) => RowState.Owned,
        (_, true) => RowState.Locked,
        _ => RowState.Open,
    };

    protected abstract EnumOwnPersistence<TId> Owned { get; }

    protected LevelContentsScriptableDictionary LevelContents => levelContents;

    protected abstract void ShowPicture();

    protected override void OnPaymentSuccess() => Owned.SetOwn(id);

    protected override void Created()
    {
        base.Created();
        ShowPicture();
        notificationDot.Parent = shop.TabOf(Card).Dot;
        Card.Add(notificationDot);
        Own(userLevel.ValueChangeAsObservable.Subscribe(change => OnLevelChange(change.To)));
    }

    private void OnLevelChange(int level)
    {
        if (level == UnlockLevel)
            notificationDot.Show();
        UpdateView();
    }
}
