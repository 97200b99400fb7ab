namespace Playhouse.Games.MagicSchool;

/// <summary>The school's rooms.</summary>
public enum SceneName
{
    /// <summary>No room has come yet.</summary>
    Splash = 0,

    /// <summary>The hall, from which doors lead to all others.</summary>
    Menu = 1,
    Dressing = 2,
    FlightOnBroom = 3,
    Crystals = 4,
    Potions = 5,
    MagicWands = 6,
    Transition = 7,
}
