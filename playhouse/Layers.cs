namespace Playhouse;

/// <summary>The layers that all games share.</summary>
internal static class Layers
{
    public const int Default = 0;

    /// <summary>What lets night fall over the fair, and isn't part of that picture.</summary>
    public const int Nightfall = 4;

    /// <summary>Pages of a book that curl, as pictures over the page below.</summary>
    public const int TurningPages = 5;

    /// <summary>What is played with at the planes' building sites, while the plane is away.</summary>
    public const int SkyGames = 6;

    /// <summary>What hangs in the planes' sky and feels the plane and fingers, and nothing else.</summary>
    public const int SkyToys = 7;

    /// <summary>Stars, flocks and others in the planes' sky that feel the plane, and nothing else.</summary>
    public const int SkyLife = 8;

    /// <summary>What a book opens over a page, such as its games.</summary>
    public const int Popup = 9;

    /// <summary>What a book shows over all its pages.</summary>
    public const int HUD = 10;

    /// <summary>What a book shows over the things that lie over its pages.</summary>
    public const int HUDPopup = 11;

    /// <summary>What lies in a boat.</summary>
    public const int BackgroundTouch = 16;

    // Drifting shapes and their holes meet the walls around them, and never each other.
    public const int Shapes = 18;
    public const int ShapeHoles = 19;
    public const int ShapeWalls = 20;

    /// <summary>The guests of the café, whom dishes look for.</summary>
    public const int Guests = 21;

    /// <summary>What pepper reaches besides the guests.</summary>
    public const int Seasoned = 22;

    /// <summary>What sauces and sprinkles fall on.</summary>
    public const int Pancakes = 23;

    /// <summary>What fingers take along on the boats' sea.</summary>
    public const int Draggables = 24;

    public const int RubberToys = 25;

    /// <summary>Small things on the water, which boats sail past.</summary>
    public const int Floats = 26;

    /// <summary>What floats in the boats' sea and comes on board. Boats sail through it.</summary>
    public const int LooseThings = 27;

    /// <summary>The plane that the child flies.</summary>
    public const int Planes = 28;

    /// <summary>What a plane meets in the sky, and no finger.</summary>
    public const int SkyThings = 29;

    /// <summary>The road, and what looks for it below a plane.</summary>
    public const int Runway = 30;

    /// <summary>Feels fingers, and nothing else.</summary>
    public const int FarTouch = 31;

    private static readonly string[] _sorting =
    [
        "BackgroundTouch", "Default", "Middle_1", "Middle_2", "FlyingObjects", "FollowingCharacters", "FlyingCharacters", "Vehicle",
        "OverVehicle", "ForegroundObjects", "Popup",
    ];

    private static readonly (int Layer, string Name)[] _objects =
    [
        (Nightfall, "Nightfall"), (TurningPages, "Turning pages"), (SkyGames, "Sky games"), (SkyToys, "Sky toys"),
        (SkyLife, "Sky life"), (Popup, "Popup"), (HUD, "HUD"), (HUDPopup, "HUDPopup"),
        (12, "Ground"), (13, "Water"), (14, "Cars"), (15, "Upgrades"), (BackgroundTouch, "BackgroundTouch"), (17, "Photo"),
        (Shapes, "Shapes"), (ShapeHoles, "Shape holes"), (ShapeWalls, "Shape walls"), (Guests, "Guests"), (Seasoned, "Seasoned"),
        (Pancakes, "Pancakes"), (Draggables, "Draggables"), (RubberToys, "Rubber toys"), (Floats, "Floats"), (LooseThings, "Loose things"),
        (Planes, "Planes"), (SkyThings, "Sky things"), (Runway, "Runway"), (FarTouch, "Far touch"),
    ];

    private static readonly (int Layer, int Other)[] _apart =
    [
        (Default, SkyThings),
        (Shapes, Shapes), (ShapeHoles, ShapeHoles), (Shapes, ShapeHoles),
        (Floats, Draggables), (Floats, RubberToys), (Floats, LooseThings), (LooseThings, Draggables),
    ];

    /// <summary>Layers that collide with one other layer, or with none.</summary>
    private static readonly (int Layer, int? Partner)[] _selective =
        [(SkyGames, SkyGames), (SkyToys, Planes), (SkyLife, Planes), (Runway, Runway), (FarTouch, null)];

    public static void Define()
    {
        SortingLayers.Define(_sorting);
        foreach (var (layer, name) in _objects)
            ObjectLayers.Name(layer, name);
        foreach (var (layer, other) in _apart)
            LayerCollisions.Disable(layer, other);
        foreach (var (layer, partner) in _selective)
            for (var other = 0; other <= FarTouch; other++)
                if (other != partner)
                    LayerCollisions.Disable(layer, other);
    }
}
