namespace Playhouse.Games.Boats;

/// <summary>All parts of which small boats are built.</summary>
internal enum PartName
{
    BodyBoat,
    BodyRaceBoat,
    BodySub,
    MastSail,
    MastCabine,
    MastWing,
    Flag,
    Police,
    Balloon,
    AllPropellerMain,
    PropellerMain,
    Wheel,
    None,
}
