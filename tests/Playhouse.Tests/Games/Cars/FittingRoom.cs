using Playhouse.Games.Cars;
using Playhouse.Games.Garage;
using Playhouse.Shell;
using LoadingScreen = Playhouse.Games.Cars.LoadingScreen;
using ScreenController = Playhouse.Games.Cars.ScreenController;

namespace Playhouse.Tests.Games.Cars;

/// <summary>A garage for wheels and upgrades alone, both within reach at once.</summary>
internal sealed class FittingRoom : SceneDefinition
{
    public const string Key = "Garage_Test";

    private const string Driver = "Cars/Driver";

    /// <param name="car">The key of the car that is there unless the child brings one. Empty for none.</param>
    /// <param name="driver">The key of his template.</param>
    public static GameModule Module(string car, string driver = Driver) => new()
    {
        Islands = [],
        Packs = ["cars", "garage"],
        Templates =
        [
            .. CarTemplates.AsTemplates, .. WheelTemplates.AsTemplates, .. SkiTemplates.AsTemplates, .. UpgradeTemplates.AsTemplates,
            new(Driver, () => new("Driver")),
        ],
        Scenes = [new(Key, () => new FittingRoom { _car = car, _driver = driver })],
    };

    private string _car = "";
    private string _driver = "";

    protected override IReadOnlyList<string> Packs => ["cars", "garage", "shared"];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        if (_car != "")
            root.Add("Car", new BringsCar { _key = _car });
        root.Add("Camera", new Camera());
        root.Add("Floor", at: (0, -4), new BoxCollider { Size = (30, 1) });
        root.Add("Garage", new GarageController { hero = new(_driver) }, new LoadingScreen());
        foreach (var department in (DepartmentBase[])[FittingCorner.MakeWheels(CarWorld.All[0]), FittingCorner.MakeUpgrades()])
        {
            root.Add(department.SceneObject);
            department.ActivateObjects();
        }
        // Out of the way of the wheels.
        root.Child("Upgrades")!.Transform.Position = (0, 7.2f);
    }

    private sealed class BringsCar : Component
    {
        internal string _key = "";

        protected override void OnWake()
        {
            if (CarManager.instance!._carInMemory.Alive() == null)
                CarData.instance!.Keep(Templates.Find(_key)!.MakeWithArt(Scenes.Permanent.Root));
        }
    }
}
