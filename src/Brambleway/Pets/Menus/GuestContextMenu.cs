using Engine;
using Vesk.Event;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The menu of the selected animal, with its name over the buttons.</summary>
public abstract class GuestContextMenu<TGuest> : ContextMenu
    where TGuest : Component
{
    [Inject] private readonly ContextMenus contextMenus = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly DeselectSubject deselectSubject = null!;
    [Inject] private readonly Language.SelectedLanguageChangeSubject languageChangeSubject = null!;

    /// <summary>Null while no animal is selected.</summary>
    protected TGuest? Selected { get; private set; }

    private bool IsInWorld => subScene.Current == SubScene.Scene.World;

    /// <summary>The animal of a selected object, if it is of this menu's kind and not busy.</summary>
    protected abstract TGuest? FindGuest(SceneObject selected);

    protected abstract void Introduce(TGuest guest, GuestTag tag);

    protected override void Created()
    {
        base.Created();
        Own(selectSubject.Stream.Where(_ => IsInWorld).Subscribe(selected => OnSelect(selected.Obj)));
        Own(deselectSubject.Stream.Where(_ => IsInWorld).Subscribe(_ => Selected = null));
        Own(languageChangeSubject.Stream.Subscribe(_ => UpdateTag()));
    }

    protected void UpdateTag()
    {
        if (Selected != null)
            Introduce(Selected, (GuestTag)Object.Find("Container/GuestTag"));
    }

    private void OnSelect(SceneObject selected)
    {
        if (FindGuest(selected) is not { } guest)
            return;
        Selected = guest;
        UpdateTag();
        contextMenus.CurrentMenu = this;
    }
}
