namespace Playhouse.Games.MagicSchool;

/// <summary>The games in which elements are earned. Their names begin the elements' unique names, and so are stored.</summary>
public enum GameType
{
    Potions = 0,
    Crystals = 1,
    MagicWand = 2,
    Food = 3,
}
