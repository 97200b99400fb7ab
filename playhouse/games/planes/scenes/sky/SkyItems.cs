namespace Playhouse.Games.Planes;

/// <summary>All that comes before the plane, to be hit, eaten and flown through.</summary>
internal static class SkyItems
{
    // Heights of the camera at which other things begin to come.
    private const float High = 33;
    private const float Space = 62;

    /// <summary>The height of the road after the first take-off.</summary>
    private const float Ground = PlaneBuilder.Road + ConstantsPlanes.roadNewPositionY;


    /// <summary>Together with the way to the next one, something comes every two seconds, and after a boost every three.</summary>
    private const float Interval = 0.5f;

    /// <summary>In space, where moon, planets and pictures of stars are seen too, something comes only every three seconds.</summary>
    private const float SpaceInterval = 1.2f;

    /// <summary>There nothing comes nearer than this to what is there.</summary>
    private const float SpaceRoom = 12;

    /// <summary>Each of them once.</summary>
    public static IEnumerable<SpawnItem> All => [.. Low, .. Middle, .. Top];

    /// <returns>What holds them.</returns>
    public static SceneObject AddTo(SceneObject root, SceneObject camera)
    {
        var things = root.Add("Sky things");
        PuffField.AddTo(root);
        AddSpawner("Low things", (float.MinValue, High), Interval,
            [.. Low, .. Encounters.In(DefaultPlane.World).Select(static friend => friend.Item)]);
        AddSpawner("High things", (High, Space), Interval, [.. Middle]);
        AddSpawner("Space things", (Space, float.MaxValue), SpaceInterval, [.. Top, StarPictures.Friend.Item with { room = 16 }])
            ._minSpawnRadius = SpaceRoom;
        return things;

        Spawner AddSpawner(string name, Vector2 heights, float interval, List<SpawnItem> items) => root.Add(name).Add(new Spawner
        {
            _camera = camera,
            _spawnContainer = things,
            _spawnItems = items,
            cameraYMin = heights.X,
            cameraYMax = heights.Y,
            _ground = Ground,
            _highest = PlaneBehaviour.Ceiling,
            spawnInterval = interval,
        });
    }

    private static IEnumerable<SpawnItem> Low =>
    [
        Toys.Balloons, Toys.Kite, Toys.Bear, Toys.Whirligig, Fruit.Apple, Fruit.Melon, Heaps.Blocks, Rings.Turbo, Cameras.Winged,
        Paints.Red, Bags.Hearts,
    ];

    private static IEnumerable<SpawnItem> Middle =>
    [
        Toys.Drum, Toys.Bells, Toys.PaperPlane, Heaps.Bubbles, Rings.Hoops, Rings.Turbo, Fruit.Melon, Paints.Blue, Paints.Rainbow,
    ];

    private static IEnumerable<SpawnItem> Top =>
    [
        Heaps.Stones, Fruit.Cheese, Rings.SpaceTurbo, Cameras.Mole, Toys.Drum, Paints.Rainbow, Bags.Planets,
        new(new Template("Shooting star", ShootingStar.Make)),
        Asteroids.Field.Item with { isEncounter = false }, Asteroids.Falling.Item with { isEncounter = false },
    ];
}
