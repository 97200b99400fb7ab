namespace Playhouse.Games.Boats;

/// <summary>The ports by the names of their templates.</summary>
public enum PortNameEnum
{
    PortDino = 0,
    PortNorway = 1,
    PortPirate = 2,
    PortSeaport = 3,
    PortWizard = 4,
    None = 5,
}
