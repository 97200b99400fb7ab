/*
 * Assembles a race from the RaceKind it is given and loads the art of the place held in
 * UserPreferences. Build makes the camera first, because the road generator needs the sky renderer
 * that AddCamera returns. The generator then gets the start piece, its begin points and the chosen
 * road pieces, and RaceController shares it. Sound, the hint and the frame with its exits follow.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Cars;

/// <summary>The race: another road each time, with the finish of the place that was chosen on the map.</summary>
internal sealed class RaceScene(RaceKind race) : SceneDefinition
{
    private const float Start = -25;
    private const float Ceiling = 46;

    /// <summary>
    /// Over the start piece, which ends at 0, and 4 units above its level road.
    /// </summary>
    private static readonly Vector3 _carPlace = (Start, 4);

    // Larger than the picture is so far away.
    private static readonly Vector2 _skySize = (2600, 1400);

    protected override string Pack => race.Pack;

    /// <summary>
    /// Distinct drops the cars pack where the race's own pack has already brought it in.
    /// </summary>
    protected override IReadOnlyList<string> Packs => [.. base.Packs.Append(CarsGame.Pack).Distinct(), "garage"];

    /// <summary>The road's folders and those of the chosen place, which so come together and not one after the other.</summary>
    protected override IReadOnlyList<string> ArtFolders =>
    [
        .. race.RoadFolders, "cars/exhaust", "shared/particles",
        .. UserPreferences.Instance.currentGameLocation?.ArtFolders ?? [],
        .. UserPreferences.Instance.currentGameLocationBackground?.ArtFolders ?? [],
    ];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        var sky = AddCamera(root);
        AddClouds(root);

        var generator = new TracksGenerator
        {
            startTrackPiece = root.Add(RaceStart.Make(race.Dress)),
            firstTrackBeginPoint = root.Add("Road's begin", at: (0, 0)).Transform,
            firstBackgroundBeginPoint = root.Add("Background's begin", at: (-200, 0)).Transform,
            onSceneTrackPiecesCount = race.PieceCount,
            deltaTrackDistance = RoadPiece.Length,
            backgroundSky = sky,
            trackPiceses = [.. race.ChoosePieces().Select(piece => piece.AsTemplate(race.Dress))],
        };
        root.Add("Road", generator);
        // Centered over the laid pieces and three pieces longer than they are, so with 8 pieces it
        // reaches from 1.5 piece lengths before the road's begin to 1.5 past the eighth. It is 2
        // thick, which puts its underside at 45.
        root.Add("Ceiling", at: (race.PieceCount * RoadPiece.Length / 2, Ceiling),
            new BoxCollider { Size = ((race.PieceCount + 3) * RoadPiece.Length, 2) });
        root.Add("Race", AddStart(root), new RaceController
        {
            carSpawnPoint = root.Add("Car's place", at: _carPlace).Transform,
            trackGenerator = generator,
        });

        root.Add("Loose things", new DraggableObjects { _taken = Sound("pick-up") });
        root.Add("Small things", new NearTouches());
        // Day has no company, so nothing is added there.
        race.AddCompany?.Invoke(root, _carPlace);

        // Below the engine. Where the road wants to be heard, it steps back further.
        var music = Music.Group.Add("Race");
        music.Volume = -4.5f;
        root.Add("Music", new SoundSource { Group = music }, new VolumeDown(),
            new CommonMusicPlayer { musicSongs = [.. race.Songs.Select(Content.Sound)] });
        root.Add("Mud", new SoundMudWater { minVol = 0.4f, maxVol = 0.7f });
        var narrator = root.AddNarrator("cars-race");
        // The hint gets GoButton.Make itself and not a button: whatever it makes is separate from
        // the button that AddStart ties to the engine. The press rings use the same RaceHint.Place
        // as the button, so both stay together if it moves.
        root.Add("Hint", new RaceHint
        {
            _hand = root.AddHand(),
            _narrator = narrator,
            _line = Sound("cars/say-hold"),
            _makeButton = GoButton.Make,
            _press = root.Add(PressRings.Make(RaceHint.Place)),
        });
        AddFrame(root);
    }

    /// <summary>The button waits for the engine.</summary>
    private EngineStart AddStart(SceneObject root)
    {
        var go = root.Add(GoButton.Make());
        // The scene name must be that of this race, as the same code serves all three race scenes.
        var hidden = new DisableObjectsInScene { scenesName = race.Scene, objectsShouldDisable = [go] };
        root.Add("Start", hidden);
        var engine = new EngineStart();
        // Both callbacks act on the one button made above: the first shows it, the second starts
        // its fade.
        engine._ready.Add(() => hidden.SetActiveObjects(true));
        engine._gone.Add(go.Get<StartButton>()!.StartButtonFade);
        return engine;
    }

    private static SpriteRenderer AddCamera(SceneObject root)
    {
        var following = new FollowingCamera { Distance = 30, Offset = (11.5f, 2.5f), Damping = (0.2f, 0.4f), SoftZone = (0.5f, 0.5f) };
        // The camera begins at the car's x and 30 units before the road, the same distance that
        // its following keeps.
        var camera = root.Add("Camera", at: (Start, 5, -30),
            new Camera { IsPerspective = true }, following, new CameraTrack { virtualCamera = following, _cameraMinDistance = 7 });
        // It goes along with the camera, and is always larger than the picture.
        var sky = new SpriteRenderer { Sprite = Art("sky"), Order = RoadSortingOrders.Sky, Material = new Material(Shaders.Gradient) };
        camera.Add("Sky", at: (0, 0, 200), sky).Add(new SkyView { sprite = sky });
        sky.Transform.Scale = new Vector3(_skySize.X, _skySize.Y, 1);
        // The sky's measures are passed 1.3 times as large as its first scale, 3380 by 1820
        // instead of 2600 by 1400. Change them through _skySize, so that both keep in step.
        camera.Add(new CameraScale
        {
            virtualCamera = camera.Get<Camera>()!,
            _skyTransform = sky.Transform,
            _fieldOfView = 70,
            _skyWidth = _skySize.X * 1.3f,
            _skyHeight = _skySize.Y * 1.3f,
        });
        return sky;
    }

    private static void AddClouds(SceneObject root)
    {
        const float range = 90;
        // The generator holds this same array, still empty when it is handed over, so the loop
        // below must fill every slot before the generator starts.
        var clouds = new Transform[6];
        var sky = root.Add("Clouds", at: (0, 0, 25), new CameraHeightFollower { height = 1 },
            new CloudsGenerator { clouds = clouds, cloudsSpawnRangeX = range, initializeOnStart = true });
        // Clouds stand 30 units apart from -90 to 60 and take turns between the upper and the
        // lower row, each a little lower than the last: number 0 is at (-90, -2.4), number 1 at
        // (-60, -11.2).
        for (var i = 0; i < clouds.Length; i++)
        {
            // Above the moon's face and below it.
            var at = new Vector2(i * range / 3 - range, (i % 2 == 0 ? -2.4f : -11) - i * 0.2f);
            // The remainder goes round the three drawings, so clouds 0 and 3 both show cloud-a.
            clouds[i] = sky.Add(RoadScenery.Picture($"cloud-{"abc"[i % 3]}", at, RoadSortingOrders.Air)).Transform;
        }

        var air = root.Add("Air", new CameraHeightFollower());
        // Each drawing is named twice because each entry becomes an object of its own, four in
        // all.
        SceneObject[] flying = [.. ((string[])["hot-air-balloon", "kite", "hot-air-balloon", "kite"]).Select(drawing =>
            air.Add(RoadScenery.Picture(drawing, default, RoadSortingOrders.Air + 1).Swells("swish")))];
        root.Add("Things in the air", new FlyingObjectsGenerator
        {
            flyingObjects = flying,
            step = 350,
            startPositionX = 120,
            // From the picture's middle: below the corner with its button, through which they would pass.
            spawnPositionY = 7.7f,
            spawnPositionRangeY = 1,
            initializeOnStart = true,
        });
    }

    private static void AddFrame(SceneObject root)
    {
        var loader = root.Add("Loader").Add(new SceneLoader());
        // The middle action looks up EndOfRace only when it is tapped, so while there is no
        // instance the tap does nothing.
        var frame = root.Add(GameFrame.MakeStepBack(
            loader.SendEventBackToGameMenu, () => EndOfRace.instance?.TapExit(), loader.LoadPreviousScene));
        // Needs the frame's child named Buttons, so the frame has to be made first.
        root.Add("Loading", new LoadingScreen { hideContent = [frame.Child("Buttons")!] });
    }
}
