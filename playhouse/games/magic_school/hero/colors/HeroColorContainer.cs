namespace Playhouse.Games.MagicSchool;

/// <summary>A color for each part of the raccoon's body. A drawn part is light, and takes the color on.</summary>
public sealed class HeroColorContainer
{
    internal Color headColor = Color.White;
    internal Color headMaskColor = Color.White;
    internal Color muzzleColor = Color.White;
    internal Color noseColor = Color.White;
    internal Color noseBlickColor = Color.White;
    internal Color eyeOutlineColor = Color.White;
    internal Color eyeBlinkColor = Color.White;
    internal Color eyeLidColor = Color.White;
    internal Color earOutColor = Color.White;
    internal Color earInColor = Color.White;
    internal Color handColor = Color.White;
    internal Color tailColor = Color.White;
    internal Color tuftColor = Color.White;
    internal Color tuftTopColor = Color.White;
}
