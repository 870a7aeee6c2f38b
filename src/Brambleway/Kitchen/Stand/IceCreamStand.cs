/*
 * Keeps the café's counter as a movable piece of the yard whose cell, skin and invited helpers
 * live in Preferences. Load shows the saved skin and moves the translator to the saved cell. A
 * move stays provisional while the translator's cell differs from WorldCellIndex: Place either
 * commits it through Save or sends the translator back, and TakeBack only sends it back. Skin
 * changes pass through ShowSkin, which swaps the sprite and publishes the skin, and both
 * invitations end in ShowHelpers, which decides who stands behind the counter.
 */
using Engine;
using Vesk.Event;
using Vesk.Isometric;
using Vesk.Persistence;
using Vesk.Serializable;
using Vesk.Util;
using static Vesk.Util.Util;

namespace Brambleway;

/// <summary>The counter of the café. It stands in the player's yard and can be moved, but not put away.</summary>
public sealed class IceCreamStand(SceneObject keeper, SceneObject penny, SceneObject leonard) : Editable
{
    /// <summary>
    /// These keys name saved records. With another key the old record is no longer found, and the
    /// stand falls back to its start cell, the green skin or no helpers.
    /// </summary>
    private const string CellKey = "IceCreamStandWorldCellIndex";
    private const string SkinKey = "IceCreamStandCurrentSkin";
    private const string PennyKey = "IsPennyInvited";
    private const string LeonardKey = "IsLeonardInvited";

    private static readonly Vector2Int StartWorldCellIndex = (-5, 3);

    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly SkinPersistence skinPersistence = null!;
    [Inject] private readonly IceCreamStandSkinScriptableDictionary skinDic = null!;
    [Inject] private readonly CurrentSkinChangeSubject currentSkinChangeSubject = null!;
    [Inject] private readonly Isometric isometric = null!;
    [Inject] private readonly EditGridTiles editGridTiles = null!;
    [Inject] private readonly BaseEditor.TabChangeSubject tabChangeSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    /// <summary>
    /// Null until first read. From then on this cache and the one below answer, so a value written
    /// straight to the preferences under the same key would go unseen.
    /// </summary>
    private Vector2Int? worldCellIndex;
    private Skin? currentSkin;

    /// <summary>The numbers are stored.</summary>
    [Stored("IceCreamStand+Skin")]
    public enum Skin
    {
        Green = 1,
        Blue,
        Pink,
        Purple,
    }

    /// <summary>A skin that the player does not own is ignored.</summary>
    public Skin CurrentSkin
    {
        // Ownership is checked only while the cache is empty. A missing record or a skin not owned
        // gives Green, which is cached but not written back.
        get => currentSkin ??= preferences.FindRecord<Skin>(SkinKey) is { } stored && skinPersistence.IsOwn(stored) ? stored : Skin.Green;
        set
        {
            if (!skinPersistence.IsOwn(value))
                return;
            // The cache is set before ShowSkin publishes, so a subscriber that reads CurrentSkin
            // or asks for the footprint already gets the new skin.
            currentSkin = value;
            preferences.Set(SkinKey, SerializeObjToString(value));
            ShowSkin(value);
        }
    }

    public bool IsPennyInvited => preferences.Get(PennyKey, false);

    public bool IsLeonardInvited => preferences.Get(LeonardKey, false);

    public override bool IsMoved => TranslatorWorldCellIndex != WorldCellIndex;

    /// <summary>Where it was last put down. Writing it moves the stand there.</summary>
    public Vector2Int WorldCellIndex
    {
        get => worldCellIndex ??= preferences.FindRecord<Vector2Int>(CellKey) ?? StartWorldCellIndex;
        set
        {
            worldCellIndex = value;
            Translator.Translate(value);
            preferences.Set(CellKey, SerializeObjToString(value));
        }
    }

    /// <summary>Opaque, since <see cref="FadedInEditor"/> fades it together with the furniture.</summary>
    protected override byte FadedAlpha => byte.MaxValue;

    private ItemSprites Sprites => field ??= Object.Get<ItemSprites>();

    /// <summary>
    /// Depth comes first and width second. The size is read from the current skin's drawing at each
    /// call, so the footprint changes with the skin.
    /// </summary>
    private Vector2Int Size => new(skinDic.Get(CurrentSkin).Drawing.Depth, skinDic.Get(CurrentSkin).Drawing.Width);

