using Engine;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway;

/// <summary>Shows one item record in the park. It is pooled, so its state is reset when it is spawned.</summary>
public abstract class ItemGameObject<TId, TData, TSelf> : Editable
    where TId : struct, Enum
    where TData : ItemData<TId>, new()
    where TSelf : ItemGameObject<TId, TData, TSelf>
{
    protected const int InHandOrder = 9999;

    [Inject] private readonly Pools pools = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly BaseEditor baseEditor = null!;
    [Inject] private readonly BaseEditor.TabChangeSubject tabChangeSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject baseEditorTransitSubject = null!;

    /// <summary>True while the object is deselected where it stood: that is no placement.</summary>
    private bool isPutBack;

    public TData Data { get; set; } = null!;

    public TId Id => Data.Id;

    public int InstanceId => Data.InstanceId;

    /// <summary>The cell of the record. Writing it moves the object there.</summary>
    public Vector2Int WorldCellIndex
    {
        get => Data.WorldCellIndex;
        set
        {
            Data.WorldCellIndex = value;
            Translator.Translate(value);
        }
    }

    public Vector2Int TranslatorIsoCellIndex => isometric.ConvertToIsometricCell(TranslatorWorldCellIndex);

    public sealed override bool IsNew => !Model.Placed.ContainsKey(InstanceId);

    public sealed override bool IsMoved => TranslatorWorldCellIndex != Data.WorldCellIndex || IsFlipped != Data.IsFlipped;

    public sealed override bool CanReturn =>
        IsNew || !IsMoved || IsFree(Yard.WithoutEdges(Model.CalculateIsoBoundary(Id, Data.WorldCellIndex, Data.IsFlipped)));

    /// <summary>What the object shows now; its record follows when it is placed.</summary>
    public virtual bool IsFlipped { get => false; set { } }

    protected Pools Pools => pools;

    protected abstract ItemModel<TId, TData, TSelf> Model { get; }

    /// <summary>Binds a record, and goes to its place.</summary>
    public virtual void SetData(TData record)
    {
        Data = record;
        Model.Bind((TSelf)this);
        IsFlipped = record.IsFlipped;
        WorldCellIndex = record.WorldCellIndex;
    }

    /// <summary>Shows a record at a cell. One of the inventory stays there until the object is placed.</summary>
    public void ShowAt(TData record, Vector2Int worldCell, bool isFlipped = false)
    {
        record.WorldCellIndex = worldCell;
        record.IsFlipped = isFlipped;
        SetData(record);
    }

    /// <summary>Selects a piece that was just taken out. It is drawn in front of all others at once, before the next sorting pass.</summary>
    public virtual void TakeInHand()
    {
        ForceSelect();
        LockSpriteSorterUntilTranslate();
        SetSortingOrderAndZDepth(InHandOrder, TouchFrontZ);
    }

    /// <summary>Called by the pool when it hands the object out.</summary>
    public virtual void OnSpawned()
    {
        Object.StopTweens();
        Object.Scale = new(1);
        ResetColor();
        FollowTab(baseEditor.CurrentTab);
        IsMute = false;
        IsAimed = false;
        Sorter.IsLock = false;
        ZDepth = TouchSelectable.Object.Depth = 0;
    }

    /// <summary>Called by the pool when it has taken the object back.</summary>
    public virtual void OnDespawned() { }

    public override void Save() => Model.Save(Data);

    public override void Place()
    {
        if (IsNew || IsMoved)
            MakeRoom();

        // Another selected piece may be held over one that was not moved.
        if (IsNew || IsMoved ? IsPlacable() : CanStay())
        {
            Data.WorldCellIndex = TranslatorWorldCellIndex;
            Data.IsFlipped = IsFlipped;
            if (!isPutBack)
                Model.Place((TSelf)this);
            Save();
            Play(SoundId.Place, ignorePlaying: this is FurnitureGameObject);
            return;
        }
        if (IsNew)
            Despawn();
        else
            ReturnToRecordedCell();
        Play(SoundId.Negative, ignorePlaying: true);
    }

    public override void TakeBack()
    {
        if (IsNew)
            DropToOldBox();
        else if (IsMoved)
            SetData(Data);
    }

    public override void DropToOldBox()
    {
        Model.ReturnToInventory((TSelf)this);
        Save();
        Despawn();
    }

    public override void TranslateToNearCell() => WorldCellIndex = isometric.GetNearWorldCell(Object.WorldPosition);

    protected override void Created()
    {
        base.Created();
        Own(tabChangeSubject.Stream.Subscribe(FollowTab));
        Own(worldTransitSubject.Stream.Subscribe(_ => OnTransitWorld()));
        Own(baseEditorTransitSubject.Stream.Subscribe(_ => OnTransitBaseEditor()));
    }

    protected override void OnDeselectThis()
    {
        isPutBack = !IsNew && !IsMoved;
        base.OnDeselectThis();
        isPutBack = false;
    }

    /// <summary>Whether the object is faded while that tab of the editor is open.</summary>
    protected abstract bool IsFadedIn(EditorTab? tab);

    protected abstract void Despawn();

    /// <summary>Removes what gives way to the piece where it is to be placed.</summary>
    protected virtual void MakeRoom() { }

    protected virtual void OnTransitWorld()
    {
        if (IsLock)
            FadeIn(0);
        IsLock = false;
    }

    protected virtual void OnTransitBaseEditor() { }

    /// <summary>Fades or restores the item according to the editor's open tab.</summary>
    private void FollowTab(EditorTab? tab)
    {
        IsLock = IsFadedIn(tab);
        if (IsLock)
            FadeOut(0);
        else
            FadeIn(0);
    }

    /// <summary>Returns to the record's cell, or to the inventory if something else was put down there by now.</summary>
    private void ReturnToRecordedCell()
    {
        SetData(Data);
        if (!CanStay())
            DropToOldBox();
    }

    /// <summary>Plays one sound for items that are placed together.</summary>
    private void Play(string sound, bool ignorePlaying)
    {
        if (!IsMute)
            SoundPlayer.PlayOneShotEffect(sound, ignorePlaying: ignorePlaying);
    }
}
