using Brambleway;

namespace Vesk.Localize;

public static class FontSizeLocalizing
{
    private const float NoSize = -1;

    /// <summary>Derives one language's font size from another's. Does nothing unless both have an entry.</summary>
    public static void SetFontSize(this Localizer<float> sizes, SystemLanguage from, SystemLanguage to, float rate)
    {
        var (source, target) = (sizes.IndexOf(from), sizes.IndexOf(to));
        if (source >= 0 && target >= 0 && sizes.Values[source].Value != NoSize)
            sizes.Values[target].Value = sizes.Values[source].Value * rate;
    }
}
