namespace Playhouse.Games.Boats;

/// <summary>Sorting orders at sea. Boats are between <see cref="BoathouseRoom"/> and <see cref="Water"/>.</summary>
internal static class SeaSortingOrders
{
    public const int Sky = -41;
    public const int Stars = -40;
    public const int Clouds = -39;

    /// <summary>The sun and the moon: both keep their faces free.</summary>
    public const int Sun = -38;
    public const int FarCoast = -37;
    public const int Flying = -36;
    public const int Horizon = -35;
    public const int MiddleCoast = -34;
    public const int Town = -30;
    public const int BackWater = -29;
    public const int Ridge = -28;
    public const int SandRise = -27;
    public const int NearCoast = -26;
    public const int Dunes = -25;
    public const int Floor = -24;
    public const int Shallows = -23;
    public const int Finds = -22;
    public const int Light = -21;
    public const int FireFlies = -21;

    /// <summary>All islands, on the horizon and also when one is open.</summary>
    public const int Islands = -20;
    public const int IslandProps = -19;
    public const int IslandFriends = -18;
    public const int IslandBirds = -17;

    /// <summary>Who swims below the water, and what lies there to be touched.</summary>
    public const int DeepAnimals = -15;
    public const int Weather = -11;
    public const int Quay = -10;
    public const int BoathouseRoom = -9;

    // What floats, behind the boats.
    public const int Whale = -9;
    public const int Floats = -8;
    public const int Gulls = -7;
    public const int BoathouseDoor = -6;

    /// <summary>What boats sail into.</summary>
    public const int BeforeBoats = -3;
    public const int Water = 0;
}
