namespace Playhouse.Games.Boats;

/// <summary>Who and what is on the way to some ports alone.</summary>
internal enum SeaGuest
{
    KetchupHamster,
    TreasureOctopus,
    PearlShell,
    DrummerCrab,
    BathingHedgehog,
    Waterspout,
}
