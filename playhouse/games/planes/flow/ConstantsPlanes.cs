namespace Playhouse.Games.Planes;

/// <summary>Names by which the planes' scenes, objects and tags find each other.</summary>
public static class ConstantsPlanes
{
    public const string idle = "Idle";

    public const string planesGarageScene = "PaintingGarageIndoorPlanes";
    public const string splashScene = "SplashPlanes";
    public const string loadingScreenScene = "TransitionScene";
    public const string mainMenuScene = "MainMenu";

    /// <summary>The scene of the flight.</summary>
    public const string planesScene = "Planes";

    /// <summary>The scene of the airfield, on which a plane is chosen.</summary>
    public const string outdoorScene = "OutDoor";
    public const string mapScene = "Map";
    public const string garageScene = planesGarageScene;

    /// <summary>The tag of the plane's collider.</summary>
    public const string player = "Player";

    /// <summary>The tag of the collider on the pilot's face.</summary>
    public const string playerFace = "RaccoonFace";

    /// <summary>The tag of the plane's painted body.</summary>
    public const string bodySpriteTag = "PlaneSprite";
    public const string planeTag = player;
    public const string locationTag = "Location";
    public const string roadTag = "Road";

    /// <summary>The tag of the surface behind the sky that feels the finger which steers.</summary>
    public const string farRaycastPlane = "FarRaycastPlane";
    public const string stop = "Stop";
    public const string garage = "Garage";
    public const string rocketGameBody = "Body";

    public const string layerDefault = "Default";
    public const string layerForegroundObjects = "ForegroundObjects";
    public const string layerFlyingObjects = "FlyingObjects";
    public const string layerFollowingCharacters = "FollowingCharacters";
    public const string layerFlyingCharacters = "FlyingCharacters";
    public const string layerOverVehicle = "OverVehicle";
    public const string layerMiddle_1 = "Middle_1";
    public const string layerMiddle_2 = "Middle_2";

    public const string triggerHit = "Hit";
    public const string pepperTrigger = "pepperTrigger";
    public const string pepperStateName = "PepperReact";
    public const string triggerEat = "Eat";

    public const int MaxEarnedStickersAmount = 3;

    /// <summary>How much lower road, hangar and plane are after the first take-off.</summary>
    public const float roadNewPositionY = -1.2f;

    /// <summary>The numbers of the landings that earn a sticker.</summary>
    public static readonly int[] TrackForSticker = [1, 5, 10];

    private const string Folder = "planes/";

    /// <summary>The key by which a scene is loaded.</summary>
    internal static string KeyOf(string scene) => Folder + scene;
}
