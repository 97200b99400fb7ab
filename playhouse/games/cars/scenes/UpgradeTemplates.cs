using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>What can be stuck on a car, by the platforms that offer it.</summary>
internal static class UpgradeTemplates
{
    public const string Path = $"{ConstantsCars.GameName}/Upgrades/";

    /// <summary>On its platform an upgrade is smaller than on the car.</summary>
    private const float SizeOnPlatform = 0.7f;

    /// <summary>The least width and height that a finger finds, in units.</summary>
    private const float Fingertip = 1.2f;

    /// <summary>Its lower end hangs below the finger, which holds it by its middle.</summary>
    private const float HeldBelow = -0.8f;

    /// <summary>Above the car's windows and wheels.</summary>
    private const int Order = 12;

    public static IReadOnlyList<(UpgradesAttachingBehavior Type, string[] Names)> Platforms =>
    [
        (UpgradesAttachingBehavior.Balloon, ["balloon-red", "balloon-star", "balloon-fish"]),
        (UpgradesAttachingBehavior.Default, ["rocket-red", "rocket-blue", "parachute"]),
        (UpgradesAttachingBehavior.Disposable, ["crown", "horn", "propeller"]),
    ];

    public static IEnumerable<GameTemplate> AsTemplates =>
        from platform in Platforms
        from name in platform.Names
        let isBalloon = platform.Type == UpgradesAttachingBehavior.Balloon
        select new GameTemplate($"{Path}{platform.Type}/{name}", () => Make(name, isBalloon)) { ArtFolders = ["cars/upgrades"] };

    private static SceneObject Make(string name, bool isBalloon)
    {
        var upgrade = Content.Figure($"cars/upgrade-{name}");
        upgrade.Tag = isBalloon ? ConstantsCars.Ballon : "";
        upgrade.Add(new SortingGroup { Order = Order });
        var area = upgrade.Add(new BoxCollider { IsTrigger = true });
        area.Size = Vector2.Max(area.Size, Vector2.One * (Fingertip / SizeOnPlatform));
        upgrade.Add(new Sound { clip = Content.Sound("cars/upgrade-on") });
        upgrade.Add(new Tickles { _sound = Content.Sound("pick-up") });
        // A drawing's origin is where it touches the car.
        upgrade.Add(new DragableUpgrade
        {
            attachPoint = upgrade.Transform,
            garageSize = SizeOnPlatform,
            yOffset = HeldBelow,
            isBalloon = isBalloon,
        });
        return upgrade;
    }
}
