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
        var data = new DressingHeroesDataContainer { _data = [.. Heroes.Select(hero => new DressingHeroData { _heroName = hero })] };
        root.Add("Hub", data, new DressingEvents { _heroesDataContainer = data });
        root.Add("Camera", at: (0, 0, -10), new Camera { Size = ViewSize, Layers = ~ObjectLayers.Mask(PhotoStudio.Layer) }, new MainCamera());
        var heroes = root.Add("Heroes");
        foreach (var hero in Heroes)
            heroes.Add(FriendTemplate.Make(hero));

        var looksAhead = new WatchingEyesDisableSignalDispatcher();
        var rooms = new ScenesManagerDressing { sceneReferences = DressingGame.Rooms };
        // A change of rooms ends all tweens, and may catch the heroes' eyes in the middle of one.
        rooms.LoadSceneComplete.Add(looksAhead.Dispatch);
        root.Add("Rooms", rooms, looksAhead, new DressingEntry { _sceneToLoad = first });
        DressingSounds.Add(root);
        root.AddNarrator("dressing", (SpeechType.IntroductionStart, ["say-dressing"]));
        root.Add(FingerStars.Make());
        CornerOfRoom.AddTo(root.Add(GameFrame.Make()), new DressingBackButton { _photos = PhotoStudio.Add(root) });
    }
}
