/*
 * Furnishes the hangar where the plane is painted: the room, its window and the trolley first,
 * then the tools, the painting and the hints. The plane's world colors the walls and fills the
 * window. One UIGarage ties the rest together, as the tool corners, the hints and the step back
 * all use it.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The hangar in which the plane is painted and gets its stickers.</summary>
internal sealed class WorkshopScene : SceneDefinition
{
    private static readonly StickerSheet[] _stickers =
    [
        StickerSheet.Of("Flyers", "planes", "owl", "kite", "balloon", "feather"),
        StickerSheet.Of("Pilot", "planes", "goggles", "propeller", "parachute", "umbrella"),
        StickerSheet.Of("Space", "planes", "rocket", "moon", "comet", "planet") with { HasEarned = true },
    ];

    /// <summary>The sorting order of the plane, behind the tools and whatever is carried to it.</summary>
    private const int PlaneOrder = -2;

    /// <summary>How much of its world's haze is in the color of the walls.</summary>
    private const float WallTint = 0.7f;

    /// <summary>
    /// Follows DefaultPlane.World at each use, so the art folder, the wall color and the window
    /// agree on one world.
    /// </summary>
    private static PlaneWorld World => PlaneWorlds.Of(DefaultPlane.World);

    protected override IReadOnlyList<string> Packs => [.. base.Packs, "garage"];

    protected override IReadOnlyList<string> ArtFolders => [World.ViewFolder, "planes/workshop", "planes/stickers", "shared/particles"];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        root.Add("Camera", new Camera());
        root.AddMusic("Music", "garage/garage-tune").PlayOnEnable = true;
        // Lerp goes 0.7 of the way from white to the haze: a channel of 0.5 in the haze becomes
        // 0.65 on the wall.
        var room = new GarageRoom(root, ["hangar-wall-a", "hangar-wall-b"], "hangar-floor",
            tint: Color.Lerp(Color.White, World.Haze, WallTint));
        WorkshopWindow.AddTo(room, World);
        var conveyor = PlaneTrolley.AddTo(room);
        root.Add(HangarMouse.Make(), at: (7, GarageRoom.Line));

        // Made before the corners and hints, because the same object is passed to both and also
        // gives the step back its way out.
        var navigation = new UIGarage { _mapScene = ConstantsPlanes.KeyOf(ConstantsPlanes.planesScene) };
        root.AddNavigation(navigation, "planes/race-button-sky", conveyor,
            HeroPaintCorner.Make("tool-board-plane"), StickerCorner.Make(ConstantsPlanes.bodySpriteTag, _stickers, lift: 1));
        root.Add("Garage", new PlanePaintingInitializator { _sortingOrder = PlaneOrder });

        root.AddGarageHints(navigation, new GarageHint(), narrator: "planes-garage", lines: ["say-paint-plane", "say-sticker-plane"]);
        root.Add(GameFrame.MakeStepBack(navigation.GoVehicleSelectionScene));
    }
}
