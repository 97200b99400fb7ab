namespace Playhouse.Games.MagicSchool;

/// <summary>The colours that the raccoon can have. A part's own tones are darker than these, which are those of its lightest fur.</summary>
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
}
