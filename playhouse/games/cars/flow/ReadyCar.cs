using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Cars;

/// <summary>Stands in for street and map when one of the later scenes is opened alone: brings a car with its driver, on its way to town.</summary>
internal sealed class ReadyCar : Component
{
    private static readonly PerRun<CarModel?> _chosen = new();

    /// <summary>For the scene that opens next.</summary>
    public static void Choose(string car = "Taxi") => _chosen.Value = CarTemplates.All.Single(model => model.Name == car);

    protected override void OnWake()
    {
        if (_chosen.Value is { } model && CarManager.instance!._carInMemory.Alive() == null)
            Bring(model);
        _chosen.Value = null;
    }

    private static void Bring(CarModel model)
    {
        var memory = UserPreferences.Instance;
        memory.GarageName = model.World;
        memory.currentGameLocation = Templates.Find("Cars/Finish/Town");
        memory.currentGameLocationBackground = Templates.Find("Cars/Background/Town");

        var car = Make(model.Key, Scenes.Permanent.Root)!;
        CarData.instance!.Keep(car);
        // The driver wakes only in a car that is seen.
        car.Active = true;
        car.Get<CarView>()!.isHeroLoaded = Make(DriverTemplates.For(model.World), car.Child(ConstantsCars.Hero)!) != null;
        CarManager.instance!.SaveCar();
        car.Active = false;
    }

    private static SceneObject? Make(string key, SceneObject parent)
    {
        if (Templates.Find(key) is not { } template)
            return null;
        var made = template.Make(parent);
        // The scene that opens gives up these drawings with its own.
        Content.Load(template.ArtFolders).BoundTo(made);
        return made;
    }
}
