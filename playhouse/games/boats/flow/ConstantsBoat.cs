using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Names by which the boats' scenes, objects and tags find each other.</summary>
public static class ConstantsBoat
{
    public const string BoatsScene = "Boats";
    public const string SelectionScene = "BoatsSelectionMenu";
    public const string MapScene = "Map";
    public const string GarageScene = "GarageBoats";

    public const string boatTag = "Boat";
    public const string objectsDownTag = "ObjectsDown";
    public const string objectsTag = "Objects";
    public const string sandTag = "Sand";
    public const string shipSideTag = "ShipSide";
    public const string miniBoatTag = "MiniBoat";
    public const string defaultLayer = "Default";
    public const string helicopterExit = "HelicopterExit";
    public const string islandArea = "IslandArea";
    public const string cranGameHook = "Hook";
    public const string cranGameBox = "Box";
    public const string cranGameBoxDestroyer = "BoxDestroyer";
    public const string cranGamePlatform = "Platform Ship";
    public const string fishingHookTrigger = "HookTrigger";
    public const string lockObject = "Lock";

    /// <summary>Ends the name of the port at the end of the way.</summary>
    public const string finishPort_postfix = "_finish";
    public const string frontWater = "Frontwater";
    public const string backWater = "Backwater";
    public const string portSeaport = nameof(PortNameEnum.PortSeaport);
    public const string portNorway = nameof(PortNameEnum.PortNorway);
    public const string portDino = nameof(PortNameEnum.PortDino);
    public const string portPirate = nameof(PortNameEnum.PortPirate);
    public const string portWizard = nameof(PortNameEnum.PortWizard);

    /// <summary>The object that is the hero's mouth.</summary>
    public const string eatTrigger = "EatTrigger";

    /// <summary>The boat's sorting order while a door hides it.</summary>
    public const int behindDoorOrder = -7;

    /// <summary>The boat's sorting order on the open sea, and in the garage.</summary>
    public const int onSceneOrder = -5;

    /// <summary>The names of all ports.</summary>
    public static readonly string[] Ports = [.. Enum.GetNames<PortNameEnum>().Except([nameof(PortNameEnum.None)])];

    /// <summary>The islands' games that have scenes of their own.</summary>
    public static readonly string[] miniGamesNames = ["Crane", "IslandPinata", "IslandFishing", "Trampoline"];

    /// <summary>The key of a scene.</summary>
    public static string GetScenePathByName(string name) => GetPathToGameScenes() + name;

    public static string GetPathToGameScenes() => SceneTransition.BoatsFolder;
}
