using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Builds the departments for wheels and upgrades, with their platforms along the bottom.</summary>
internal static class FittingCorner
{
    /// <summary>The height of the wheels' platforms: so low that no wheel on them touches those of the car.</summary>
    private const float WheelHeight = -5;

    private const float WheelDistance = 1.95f;

    private const float UpgradeHeight = -4.75f;

    private const float UpgradeDistance = 5.6f;

    /// <summary>Each wheel has a small stand of its own. For a car on skis, several have the same kind.</summary>
    public static WheelDepartment MakeWheels(CarWorld world)
    {
        var department = new WheelDepartment();
        var platforms = new SceneObject("Wheels", department).Add("Platforms");
        var keys = WheelTemplates.KeysFor(world).ToArray();
        var skis = SkiTemplates.AsTemplates.Select(ski => ski.Key).ToArray();
        platforms.Add(new SkiingOrWheelLoader
        {
            loadObjects =
            [
                .. keys.Select((key, i) =>
                    new Loader(AddStand((i - (keys.Length - 1) / 2f) * WheelDistance), key, skis[i % skis.Length])),
            ],
        });
        return Finish(department, platforms);

        SceneObject AddStand(float x) => platforms.AddStand("Platform", at: (x, WheelHeight), new WheelPlatform(), "stand-small");
    }

    public static UpgradeDepartment MakeUpgrades()
    {
        var department = new UpgradeDepartment();
        var platforms = new SceneObject("Upgrades", department).Add("Platforms");
        foreach (var (i, (type, upgrades)) in UpgradeTemplates.Platforms.Index())
            platforms.AddStand("Platform", at: ((i - 1) * UpgradeDistance, UpgradeHeight), new UpgradePlatform
            {
                mainPath = UpgradeTemplates.Path,
                upgradeType = type.ToString(),
                upgradesAttachingBehavior = type,
                upgradesKeys = Array.ConvertAll(upgrades, static upgrade => upgrade.Name),
            });
        return Finish(department, platforms);
    }

    private static T Finish<T>(T department, SceneObject platforms) where T : DepartmentBase
    {
        platforms.Active = false;
        department.departMentObjects = [platforms];
        return department;
    }
}
