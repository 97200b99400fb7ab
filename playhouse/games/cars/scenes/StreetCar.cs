using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>Builds a car of the street on its platform, with the lamp and the flowers beside it.</summary>
internal static class StreetCar
{
    /// <summary>The line on which the wheels stand, in pixels from the middle of the picture.</summary>
    private const float Floor = -350;

    /// <summary>From the middle of a platform to the line on which the wheels stand.</summary>
    private const float PlatformHeight = 15;

    private static readonly Clip _bend = new("bend", 1, Clip.Turn("Ornament", (0, 9), (0.5f, 0), (1, -9)));

    private static readonly AnimatorMachine _bender = new()
    {
        Parameters = [Parameter.Bool("IsMoved"), Parameter.Float("Bend", 0.5f)],
        States = [new("bend", _bend) { TimeParameter = "Bend" }],
    };

    private static readonly Curve _swing = Curve.Through((0, 0.5f), (0.25f, 0.95f), (0.55f, 0.3f), (0.8f, 0.6f), (1, 0.5f));

    /// <param name="way">How far it stands from the first car, in pixels.</param>
    public static SceneObject Make(CarModel model, float way, ScrollView row)
    {
        var cell = new SceneObject(model.Name, VehicleRow.Place(way, (1100, 660)));

        var feedback = new CarPressFeedback { _call = Content.Sound(model.Call) };
        var item = new CarListItem
        {
            _type = model.World,
            sceneName = ConstantsCars.GetGaragePath(model.World),
            car = model.Key,
            _contentPositionSaver = row.Get<ContentPositionSaver>()!,
            _farewellTime = 0.9f,
        };
        item._chosen.Add(feedback.Greet);
        var place = cell.Add("Place", LayoutRect.At(Alignment.Center, (0, -20), (1060, 660)),
            new PointerArea(), new Button { Clicked = new SceneEvent(item.OnClick) }, item, feedback);
        place.Add("Platform", LayoutRect.At(Alignment.Center, (0, Floor - PlatformHeight + 20)),
            new Image { Sprite = Content.Art(CarWorld.Of(model.World).Platform), TakesPointers = false });
        AddCar(place, model);

        AddOrnament(cell, "lamp", "bell", at: (-650, -320), row);
        AddOrnament(cell, "flower-tub", "rustle", at: (690, -470), row);
        return cell;
    }

    private static void AddCar(SceneObject place, CarModel model)
    {
        var stand = place.Add("Stand", at: (0, Floor + 20));
        stand.Transform.Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        stand.Add("Floor", at: (0, -0.5f), new BoxCollider { Size = (10.4f, 1) });

        var car = Templates.Find(model.Key)!.MakeAsleep();
        var drive = car.Get<CarWheel>()!;
        drive.Enabled = false;
        // Light on soft springs, so that a swipe is seen to rock it.
        var body = car.Get<Body>()!;
        (body.Mass, body.Inertia) = (8, 10);
        foreach (var joint in drive.wheels)
        {
            joint.Suspension = new(Frequency: 2.5f, Damping: 0.2f);
            // Only the row turns them.
            joint.Connected!.Frozen = BodyAxes.Rotation;
        }
        // Wherever it is touched, it is chosen.
        foreach (var part in car.GetAllBelow<IPointerHandler>().OfType<Component>())
            part.Enabled = false;
        foreach (var smoke in car.GetAllBelow<ParticleEmitter>())
            smoke.SceneObject.Active = false;
        stand.Add(car, at: (-MiddleOf(car), -drive.LowestPoint()));
    }

    /// <summary>The middle of all that is seen of it: it may pull something.</summary>
    private static float MiddleOf(SceneObject car) => car.PictureBounds().Center.X;

    /// <summary>Something beside the car that sways as the row moves, and when it is touched.</summary>
    private static void AddOrnament(SceneObject cell, string drawing, string sound, Vector2 at, ScrollView row)
    {
        var bend = new SwipeBendSelection { _scrollRect = row, _easingCurve = _swing };
        var root = cell.Add(drawing, at, new Animator(_bender), bend);
        root.Transform.Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        root.Add("Ornament",
            new SpriteRenderer { Sprite = Content.Art(drawing) },
            new TouchReaction { _reaction = () => bend.Swing(Chance.Half() ? 1 : -1), _sound = Content.Sound(sound), _volume = 0.6f });
    }
}
