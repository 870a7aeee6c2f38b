namespace Sound;

/// <summary>
/// Every sound but the music. Pitched ones use the notes F G A C D, so that none clashes with a tune. Each recipe ends with its
/// loudness in LUFS: typing -26, clicks -20, small rewards -19, animals -16, big events up to -14.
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
