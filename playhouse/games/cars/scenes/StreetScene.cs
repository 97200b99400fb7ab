using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Cars;

/// <summary>A street along which the cars stand to be chosen.</summary>
internal sealed class StreetScene : SceneDefinition
{
    /// <summary>From one car to the next, in pixels.</summary>
    private const float Distance = 1250;

    /// <summary>The one that the child sees first has neighbors on both sides.</summary>
    private static readonly string[] _row =
        ["Snail", "Digger", "Aquarium", "TigerTruck", "Taxi", "FireEngine", "Ghost", "Mixer", "FrogTruck", "SkiCar"];

    private const int First = 4;

    /// <summary>Each with its share of the row's way.</summary>
    private static readonly (string Drawing, Vector2 At, float Share)[] _layers =
    [
        ("street-sky", (-9, 0), 0.1f),
        ("street-houses", (0, 1), 0.45f),
        ("street-road", (0, -3.75f), 1),
    ];

    /// <summary>The length of the row in units, from the first car to the last.</summary>
    private static float RowLength => Distance * (_row.Length - 1) / Screen.PixelsPerUnit;

    private static IEnumerable<CarModel> Cars => _row.Select(name => CarTemplates.All.Single(model => model.Name == name));

    /// <summary>The cars' own come with what the scene takes of them.</summary>
    protected override IReadOnlyList<string> ArtFolders => ["cars/street"];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        root.Add("Street", new OutDoorManager());
        var camera = root.Add("Camera", new Camera()).Get<Camera>()!;
        root.AddMusic("Music", "cars-street").PlayOnEnable = true;

        var row = root.AddVehicleRow(camera, Distance, _row.Length, First);
        row.AddMemory();
        foreach (var (i, car) in Cars.Index())
            row.Content!.SceneObject.Add(StreetCar.Make(car, way: Distance * i, row));
        var animator = row.SceneObject.Add(new CarsListAnimator { carsListRect = row });
        row.Moved.Add(_ => animator.OnScrollValueChange());

        AddLayers(root, row);
        root.AddHints(row, "cars", invitation: "say-choose-car", Cars.Select(car => $"say-{car.Drawing}"));
    }

    private static void AddLayers(SceneObject root, ScrollView row)
    {
        var layers = root.Add("Layers", new SortingGroup { Order = SortingOrders.Backdrop });
        foreach (var (drawing, at, share) in _layers)
            layers.AddRowLayer(drawing, at, way: RowLength * share);
        layers.Child("street-sky")!
            .Add("Sun", at: (6, 3.7f), new SpriteRenderer { Sprite = Art("street-sun") }, new CircleCollider { Radius = 0.8f })
            .WithTouchReaction(Movements.Squash, "sparkle");
        // The row lies over it.
        row.SceneObject.Add(new TouchForwarder());
        Transform[] places = [.. layers.Transform.Children];
        var follower = layers.Add(new StreetLayers
        {
            _row = row.Content!,
            _layers = [.. places.Zip(_layers, (place, layer) => (place, layer.Share))],
        });
        row.Moved.Add(_ => follower.Follow());
        var loader = layers.Add(new PositionLoader { parentPosition = layers.Transform, parallaxPosition = places });
        foreach (var car in row.SceneObject.GetAllBelow<CarListItem>())
            car._chosen.Add(loader.SaveParallaxObjPos);
    }
}
