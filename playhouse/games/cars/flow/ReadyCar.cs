using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Cars;

/// <summary>Brings a car with its driver, on its way to a place, when a scene that comes after the street is opened alone.</summary>
internal sealed class ReadyCar : Component
{
    private static readonly PerRun<(CarModel Car, RacePlace Place)?> _chosen = new();

    /// <summary>Names the car for the scene that opens next.</summary>
    public static void Choose(string car = "Taxi", string place = "Town") =>
        _chosen.Value = (CarTemplates.All.Single(model => model.Name == car), RacePlaces.All.Single(known => known.Name == place));

    protected override void OnWake()
    {
        if (_chosen.Value is var (car, place) && CarManager.instance!._carInMemory.Alive() == null)
            Bring(car, place);
        _chosen.Value = null;
    }

    private static void Bring(CarModel model, RacePlace place)
    {
        var memory = UserPreferences.Instance;
        memory.GarageName = model.World;
        memory.currentGameLocation = place.Finish;
        memory.currentGameLocationBackground = place.Background;

        var car = Make(model.Key, Scenes.Permanent.Root);
        CarData.instance!.Keep(car);
        // The driver wakes only in a car that is seen.
        car.Active = true;
        Make(CarWorld.Of(model.World).Driver, car.Child(ConstantsCars.Hero)!);
        car.Get<CarView>()!.isHeroLoaded = true;
        CarManager.instance!.SaveCar();
        car.Active = false;
    }

    /// <summary>Makes a template's object at once. It keeps its drawings, which the open scene gives up with its own.</summary>
    public static SceneObject Make(string key, SceneObject parent)
    {
        var template = Templates.Find(key)!;
        var made = template.Make(parent);
        Content.Load(template.ArtFolders).BoundTo(made);
        return made;
    }
}
