/*
 * Leads an upgrade to the platform whose upgradeType equals its type: platforms are gathered on
 * waking and searched when DragableUpgrade.SetUp asks.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Where balloons, rockets and hats are stuck on the car.</summary>
public sealed class UpgradeDepartment : DepartmentBase
{
    private static readonly PerRun<UpgradeDepartment?> _instance = new();

    private List<UpgradePlatform> _upgradePlatforms = [];

    public static UpgradeDepartment? Instance => _instance.Value.Alive();

    protected override void OnWake()
    {
        _instance.Value = this;
        FindUpgradesPlatforms();
    }

    /// <summary>Upgrades find the car by its outline.</summary>
    public override void PrepareCar()
    {
        PaintDepartment.Instance?.magicPaint.Enabled = false;
        CarView.instance?.Get<PolygonCollider>()!.Enabled = true;
    }

    /// <summary>
    /// Null when no platform has that type; the upgrade then can't be taken, as its CanBeTaken asks
    /// for a platform.
    /// </summary>
    public UpgradePlatform? GetUpgradesPlatform(string upgradeType) =>
        _upgradePlatforms.Find(platform => platform.upgradeType == upgradeType);

    public void FindUpgradesPlatforms() => _upgradePlatforms = Scenes.FindAll<UpgradePlatform>(Search.All);
}
