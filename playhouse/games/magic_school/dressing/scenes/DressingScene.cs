/*
 * Builds what outlives a change of rooms: the data hub, camera, heroes, rooms manager, sounds,
 * narrator, finger glow and the frame with its back button. The rooms themselves are not built
 * here; DressingEntry asks the manager for the first one when it starts. The photo studio is added
 * before the frame, whose back button needs its session to put a photo away.
 */
using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;
using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>What stays for the whole visit, whichever room the child is in.</summary>
/// <param name="first">The room in which the visit begins.</param>
internal sealed class DressingScene(SceneName first = SceneName.Menu) : SceneDefinition
{
    private const float ViewSize = 6;

    /// <summary>From left to right.</summary>
    public static HeroName[] Heroes { get; } = [HeroName.Raccoon, HeroName.Cat, HeroName.Tiger, HeroName.Panda];

    protected override IReadOnlyList<string> Packs => [.. base.Packs, ClothDrawings.Pack];

    protected override IReadOnlyList<string> ArtFolders => [FriendDrawing.Folder, ClothDrawings.Pack, "shared/particles", "shared/hand"];

    protected override void Build(SceneObject root)
    {
        // The hub's component and the one that DressingEvents refers to must be the same instance,
        // with one entry for each hero.
        var data = new DressingHeroesDataContainer { _data = [.. Heroes.Select(hero => new DressingHeroData { _heroName = hero })] };
        root.Add("Hub", data, new DressingEvents { _heroesDataContainer = data });
        // The mask takes the studio's layer out of the view, so what is set up there for a photo
        // does not show in the rooms.
        root.Add("Camera", at: (0, 0, -10),
            new Camera { Size = ViewSize, Layers = ~ObjectLayers.Mask(PhotoStudio.Layer) },
            new MainCamera());
        var heroes = root.Add("Heroes");
        foreach (var hero in Heroes)
            heroes.Add(FriendTemplate.Make(hero));

        AddRooms(root);
        DressingSounds.AddTo(root);
        root.AddNarrator("dressing", (SpeechType.IntroductionStart, ["say-dressing"]));
        root.Add(FingerGlow.Make(new PointerParticles()));
        AddFrame(root, PhotoStudio.AddTo(root));
    }

    private void AddRooms(SceneObject root)
    {
        var rooms = new ScenesManagerDressing { sceneReferences = DressingGame.Rooms };
        // What a hero looks at goes with its room.
        var eyes = new WatchingEyesDisableSignalDispatcher();
        // It has to be the start event: the old room still stands then, so the eyes are told
        // before the things they follow are gone.
        rooms.LoadSceneStart.Add(eyes.Dispatch);
        root.Add("Rooms", rooms, eyes, new DressingEntry { _sceneToLoad = first });
    }

    private static void AddFrame(SceneObject root, PhotoSession photos)
    {
        var frame = root.Add(GameFrame.Make());
        var click = frame.Add(new DispatchClickSound());
        RoomCornerButton.AddTo(frame, new DressingBackButton { _photos = photos, _keyPressed = new SceneEvent(click.Dispatch) });
    }
}
