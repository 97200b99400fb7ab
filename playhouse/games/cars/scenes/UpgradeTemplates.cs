using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>What can be stuck on a car, by the platforms that offer it.</summary>
internal static class UpgradeTemplates
{
    public const string Path = $"{ConstantsCars.GameName}/Upgrades/";

    /// <summary>The scale of an upgrade on its platform, which is smaller than on the car.</summary>
    private const float SizeOnPlatform = 0.7f;

    /// <summary>The least width and height that a finger finds, in units.</summary>
    private const float Fingertip = 1.2f;

    /// <summary>How far below the finger its lower end hangs: so the finger holds it by its middle.</summary>
    private const float HeldBelow = -0.8f;

    /// <summary>The order of an upgrade: above the car's windows and wheels.</summary>
    private const int Order = 12;

    /// <summary>Each upgrade by its name, with what builds it of its drawing.</summary>
    public static (UpgradesAttachingBehavior Type, (string Name, Func<string, SceneObject> Make)[] Upgrades)[] Platforms { get; } =
    [
        (UpgradesAttachingBehavior.Balloon,
        [
            ("balloon-red", BalloonOnString.Make),
            ("balloon-star", BalloonOnString.MakeStar),
            ("balloon-fish", BalloonOnString.MakeFish),
            ("lantern-rod", LanternRod.Make),
        ]),
        (UpgradesAttachingBehavior.Default,
        [
            ("rocket-red", FlamingRocket.Make),
            ("rocket-blue", FlamingRocket.Make),
            ("parachute", ParachuteBag.Make),
            ("dragon", LittleDragon.Make),
        ]),
        (UpgradesAttachingBehavior.Disposable,
        [
            ("crown", Headgear.MakeCrown),
            ("horn", Headgear.MakeHorn),
            ("propeller", Headgear.MakePropeller),
            ("toy-box", ToyBox.Make),
        ]),
    ];

    public static IEnumerable<GameTemplate> AsTemplates =>
        from platform in Platforms
        from upgrade in platform.Upgrades
        select new GameTemplate($"{Path}{platform.Type}/{upgrade.Name}", () => Make(upgrade.Name, upgrade.Make))
        {
            ArtFolders = ["cars/upgrades", "shared/particles"],
        };

    private static SceneObject Make(string name, Func<string, SceneObject> make)
    {
        var upgrade = make($"cars/upgrade-{name}");
        var isBalloon = upgrade.Get<BalloonScript>() != null;
        upgrade.Tag = isBalloon ? ConstantsCars.Ballon : "";
        upgrade.Add(new SortingGroup { Order = Order });
        upgrade.Add(TouchArea(upgrade));
        (upgrade.Get<Sound>() ?? upgrade.Add(new Sound())).clip = Content.Sound("cars/upgrade-on");
        upgrade.Add(new TouchReaction { _sound = Content.Sound("pick-up") });
        // A drawing's origin is where it touches the car.
        upgrade.Add(new DragableUpgrade
        {
            attachPoint = upgrade.Transform,
            garageSize = isBalloon ? 1 : SizeOnPlatform,
            yOffset = HeldBelow,
            isBalloon = isBalloon,
        });
        return upgrade;
    }

    /// <summary>All that is seen of it while it rests.</summary>
    private static BoxCollider TouchArea(SceneObject upgrade)
    {
        var seen = upgrade.PictureBounds();
        return new BoxCollider
        {
            Size = Vector2.Max(seen.Size, Vector2.One * (Fingertip / SizeOnPlatform)),
            Offset = seen.Center,
            IsTrigger = true,
        };
    }
}
