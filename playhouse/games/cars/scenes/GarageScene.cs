using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The workshop of one world of cars. The car stands on a conveyor belt, and the departments come by.</summary>
internal sealed class GarageScene(CarWorld world) : SceneDefinition
{
    /// <summary>The height on which the car's wheels stand.</summary>
    private const float Floor = -3.5f;

    protected override IReadOnlyList<string> Packs => [.. base.Packs, "garage"];

    /// <summary>Wheels and upgrades are made while the scene is open.</summary>
    protected override IReadOnlyList<string> ArtFolders => ["cars/wheels", "cars/upgrades", "shared/particles"];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        root.Add("Camera", new Camera());
        root.AddMusic("Music", "garage/garage-tune").PlayOnEnable = true;

        var workshop = new Workshop(root, world, floor: Floor);
        root.Add("Floor", at: (0, Floor - 0.5f), new BoxCollider { Size = (40, 1) });

        root.Add(GarageBubbles.Make(), at: (0, -3));

        var paint = PaintCorner.Make();
        paint.paintCarMesh.Add(new PaintTouchFilter { _answers = Answers });
        var loader = new SceneLoader();
        paint.SceneObject.Find("spray")!.Get<TouchReaction>()!._reaction += () => loader.TapSpray(ScenesManager.instance!.CurrentSceneName);
        var navigation = new UIGarage();
        root.AddNavigation(navigation, "cars/race-button", workshop.Conveyor,
            paint, StickerCorner.Make(ConstantsCars.Car), FittingCorner.MakeWheels(world), FittingCorner.MakeUpgrades());
        navigation.raceButton.Add(new BtnSound { clickSound = Sound("engine-rev") });
        root.Add("Garage",
            new GarageController { hero = new(world.Driver) },
            new LoadingScreen { hideContent = [navigation.SceneObject] });

        root.AddGarageHints(navigation, new WorkshopHint(), narrator: "cars-garage",
            lines: ["say-paint", "say-stickers", "say-wheels", "say-upgrades"]);
        root.Add(GameFrame.MakeStepBack(navigation.GoOutDoor)).Add(loader);
    }

    /// <summary>The driver, an aerial, and whatever knows how to take a tap.</summary>
    private static bool Answers(SceneObject part) => part.GetAbove<HeroAnimation>() != null || part.Get<AntennaBody>() != null
        || part.GetAbove<Animator>()?.Has(ConstantsCars.Tap) == true;
}
