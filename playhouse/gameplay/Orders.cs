namespace Playhouse.Gameplay;

/// <summary>What lies over what. A game's own things keep between <see cref="Shadows"/> and <see cref="Bursts"/>.</summary>
public static class Orders
{
    public const int Backdrop = -20;
    public const int Clouds = -15;
    public const int Shadows = -5;
    public const int Bursts = 200;
    public const int Celebration = 210;
    public const int Hand = 300;
    public const int FingerGlow = 310;
}
