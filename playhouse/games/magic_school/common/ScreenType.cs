namespace Playhouse.Games.MagicSchool;

/// <summary>Shapes of the picture for which the panel and the flight have measures.</summary>
public enum ScreenType
{
    Type4x3 = 0,
    Type16x9 = 1,
    Type19_5x9 = 2,
}
