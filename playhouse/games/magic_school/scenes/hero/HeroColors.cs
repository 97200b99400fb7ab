namespace Playhouse.Games.MagicSchool;

/// <summary>The colors that the raccoon can have. A part's own tones are darker than these, which are those of its lightest fur.</summary>
internal static class HeroColors
{
    public static HeroColorContainer Default { get; } = new()
    {
        headColor = Color.Parse("#bcc6d4"),
        headMaskColor = Color.Parse("#8a6a72"),
        muzzleColor = Color.Parse("#fff6e3"),
        noseColor = Color.Parse("#3b2a33"),
        noseBlickColor = Color.White,
        eyeOutlineColor = Color.Parse("#3b2a33"),
        eyeBlinkColor = Color.White,
        eyeLidColor = Color.Parse("#735661"),
        earOutColor = Color.Parse("#a9b4c4"),
        earInColor = Color.Parse("#fff6e3"),
        handColor = Color.Parse("#775961"),
        tailColor = Color.Parse("#a9b4c4"),
        tuftColor = Color.Parse("#9e8f99"),
        tuftTopColor = Color.Parse("#9e8f99"),
    };

    /// <summary>All sooty, but for its eyes.</summary>
    public static HeroColorContainer Black { get; } = Of(
        fur: "#615a68", mask: "#38323d", muzzle: "#8b828f", dark: "#29222c", paws: "#4d4552", tuft: "#423b47", tip: "#2f2934");

    /// <summary>The color of sooty clothes, whose drawing still shows.</summary>
    public static Color Soot { get; } = Color.Parse("#5b5262");

    /// <summary>The color of sooty sleeves, pants and shoes.</summary>
    public static Color SootyLimbs { get; } = Color.Parse("#3d3745");

    /// <summary>Candy, mint, a night sky, a sunset, blueberries.</summary>
    public static HeroColorContainer[] Random { get; } =
    [
        Of(fur: "#ffb8d0", mask: "#d65f9b", muzzle: "#fff4f2", dark: "#7a2c58", paws: "#ff8ab4", tuft: "#8fdcf5", tip: "#fff0a0"),
        Of(fur: "#b4f5dc", mask: "#3a9f8c", muzzle: "#fffbe0", dark: "#1f4f52", paws: "#4fc0a8", tuft: "#ffd34e", tip: "#ff9d4d"),
        Of(fur: "#7f8cf0", mask: "#3b3f8f", muzzle: "#dfe3ff", dark: "#23254f", paws: "#5a5fc8", tuft: "#ffe27a", tip: "#fffbe0"),
        Of(fur: "#ffbe6b", mask: "#d8505c", muzzle: "#fff1cf", dark: "#6b2440", paws: "#e8657a", tuft: "#a45ab8", tip: "#ff8fb0"),
        Of(fur: "#d4bdff", mask: "#7d5fc0", muzzle: "#fff6ff", dark: "#3f2a6b", paws: "#a07ae0", tuft: "#ff9fc6", tip: "#b8f0dd"),
    ];

    private static HeroColorContainer Of(string fur, string mask, string muzzle, string dark, string paws, string tuft, string tip) => new()
    {
        headColor = Color.Parse(fur),
        headMaskColor = Color.Parse(mask),
        muzzleColor = Color.Parse(muzzle),
        noseColor = Color.Parse(dark),
        eyeOutlineColor = Color.Parse(dark),
        eyeLidColor = Color.Parse(fur),
        earOutColor = Color.Parse(fur),
        earInColor = Color.Parse(muzzle),
        handColor = Color.Parse(paws),
        tailColor = Color.Parse(fur),
        tuftColor = Color.Parse(tuft),
        tuftTopColor = Color.Parse(tip),
    };
}
