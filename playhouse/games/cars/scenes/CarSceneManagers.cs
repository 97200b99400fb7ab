using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Adds the managers with which every scene of the cars begins.</summary>
internal static class CarSceneManagers
{
    private static readonly Template _template = new("Managers", Make);

    /// <summary>
    /// The managers that outlive the cars' scenes, unless an earlier scene has made them. In a scene that is opened alone they bring a car.
    /// </summary>
    public static void AddManagers(this SceneObject root)
    {
        root.Add("Managers' maker", new ManagersController { globalManagersTemplate = _template });
        root.Add("Screen", new ScreenController());
        root.Add("Ready car", new DefaultCar());
    }

    private static SceneObject Make() => new("Managers",
        new CarManager(), new CarData(), new ScenesManager(), new ResourcesManager(), new SoundsPlayer())
    { Tag = ManagersController.Tag };
}
