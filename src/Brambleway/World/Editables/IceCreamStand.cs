/*
 * Keeps the café's stand at a cell that survives restarts and lets the player move it in the base
 * editor. Dragging changes only the translator's cell, while the remembered cell changes when the
 * stand is placed. Place compares the two worlds by asking whether the present cell is free: then
 * Save stores it, otherwise Load moves the stand back. Selecting lays marks under the footprint,
 * and deselecting places the stand through the base class before they are removed.
 */
using System.Runtime.Serialization;
using Engine;
using Vesk.Isometric;
using Vesk.Persistence;
using Vesk.Serializable;
using Vesk.Test;
using static Vesk.Util.Util;

namespace Brambleway;

/// <summary>The counter of the café. It stands in the player's yard and can be moved, but not put away.</summary>
public sealed class IceCreamStand : Editable
{
    private const string CellKey = "IceCreamStandWorldCellIndex";

    private static readonly Vector2Int StartWorldCellIndex = (-5, 3);

    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly PrefsOptimizer optimizer = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly EditGridTiles editGridTiles = null!;
    [Inject] private readonly BaseEditor.TabChangeSubject tabChangeSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    /// <summary>
    /// Null until the first read of the property, which then keeps either the stored cell or the
    /// start cell.
    /// </summary>
    private Vector2Int? worldCellIndex;
    private SortingGroup sortingGroup = null!;

    /// <summary>Where it was last put down. Writing it moves the stand there.</summary>
    public Vector2Int WorldCellIndex
    {
        get => worldCellIndex ??= Read() ?? StartWorldCellIndex;
        set
        {
            // Set before the move, because Translate publishes an event whose subscribers may read
            // this property.
            worldCellIndex = value;
            Translator.Translate(value);
            preferences.Set(CellKey, SerializeObjToString(value));
        }
    }

    private static Vector2Int Size => new(Art.Stands.Green.Depth, Art.Stands.Green.Width);

    /// <summary>Takes its saved place.</summary>
    public void Load() => Translator.Translate(WorldCellIndex);

    /// <summary>The footprint at a world cell, in isometric cells.</summary>
    public Area CalculateIsoBoundary(Vector2Int worldCell) =>
        CalculateIsoBoundaryAt(isometric.ConvertToIsometricCell(worldCell));

    /// <summary>The footprint at an isometric cell.</summary>
    public Area CalculateIsoBoundaryAt(Vector2Int isometricCell) => Isometric.FootprintAt(isometricCell, Size);

    public override void Save()
    {
        WorldCellIndex = TranslatorWorldCellIndex;
        optimizer.Save();
    }

    public override void Place()
    {
        // Asked before Save or Load, since both move the stand, and the sound depends on the
        // answer. Dragged from (-5, 3) to a blocked (-2, 3), it goes back to (-5, 3) with the
        // cancel sound.
        var isPlacable = IsPlacable();
        if (isPlacable)
            Save();
        else
            Load();
        if (!IsMute)
            SoundPlayer.PlayOneShotEffect(isPlacable ? SoundId.Place : SoundId.Cancel);
    }

    public override void SetSortingOrderAndZDepth(int order, float z)
    {
        base.SetSortingOrderAndZDepth(order, z);
        // Applied to a selected stand too, whereas the base method leaves the depth of its touch
        // object alone then.
        sortingGroup.Order = order;
    }

    protected override void Created()
    {
        base.Created();
        sortingGroup = Object.Find("SortingGroup").Get<SortingGroup>();
        Own(tabChangeSubject.Stream.Subscribe(tab => Fade(tab is FenceTab or TileTab)));
        Own(worldTransitSubject.Stream.Subscribe(_ => Fade(false)));
    }

    protected override void OnSelectThis()
    {
        base.OnSelectThis();
        if (SubScene.Current != SubScene.Scene.BaseEditor)
            return;
        // Colouring reaches only marks that already hang below the stand, so they are laid before
        // the check.
        editGridTiles.Place(Object, isometric.ConvertToIsometricCell(TranslatorWorldCellIndex), Size);
        CheckPlacable();
    }

    protected override void OnDeselectThis()
    {
        base.OnDeselectThis();
        editGridTiles.RemoveAll(Object);
    }

    private void Fade(bool isFaded)
    {
        // IsLock doubles as the memory of the faded state, so going from the fence tab to the tile
        // tab changes nothing.
        if (isFaded == IsLock)
            return;
        IsLock = isFaded;
        if (isFaded)
            FadeOut(0);
        else
            FadeIn(0);
    }

    private Vector2Int? Read()
    {
        try
        {
            return DeserializeStringSerializedToObj<Vector2Int?>(preferences.Get(CellKey, ""));
        }
        catch (Exception exception) when (exception is FormatException or SerializationException or InvalidCastException)
        {
            // Null makes the property fall back to the start cell, so an unreadable record is
            // logged once and stays stored until the next Save.
            Logger.Error($"The place of the stand cannot be read: {exception.Message}", nameof(IceCreamStand));
            return null;
        }
    }
}
