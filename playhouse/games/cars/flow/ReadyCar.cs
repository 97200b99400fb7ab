using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Cars;

/// <summary>Stands in for street and map when one of the later scenes is opened alone: brings the taxi with its driver, on its way to town.</summary>
internal sealed class ReadyCar : Component
{
    private static readonly PerRun<bool> _isChosen = new();

    /// <summary>For the scene that opens next.</summary>
    public static void Choose() => _isChosen.Value = true;

    protected override void OnWake()
    {
        if (_isChosen.Value && CarManager.instance!._carInMemory.Alive() == null)
            Bring();
        _isChosen.Value = false;
    }

    private static void Bring()
    {
        var memory = UserPreferences.Instance;
        memory.GarageName = IslandType.Standart;
        memory.currentGameLocation = Templates.Find("Cars/Finish/Town");
        memory.currentGameLocationBackground = Templates.Find("Cars/Background/Town");

        var car = Make("Cars/Taxi", Scenes.Permanent.Root)!;
        CarData.instance!.Keep(car);
        // The driver wakes only in a car that is seen.
        car.Active = true;
        car.Get<CarView>()!.isHeroLoaded = Make(DriverTemplates.Taxi, car.Child(ConstantsCars.Hero)!) != null;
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
