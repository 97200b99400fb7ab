using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>Names by which the cars' scenes, objects and tags find each other.</summary>
public static class ConstantsCars
{
    public const string CarDefault = "19_GreenZolta";
    public const string GameName = "Cars";
    public const string FrontWheelName = "FrontWheel";
    public const string MiddleFrontWheelName = "MiddleFrontWheel";
    public const string MiddleRearWheelName = "MiddleRearWheel";
    public const string RearWheelName = "RearWheel";
    public const string Car = "Car";
    public const string Cars = "Dazi2";
    public const string CarConnect = "CarConnect";
    public const string Hero = "Hero";
    public const string Upgrades = "Upgrades";
    public const string Rear = "Rear";
    public const string Front = "Front";
    public const string DragPoint = "DragPoint";
    public const string Road = "Road";
    public const string Wheel = "Wheel";
    public const string Stickers = "Stickers";
    public const string FlyingObject = "FlyingObject";

    /// <summary>How a part of a car answers a finger: a state of its animator, and the trigger that leads there.</summary>
    public const string Tap = "Tap";

    public const string Ballon = "Ballon";
    public const string Track = "Track";
    public const string Tracks = "Tracks";
    public const string RaceScene = "Race";
    public const string LoadScene = "LoadScene";
    public const string LoadingScreen = "LoadingScreen";
    public const string CityScene = "City";
    public const string XmasScene = "City_Xmas";
    public const string HalloweenScene = "City_Halloween";
    public const string OutDoorScene = "OutDoor";
    public const string MapScene = "Map";
    public const string GarageScene = "Garage";
    public const string GarageStandardScene = "Garage_Standart";
    public const string GarageScenePrefix = "Garage_";

    private const string Folder = "Scenes/Cars/";

    /// <summary>The key of a scene.</summary>
    public static string GetScenePathByName(string name) => Folder + name;

    /// <summary>The key of a scene that has a plainer twin for devices with little memory.</summary>
    public static string GetSceneWithQualityPathByName(string name) => Folder + name + QualitySetter.Quality;

    public static string GetPathToGameScenes() => Folder;

    /// <summary>The key of a world's garage. A world without one, as in a damaged file, has the first one's.</summary>
    public static string GetGaragePath(IslandType world)
    {
        var path = GetScenePathByName(GarageScenePrefix + world);
        return Scenes.Registered.Any(entry => entry.Key == path) ? path : GetScenePathByName(GarageStandardScene);
    }
}
