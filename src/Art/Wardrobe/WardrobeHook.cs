/*
 * Plain alternatives without behaviour; Hanger, being 0, is the default value.
 */
namespace Art;

public enum WardrobeHook
{
    Hanger,
    Peg,
    Bar,
}
