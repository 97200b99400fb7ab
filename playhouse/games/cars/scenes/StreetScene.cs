using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>A street along which the cars stand to be chosen.</summary>
internal sealed class StreetScene : SceneDefinition
{
    /// <summary>In pixels, from car to car.</summary>
    private const float Distance = 1250;

    /// <summary>The one that the child sees first has neighbours on both sides.</summary>
    private static readonly string[] _row =
        ["Snail", "Digger", "Aquarium", "TigerTruck", "Taxi", "FireEngine", "Ghost", "Mixer", "FrogTruck", "SkiCar"];

    private const int First = 4;

    /// <summary>Each with the length of one piece, in units, and its share of the row's way.</summary>
    private static readonly (string Drawing, Vector2 At, float Piece, float Share)[] _layers =
    [
        ("street-sky", (-9, 0), 19.2f, 0.1f),
        ("street-houses", (0, 1), 24, 0.45f),
        ("street-road", (0, -3.75f), 19.2f, 1),
    ];

    private const float ScreenWidth = Screen.Width / Screen.PixelsPerUnit;

    /// <summary>From the first car to the last.</summary>
    private static float RowLength => Distance * (_row.Length - 1) / Screen.PixelsPerUnit;

    private static IEnumerable<CarModel> Cars => _row.Select(name => CarTemplates.All.Single(model => model.Name == name));

    /// <summary>The cars' own come with what the scene takes of them.</summary>
    protected override IReadOnlyList<string> ArtFolders => ["cars/street"];

    protected override void Build(SceneObject root)
    {
        var isFromMenu = GlobalSceneManager.Instance.PreviousSceneName == GlobalSceneManager.Menu;
        root.AddManagers();
        root.Add("Street", new OutDoorManager());
        var camera = root.Add("Camera", new Camera()).Get<Camera>()!;
        root.AddMusic("Music", "cars-street").PlayOnEnable = true;

        var row = AddRow(root.Add("Row", new Canvas { Camera = camera }));
        AddLayers(root, row);
        AddVoice(root, row, isFromMenu);
        root.Add("Hint", new StreetHint { _hand = root.AddHand(), _row = row });
        root.Add(isFromMenu ? GameFrame.Make() : GameFrame.MakeInner()).Add(new CornerRest());
    }

    private static ScrollView AddRow(SceneObject canvas)
    {
        var row = new ScrollView { Vertical = false, RestsOnChild = true, PassingSpeed = 2500 };
        var view = canvas.Add("Cars", LayoutRect.Fill(), row);
        var content = view.Add("Content", new LayoutRect
        {
            LowerAnchor = (0, 0),
            UpperAnchor = (0, 1),
            Pivot = (0, 0.5f),
            AnchoredPosition = (-Distance * First, 0),
            ExtraSize = (Distance * (_row.Length - 1) + Screen.Width, 0),
        });
        row.Content = content.Rect;
        var memory = view.Add(new ContentPositionSaver { _scrollRect = row, _contentTransform = content.Rect });
        foreach (var (i, car) in Cars.Index())
            content.Add(StreetCar.Make(car, x: Screen.Width / 2 + Distance * i, row, memory));

        var animator = view.Add(new CarsListAnimator { carsListRect = row });
        row.Moved.Add(_ => animator.OnScrollValueChange());
        row.Moved.Add(_ => memory.OnScrollChange());
        return row;
    }

    private static void AddVoice(SceneObject root, ScrollView row, bool isFromMenu)
    {
        // A child who comes back from a garage knows what game it is.
        var narrator = isFromMenu
            ? root.AddNarrator("cars", (SpeechType.IntroductionStart, ["say-cars"]), (SpeechType.IntroductionEnd, ["say-choose-car"]))
            : root.AddNarrator("cars", (SpeechType.IntroductionStart, ["say-choose-car"]));
        var announcer = new CarAnnouncer
        {
            _narrator = narrator,
            _invites = isFromMenu,
            _names = [.. Cars.Select(car => $"say-{car.Drawing}")],
        };
        root.Add("Announcer", announcer);
        row.ChildChosen.Add(announcer.Announce);
    }

    private static void AddLayers(SceneObject root, ScrollView row)
    {
        var layers = root.Add("Layers", new SortingGroup { Order = Orders.Backdrop });
        foreach (var (drawing, at, piece, share) in _layers)
        {
            var picture = Art(drawing);
            // From one piece before the picture to as far as a row goes that is pulled beyond its end.
            var pairs = (int)MathF.Ceiling((RowLength * share + 3 * ScreenWidth) / piece / 2) + 1;
            layers.Add(drawing).Add("Picture", at: at + (piece * (pairs - 1), 0), new SpriteRenderer
            {
                Sprite = picture,
                Mode = SpriteMode.Tiled,
                Size = (piece * pairs * 2, picture.Shape.Height),
            });
        }
        layers.Child("street-sky")!.Add("Sun", at: (6, 3.7f), new SpriteRenderer { Sprite = Art("street-sun") }, new CircleCollider { Radius = 0.8f })
            .Ticklish(Movements.Squash, "sparkle");
        // The row lies over it.
        row.SceneObject.Add(new TouchesThrough());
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
