/*
 * Builds a small dressing game in code, with the real managers, music, back button and photo
 * session but with empty rooms. The constructor adds it to the app's games as one scene, which
 * Studio.Build puts together whenever it is loaded. Derived tests call EnterGame first and then
 * move with GoTo, and reach the managers through Rooms and Photos. The clothes in Worn belong to
 * the test and not to the scene, so they outlast a reload.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Dressing;
using Playhouse.Services;
using Playhouse.Shell;
using RoomCornerButton = Playhouse.Games.MagicSchool.RoomCornerButton;

namespace Playhouse.Tests.Games.Dressing;

/// <summary>The base of the tests of what stays for a whole visit to the dressing game. Its rooms are empty here.</summary>
public abstract class DressingStudioTests : GameTests
{
    private protected const string Game = "Dressing game";

    /// <summary>
    /// The games must be set before the app starts. The scene's factory passes the same Worn to
    /// each new Studio, so a test can change it from outside.
    /// </summary>
    private protected DressingStudioTests() => Running.Games =
    [
        .. App.Games,
        new GameModule { Islands = [], Packs = [], Scenes = [new(Game, () => new Studio { _worn = Worn })] },
    ];

    private protected static ScenesManagerDressing Rooms => ScenesManagerDressing.instance!;

    private protected static PhotoSession Photos => Scenes.Find<PhotoSession>()!;

    /// <summary>By the panda, which is being dressed.</summary>
    private protected HeroClothSet Worn { get; } = Studio.Undressed;

    /// <summary>From wherever the app is.</summary>
    private protected void EnterGame()
    {
        // Only the first entry may start the app. Later ones load the scene anew, even from within
        // the game itself.
        if (Running.IsStarted)
            GlobalSceneManager.Instance.LoadScene(Game);
        else
            Running.Start(Game);
        PlayUntil(() => Scenes.Find("Menu room(copy)") != null && !Running.IsCovered);
    }

    private protected void GoTo(SceneName room)
    {
        Rooms.LoadScene(room);
        // Loading ends before the screen lifts, so waiting for IsLoading alone would return under
        // a covered screen.
        PlayUntil(() => !Rooms.IsLoading && !Running.IsCovered);
    }

    private sealed class Studio : SceneDefinition
    {
        /// <summary>
        /// Has to be set where the object is created, because Build hands it on to the panda's
        /// data.
        /// </summary>
        internal HeroClothSet _worn = null!;

        /// <summary>
        /// Makes a new set on each read, so the panda and the copies never share one and dressing
        /// one leaves the others alone.
        /// </summary>
        public static HeroClothSet Undressed => new()
        {
            hat = new Hat { name = ClothName.Default },
            faceAttribute = new FaceAttribute { name = ClothName.Default },
            bodyCostume = new BodyCostume { name = ClothName.Default, colors = new CostumeColorContainer(Color.White) },
        };

        protected override void Build(SceneObject root)
        {
            // One container serves both as a component of the hub and as the source of
            // DressingEvents, so both see the same panda.
            var data = new DressingHeroesDataContainer
            {
                _data = [new DressingHeroData { _heroName = HeroName.Panda, _clothSet = _worn }],
                _hero = new DressingHero { _heroIdentifier = new HeroIdentifier { _heroName = HeroName.Panda } },
            };
            root.Add("Hub", data, new DressingEvents { _heroesDataContainer = data });
            root.Add("Camera", at: (0, 0, -10), new Camera { Size = 6 }, new MainCamera());
            root.Add("Rooms", new ScenesManagerDressing { sceneReferences = [RoomOf(SceneName.Menu), RoomOf(SceneName.Dressing)] },
                new DressingEntry());
            // The tunes carry the names of their rooms, and by these names the tests tell which
            // one is playing.
            root.Add("Music", new DressingSceneMusicPlayer(), TuneOf(SceneName.Menu), TuneOf(SceneName.Dressing));
            var frame = root.Add(GameFrame.Make());
            RoomCornerButton.AddTo(frame, new DressingBackButton { _photos = AddPhotos(root) });
        }

        /// <summary>
        /// The instance that the manager makes is called, for example, "Menu room(copy)", the name
        /// EnterGame waits for.
        /// </summary>
        private static SceneReference RoomOf(SceneName name) =>
            new(name, new Template($"{name} room", () => new SceneObject($"{name} room")));

        private static SceneObject TuneOf(SceneName room) => new($"{room}", new Playlist { Clips = [Content.Sound("magic")] });

        private static PhotoSession AddPhotos(SceneObject root)
        {
            var frame = root.Add("Photo", new Canvas());
            var picture = frame.Add("Picture", LayoutRect.At(Alignment.Center, size: (900, 780)), new Image()).Get<Image>()!;
            // Stands 100 units to the side, far from what the main camera shows around x = 0.
            var studio = root.Add("Studio", at: (100, 0));
            var camera = studio.Add("Photo camera", at: (0, 0, -10), new Camera { Enabled = false }).Get<Camera>()!;
            var (lollipop, flag) = (studio.Add("Lollipop"), studio.Add("Flag"));
            var chance = studio.Add(new SequencedValueRandomizer());
            // Two poses, matching the indices 0 and 1 of the object containers below.
            chance.SetMax(2);
            return studio.Add(new PhotoSession
            {
                _copies = [AddCopy(studio, HeroName.Cat), AddCopy(studio, HeroName.Panda)],
                _backgrounds = studio.Add(new PullObjectsChanger
                {
                    _pullObjects = [studio.Add("Beach"), studio.Add("Castle"), studio.Add("Moon")],
                }),
                _poses = studio.Add(new ScreenShotEmotionAnimationSetter
                {
                    _bodyEmotionRandomizer = chance,
                    _objectEnabler = studio.Add(new ScreenShotEmotionObjectEnabler
                    {
                        _objectContainers = [new(0, lollipop), new(1, flag)],
                    }),
                }),
                _taker = studio.Add(new ScreenShotTaker { _camera = camera, _photoImage = picture }),
                _frame = frame,
                _poseDuration = 0.5f,
            });
        }

        private static ScreenShotDressingHero AddCopy(SceneObject studio, HeroName name)
        {
            var copy = studio.Add($"Copy of {name}");
            return copy.Add(new ScreenShotDressingHero
            {
                _heroIdentifier = copy.Add(new HeroIdentifier { _heroName = name }),
                _defaultClothes = Undressed,
                _clothesContainer = copy.Add(new ClothesContainer { hats = [HatOf(ClothName.HatDino), HatOf(ClothName.HatCrown)] }),
            });

            // Each hat owns an object below its copy, named after the cloth, so a search of the
            // scene can show which hat is on.
            Hat HatOf(ClothName hat) => new() { name = hat, components = [copy.Add($"{hat}")] };
        }
    }
}
