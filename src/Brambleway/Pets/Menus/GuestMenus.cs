/*
 * Builds one element tree for pets and one for wild animals, and keeps no state of its own. Both
 * go through Menu, which puts the given context menu component on the root and lays out a tray, a
 * GuestTag and the row of buttons. The behaviour comes from the components passed in, one action
 * for each button.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The trees of the two menus that a tap on an animal opens.</summary>
public static class GuestMenus
{
    public const float ButtonSize = 136;

    private const float ButtonPitch = 240;

    /// <summary>
    /// All four buttons carry the tutorial marker, whereas the wildlife menu marks only its profile
    /// button.
    /// </summary>
    public static Element ForPets() => Menu(
        new PetIdleContextMenu(),
        NotInTutorials(Button(new PetIdleProfileButton(), Icons.Album, Tone.Sand, Language.Id.Profile)),
        NotInTutorials(Button(new PetIdleChangeCostumeButton(), Icons.Costume, Theme.Unique, Language.Id.Costume)),
        NotInTutorials(FlyerButton.Build(new PetFlyerButton())),
        NotInTutorials(Order(new PetTakingOrderButton())));

    public static Element ForWildlife() => Menu(
        new WildlifeIdleContextMenu(),
        NotInTutorials(Button(new WildlifeIdleProfileButton(), Icons.Album, Tone.Sand, Language.Id.Profile)),
        FlyerButton.Build(new WildlifeFlyerButton()),
        Order(new WildlifeTakingOrderButton()));

    /// <summary>
    /// The root is named after the menu's runtime type, so renaming that class renames the element
    /// too. The tray gets its width from the number of buttons passed, here once and for all: 960 +
    /// Gaps.XL for four, 720 + Gaps.XL for three.
    /// </summary>
    private static Layers Menu(ContextMenu menu, params Element[] buttons) => new(menu.GetType().Name)
    {
        AnchorMin = new(0, 0),
        AnchorMax = new(1, 0),
        SizeDelta = new(0, 156),
        Components = [menu],
        Children =
        [
            new Layers("Container")
            {
                Children =
                [
                    Tray(buttons.Length),
                    new GuestTag { Pin = new(.5f, 1, 0, 124) },
                    new Row("Buttons") { Gap = ButtonPitch - ButtonSize, Inset = new(0, 26, 0, -26), Children = buttons },
                ],
            },
        ],
    };

    /// <summary>Sets the buttons apart from those of the HUD on either side, and keeps a near miss from closing the menu.</summary>
    private static Drawing Tray(int buttons) =>
        new("GuestTray", buttons * ButtonPitch + Gaps.XL, 356, (pen, box) => pen.Slab(box, 56, Tone.Sand.Light(.55f), 9, 4.5f, .3f))
        {
            Pin = new(.5f, .5f, 0, -24),
            Components = [new HitArea()],
        };

    /// <summary>
    /// Changes the button it is given and returns the same one, so that the call can be nested in
    /// the argument list.
    /// </summary>
    private static RoundButton NotInTutorials(RoundButton button)
    {
        button.Add(new IgnoredInTutorials());
        return button;
    }

    private static RoundButton Order(Component action) => Button(action, Icons.IceCream, Theme.Pay, Language.Id.TakeOrder);

    /// <summary>
    /// The action's type name becomes the button's name, which keeps the names within one menu
    /// apart.
    /// </summary>
    private static RoundButton Button(Component action, Action<Pen> icon, SKColor color, Language.Id words) =>
        new(action.GetType().Name, icon, color, ButtonSize) { Caption = words.Text(), IsOnPaper = true, Components = [action] };
}
