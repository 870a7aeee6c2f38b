namespace Sound;

/// <summary>
/// Every sound but the music. Pitched ones use the notes F G A C D, so that none clashes with a tune. Each recipe ends with its
/// loudness in LUFS: typing -31, clicks -25, small rewards -24, animals -21, big events up to -19.
/// </summary>
public static class Effects
{
    public static readonly Effect[] All =
    [
        .. InterfaceEffects.All,
        .. RewardEffects.All,
        .. ParkEffects.All,
        .. KitchenEffects.All,
        .. BoxEffects.All,
        .. Voices.Effects,
    ];
}
