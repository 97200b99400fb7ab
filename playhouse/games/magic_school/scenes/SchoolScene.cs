using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>What stays for the whole visit, whichever room the child is in.</summary>
/// <param name="first">The room in which the visit begins.</param>
internal class SchoolScene(SceneName first = SceneName.Menu) : SceneDefinition
{
    private const float ViewSize = 6;

    /// <summary>Shows as much in perspective, at the depth where everything stands.</summary>
    private const float FieldOfView = 62;

    /// <summary>All that can be entered. A door whose room is missing stays shut.</summary>
    protected virtual SceneReference[] Rooms => [.. SchoolRoom.All.Select(room => room.AsReference)];

    protected override IReadOnlyList<string> ArtFolders =>
    [
        "magic_school/common", "magic_school/hero", "magic_school/panel", "magic_school/choice",
        ClothDrawings.RaccoonFolder, ClothDrawings.SchoolFolder,
    ];

    protected override void Build(SceneObject root)
    {
        root.Add("Managers' maker", new ManagersController { _managerTemplates = SchoolSounds.Managers });
        root.Add("Hubs", new MenuEvents(), new DressingEvents());
        var camera = root.Add("Camera", at: (0, 0, -10),
            new Camera { Size = ViewSize, FieldOfView = FieldOfView }, new MSMainCamera(), new ScreenTypeDefiner());
        camera.Add(PanelTemplate.Make());
        var cover = new BoxCollider { Size = (30, 16) };
        camera.Add("Cover", at: (0, 0, 10), new SortingGroup { Order = SortingOrders.Hand }, cover,
            new TouchStateSwitcher { _touchBlocker = cover, _delayToDisable = 0.3f });

        root.Add(HeroTemplate.Make());
        root.Add("Rooms",
            new MSScenesManager { _sceneReferences = Rooms }, new MSEntry { _sceneToLoad = first }, new SceneAudio());
        root.Add("For developers", new ConsoleActionMaximizeElements());
        root.Add(RoomTransition.Make());
        root.Add(SchoolFrame.Make());
    }
}
