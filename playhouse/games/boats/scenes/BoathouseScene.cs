using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The boathouse, in which the boat is painted and gets its stickers.</summary>
internal sealed class BoathouseScene : SceneDefinition
{
    private static readonly StickerSheet[] _stickers =
    [
        StickerSheet.Of("Animals", "boats", "whale", "octopus", "crab", "starfish", "seahorse"),
        StickerSheet.Of("Ship", "boats", "anchor", "wheel", "lifebuoy", "compass", "bell"),
        StickerSheet.Of("Treasures", "boats", "pearl", "chest", "parrot", "wave", "mermaid-tail"),
    ];

    protected override IReadOnlyList<string> Packs => [.. base.Packs, "garage"];

    protected override IReadOnlyList<string> ArtFolders => ["boats/workshop", "boats/stickers", "shared/particles"];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        root.Add("Camera", new Camera());
        root.AddMusic("Music", "garage/garage-tune").PlayOnEnable = true;
        var slipway = new Slipway(root);
        root.Add(DockFrog.Make(), at: (7, GarageRoom.Line));

        var navigation = new UIGarage { _mapScene = ConstantsBoat.GetScenePathByName(ConstantsBoat.MapScene) };
        root.AddNavigation(navigation, "boats/race-button-sea", slipway.Conveyor,
            HeroPaintCorner.Make("boats/tool-board"), StickerCorner.Make(ConstantsBoat.boatTag, _stickers, lift: 1));
        root.Add("Garage", new GarageController { hero = [.. HeroTemplates.All] });

        root.AddGarageHints(navigation, new GarageHint(), narrator: "boats-garage", lines: ["say-paint-boat", "say-sticker-boat"]);
        root.Add(GameFrame.MakeStepBack(navigation.GoVehicleSelectionScene));
    }
}
