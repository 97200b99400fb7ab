using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The keys of the boats' scenes.</summary>
internal static class BoatScenes
{
    public static readonly string Harbor = ConstantsBoat.GetScenePathByName(ConstantsBoat.SelectionScene);
    public static readonly string Boathouse = ConstantsBoat.GetScenePathByName(ConstantsBoat.GarageScene);
    public static readonly string Map = ConstantsBoat.GetScenePathByName(ConstantsBoat.MapScene);
    public static readonly string Sea = ConstantsBoat.GetScenePathByName(ConstantsBoat.BoatsScene);
}
