using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>What stays for the whole visit, whichever room the child is in.</summary>
internal class SchoolScene : SceneDefinition
{
    private const float ViewSize = 6;

    /// <summary>All that can be entered. A door whose room is missing stays shut.</summary>
    protected virtual SceneReference[] Rooms => [new(SceneName.Menu, Templates.Find(HallTemplate.Key)!)];

    protected override IReadOnlyList<string> ArtFolders => ["magic_school/common", "magic_school/hero", "magic_school/panel"];

    protected override void Build(SceneObject root)
    {
        root.Add("Managers' maker", new ManagersController { _managerTemplates = SchoolSounds.Managers });
        root.Add("Hubs", new MenuEvents());
        var camera = root.Add("Camera", at: (0, 0, -10), new Camera { Size = ViewSize }, new MSMainCamera(), new ScreenTypeDefiner());
        camera.Add(PanelTemplate.Make());

        root.Add(HeroTemplate.Make());
        root.Add("Rooms",
            new MSScenesManager { _sceneReferences = Rooms }, new MSEntry { _sceneToLoad = SceneName.Menu }, new SceneAudio());
        root.Add("For developers", new ConsoleActionMaximizeElements());
        root.Add(Curtain.Make());
        root.Add(SchoolFrame.Make());
    }
}
