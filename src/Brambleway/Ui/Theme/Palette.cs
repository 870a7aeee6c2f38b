/*
 * Maps string ids to colours in one table, filled when the class is initialised and then offered
 * for reading only. Many entries take a Theme colour, some lightened or made translucent, so a
 * change there shows here too. Others are fixed in the table itself.
 */
using Art;
using SkiaSharp;

namespace Brambleway;

/// <summary>Colours that game objects look up by id; screens use those of the <see cref="Theme"/>.</summary>
public static class Palette
{
    /// <summary>
    /// Must stay above the table: static fields are initialised in textual order, and further down
    /// it would still be transparent when the table copies it.
    /// </summary>
    private static readonly SKColor Unknown = Theme.Off.Shade(.25f);

    /// <summary>
    /// Ids must match to the letter, case included, and the indexer throws for an absent one. If an
    /// id is entered twice, the later colour silently wins.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, SKColor> InGame = new Dictionary<string, SKColor>
    {
        ["selected"] = Tone.Hex("FFF9E6"),
        ["noteditable"] = Tone.Hex("FF8F8F"),

        // Still clear enough to lay a path or a fence to what stands there.
        ["focus_out"] = SKColors.White.WithAlpha(158),
        ["gird_tile_editable"] = Tone.Hex("1FC79A"),
        ["gird_tile_not_editable"] = Theme.News,
        ["measuring_normal"] = Theme.Paper,
        ["measuring_positive"] = Theme.Pay,
        ["measuring_negative"] = Theme.News,
        ["handle_touch_mark_normal"] = Theme.Paper,
        ["handle_touch_mark_positive"] = Theme.Pay,
        ["handle_touch_mark_negative"] = Theme.News,
        ["touch_guide_normal"] = SKColors.White.Opacity(.7f),
        ["touch_guide_on_bg"] = Theme.Dusk.Opacity(.7f),
        ["slot_rare_reflection_frame"] = Theme.Rare,
        ["slot_rare_reflection"] = Theme.Rare.Light(.45f),
        ["slot_unique_reflection_frame"] = Theme.Unique,
        ["slot_unique_reflection"] = Theme.Unique.Light(.45f),
        ["catalog_element_bg_own"] = Theme.Paper,
        ["catalog_element_bg_not_own"] = Theme.Paper,
        ["catalog_element_silhouette_question"] = Theme.Shape.Light(.5f).Opacity(.75f),
        ["catalog_element_silhouette_lock"] = Theme.Shape,
        ["animal_friend_element_bg_own"] = Theme.Paper,
        ["animal_friend_element_bg_not_own"] = Theme.Hollow,
        ["animal_friend_element_silhouette_question"] = Unknown,
        ["editable_element_bg_own"] = Theme.Paper,
        ["editable_element_bg_not_own"] = Theme.Hollow,
        ["editable_element_silhouette_question"] = Theme.Shape,
        ["animal_friend_element_silhouette_lock"] = Unknown,
    };
}
