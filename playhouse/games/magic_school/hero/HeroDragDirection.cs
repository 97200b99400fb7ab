namespace Playhouse.Games.MagicSchool;

/// <summary>Which way the raccoon is carried, as far as its leaning goes.</summary>
public enum HeroDragDirection
{
    Left = -1,
    Other = 0,
    Right = 1,
}
