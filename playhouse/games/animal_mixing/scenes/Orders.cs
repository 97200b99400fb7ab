namespace Playhouse.Games.AnimalMixing;

/// <summary>What lies over what. Things in their places keep below 40, so that those on offer can be lifted over them.</summary>
internal static class Orders
{
    public const int Backdrop = -20;
    public const int Clouds = -15;
    public const int Shadows = -5;
    public const int Bubbles = 45;
    public const int Bursts = 200;
    public const int Celebration = 210;
    public const int Hand = 300;
    public const int FingerGlow = 310;
}