    /// <summary>Takes its saved skin and place.</summary>
    public void Load()
    {
        // Goes round the setters, so loading writes nothing back to the preferences.
        ShowSkin(CurrentSkin);
        Translator.Translate(WorldCellIndex);
    }

    public void InvitePenny() => Invite(PennyKey);

    public void InviteLeonard() => Invite(LeonardKey);

    /// <summary>The footprint at a world cell, in isometric cells.</summary>
    public Area CalculateIsoBoundary(Vector2Int worldCell) =>
        CalculateIsoBoundaryAt(isometric.ConvertToIsometricCell(worldCell));

    /// <summary>The footprint at an isometric cell.</summary>
    public Area CalculateIsoBoundaryAt(Vector2Int isometricCell) => Isometric.FootprintAt(isometricCell, Size);

    /// <summary>Has the pieces saved too: one that has made room for the stand would return there after a crash.</summary>
    public override void Save()
    {
        // The setter updates the cache and the preference; its Translate call goes to the cell
        // where the translator already is.
        WorldCellIndex = TranslatorWorldCellIndex;
        stores.SaveSoon();
    }

    public override void Place()
    {
        // Asked once, before anything moves: the answer also picks the sound below, when the
        // translator may already be back on its old cell.
        var isPlacable = IsPlacable();
        if (isPlacable)
            Save();
        else
            Translator.Translate(WorldCellIndex);
        if (!IsMute)
            SoundPlayer.PlayOneShotEffect(isPlacable ? SoundId.Place : SoundId.Cancel);
    }

    public override void TakeBack()
    {
        if (IsMoved)
            Translator.Translate(WorldCellIndex);
    }

    public override void SetSortingOrderAndZDepth(int order, float z)
    {
        base.SetSortingOrderAndZDepth(order, z);
        // The sprites have a sorting group of their own, so the order has to be handed to it as
        // well as to the base class.
        Sprites.Group.Get<SortingGroup>().Order = order;
    }

    protected override void Created()
    {
        base.Created();
        // The fence and tile tabs fade the stand, and any other tab brings it back. A world
        // transit also brings it back, whichever tab was last open.
        Own(tabChangeSubject.Stream.Subscribe(tab => Fade(tab is FenceTab or TileTab)));
        Own(worldTransitSubject.Stream.Subscribe(_ => Fade(false)));
    }

    protected override void FirstFrame()
    {
        base.FirstFrame();
        Sprites.IsTaken = true;
        ShowHelpers();
    }

    protected override void OnSelectThis()
    {
        base.OnSelectThis();
        // A selection outside the base editor gets no grid tiles and no placement check.
        if (SubScene.Current != SubScene.Scene.BaseEditor)
            return;
        editGridTiles.Place(Object, isometric.ConvertToIsometricCell(TranslatorWorldCellIndex), Size);
        CheckPlacable();
    }

    protected override void OnDeselectThis()
    {
        base.OnDeselectThis();
        editGridTiles.RemoveAll(Object);
    }

    private void ShowSkin(Skin skin)
    {
        var value = skinDic.Get(skin);
        Sprites.Change(new(Stage.SpriteCache, value.Key, value.Drawing));
        currentSkinChangeSubject.Publish(skin);
    }

    private void Invite(string key)
    {
        preferences.Set(key, true);
        ShowHelpers();
    }

    private void ShowHelpers()
    {
        // Both helpers can be present together. The keeper shows only while neither is invited, so
        // the counter is not left empty.
        penny.Active = IsPennyInvited;
        leonard.Active = IsLeonardInvited;
        keeper.Active = !IsPennyInvited && !IsLeonardInvited;
    }

    private void Fade(bool isFaded)
    {
        // IsLock doubles as the record of the faded state, so a repeated state starts no new fade.
        // Going from the fence tab to the tile tab, for example, changes nothing.
        if (isFaded == IsLock)
            return;
        IsLock = isFaded;
        if (isFaded)
            FadeOut(0);
        else
            FadeIn(0);
    }

    public sealed class SkinPersistence() : EnumOwnPersistence<Skin>("IceCreamStandSkin");

    /// <summary>The stand shows another skin; also published when it is loaded.</summary>
    public sealed class CurrentSkinChangeSubject : Subject<Skin>;
}
