using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>What is seen only high up: stars without end, stardust, the sleepy moon, planets and a galaxy.</summary>
internal static class Space
{
    /// <summary>From the camera to the stars.</summary>
    private const float Depth = 210;

    /// <summary>Beyond which, to either side, what goes along with the camera is never seen.</summary>
    private const float HalfWidth = 290;

    private const float TileLength = 500;

    private static readonly Friend[] _friends =
    [
        new("space-galaxy", "galaxy-turns", At: (-150, 66), Scale: 15, Behind: 2)
        {
            Rests = new Clip("galaxy-rests", 30, Turn(Middle, Key.Linear(0, 0), (30, -40), (60, 0))) { Loops = true },
            Greets = new Clip("galaxy-greets", 2.4f, Turn(Middle, (0, 0), (2.4f, -360)), Scale(Middle, (0, 1), (0.6f, 1.15f), (2.4f, 1))),
        },
        new("space-moon", "sleepy-moon", At: (28, 40), Scale: 13)
        {
            Rests = new Clip("moon-sleeps", 6,
                Turn("bobble", ToAndFro(6, 2, -12, 14)),
                Stretch("mouth", ToAndFro(6, 2, 0.8f, 1.25f)),
                Lift(Middle, ToAndFro(6, 1, 0, 0.12f)))
            { Loops = true },
            Greets = new Clip("moon-wakes", 3.4f,
                Show("eyes", (0, "open"), (2.9f, "closed")),
                Show("mouth", (0, "smile"), (2.9f, "sleep")),
                Move("pupils", (0, 0, 0), (0.8f, 0, 0), (1, -0.08f, 0), (1.6f, -0.08f, 0), (1.8f, 0.08f, 0), (2.5f, 0, 0)),
                Turn("bobble", ToAndFro(2.8f, 4, -25, 25)),
                Turn("cap", (0, 0), (0.3f, 8), (0.7f, -5), (1.2f, 0)),
                Turn(Middle, (0, 0), (0.3f, 7), (0.8f, -5), (1.4f, 3), (2.2f, 0))),
        },
        new("planet-ring", "ringed-planet", At: (170, 74), Scale: 11)
        {
            Rests = new Clip("ring-rests", 8,
                Turn(Middle, ToAndFro(8, 1, -5, 5)),
                Turn("snail", ToAndFro(8, 4, -5, 5)),
                Scale("eyes", Blinks.At(2, 5.5f)))
            { Loops = true },
            Greets = new Clip("ring-greets", 2,
                Turn(Middle, (0, 0), (0.4f, 24), (1, -18), (1.5f, 8), (2, 0)),
                Lift("snail", (0, 0), (0.25f, 0.3f), (0.5f, 0), (0.75f, 0.2f), (1, 0)),
                Scale("eyes", Blinks.At(0.2f, 0.5f))),
        },
        new("planet-sea", "sea-planet", At: (-70, 14), Scale: 9)
        {
            Rests = new Clip("sea-rests", 7,
                Turn("boat", ToAndFro(7, 3, -9, 9)),
                Turn(Middle, ToAndFro(7, 1, -4, 4)),
                Scale("eyes", Blinks.At(1.3f, 4.8f)))
            { Loops = true },
            Greets = new Clip("sea-greets", 2.2f,
                Turn(Middle, (0, 0), (1.8f, -360), (2.2f, -360)),
                Turn("boat", ToAndFro(2.2f, 4, -20, 20)),
                Stretch("mouth", (0, 1), (0.2f, 1.6f), (1.8f, 1))),
        },
        new("planet-stripes", "planet-friend", At: (110, 8), Scale: 10)
        {
            Rests = new Clip("stripes-rest", 6,
                Turn("arm", ToAndFro(6, 2, -4, 8)),
                Lift("friend", (0, 0), (3, 0), (3.4f, -0.45f), (4.4f, -0.45f), (4.8f, 0)),
                Scale("eyes", Blinks.At(1.5f, 2.6f)))
            { Loops = true },
            Greets = new Clip("stripes-greet", 2,
                Turn("arm", (0, 0), (0.2f, -45), (0.45f, 10), (0.7f, -45), (0.95f, 10), (1.2f, -45), (1.7f, 0)),
                Lift("friend", (0, 0), (0.2f, 0.12f), (0.45f, 0), (0.7f, 0.12f), (0.95f, 0)),
                Turn(Middle, (0, 0), (0.4f, -10), (1, 8), (2, 0))),
        },
    ];

    public static void Add(SceneObject root, SceneObject camera)
    {
        var tiles = new SceneObject[2];
        var stars = root.Add("Starry sky", at: (0, 0, Depth + camera.Transform.Position.Z),
            new StarsManager { _listStars = tiles, _starsLength = TileLength, _hidePosY = 260, _showPosY = 100 });
        for (var i = 0; i < tiles.Length; i++)
            tiles[i] = stars.Add("Stars", at: (i * TileLength, 0), MakeStars());
        foreach (var friend in _friends)
            AddFriend(stars, friend);
        AddStardust(root, camera);
    }

    /// <summary>It goes along with the camera, nearly.</summary>
    private static void AddFriend(SceneObject stars, Friend friend)
    {
        var figure = friend.AsFlyer.MakeFigure();
        var place = stars.Add(friend.Drawing, at: (friend.At.X, friend.At.Y, friend.Behind - 1), figure);
        place.Add(new CloudsGenerator { clouds = [place.Transform], speed = -0.4f, cloudsSpawnRangeX = HalfWidth, initializeOnStart = true });
    }

    private static ParticleEmitter MakeStars() => new()
    {
        Sprites = [Content.Art("star-speck"), Content.Art("star-speck"), Content.Art("star-twinkle")],
        InWorld = false,
        Shape = new BoxShape { Size = (TileLength, 290) },
        MaxCount = 220,
        Rate = 28,
        Life = (5, 9),
        Size = (3, 9),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.3f, 1), (0.5f, 0.6f), (0.7f, 1), (1, 0)] },
    };

    private static void AddStardust(SceneObject root, SceneObject camera)
    {
        var dust = new ParticleEmitter
        {
            Sprites = [Content.Art("star-speck"), Content.Art("star-twinkle")],
            InWorld = false,
            Shape = new BoxShape { Size = (80, 34) },
            MaxCount = 90,
            Rate = 14,
            HeadStart = 4,
            Life = (4, 6),
            Size = (0.4f, 1),
            ColorOverLife = new Gradient { Alphas = [(0, 0), (0.25f, 1), (0.75f, 1), (1, 0)] },
        };
        camera.Add("Stardust", dust);
        root.Add("Stardust's pace", new StarsParticlesController
        {
            planeCamera = camera.Get<PlaneCamera>()!,
            particle = dust,
            hidePosition = (0, 45, 30),
            showPosition = (0, 0, 30),
            starsHorizontalSpeed = 0.6f,
        });
    }

    /// <param name="At">From the middle of the stars.</param>
    /// <param name="Behind">Those with less.</param>
    private sealed record Friend(string Drawing, string Sound, Vector2 At, float Scale, float Behind = 0)
    {
        public required Clip Rests { get; init; }

        public required Clip Greets { get; init; }

        public Flyer AsFlyer => new(Drawing, Sound, Scale) { Flight = Rests, Greets = Greets };
    }
}
