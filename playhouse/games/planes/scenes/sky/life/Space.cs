using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>What is seen only high up: stars without end, stardust, the sleepy moon, planets and a galaxy.</summary>
internal static class Space
{
    /// <summary>From the camera to the stars.</summary>
    private const float Depth = 210;

    /// <summary>
    /// From the camera to where a friend that was left behind comes in again, far beyond the picture's edge: only some are seen at a time.
    /// </summary>
    private const float HalfWidth = 420;

    private const float TileLength = 500;

    /// <summary>From the middle of a friend's drawing to its edge, at a scale of 1.</summary>
    private const float FriendRadius = 2.4f;

    public static void AddTo(SceneObject root, SceneObject camera)
    {
        var tiles = new SceneObject[2];
        var stars = root.Add("Starry sky", at: (0, 0, Depth + camera.Transform.Position.Z),
            new StarsManager { _listStars = tiles, _starsLength = TileLength, _hidePosY = 260, _showPosY = 100 });
        for (var i = 0; i < tiles.Length; i++)
            tiles[i] = stars.Add("Stars", at: (i * TileLength, 0), MakeStars());
        foreach (var friend in SpaceFriends.All)
            AddFriend(stars, friend);
        AddStardust(root, camera);
    }

    /// <summary>Adds somebody who nearly keeps up with the camera.</summary>
    private static void AddFriend(SceneObject stars, SpaceFriend friend)
    {
        var place = stars.Add(friend.Flyer.Drawing, at: (friend.At.X, friend.At.Y, -1), friend.Flyer.MakeFigure());
        place.Add(new CornerAvoider { _radius = FriendRadius * friend.Flyer.Scale });
        place.Add(new CloudsGenerator
        {
            clouds = [place.Transform],
            speed = -0.4f,
            cloudsSpawnRangeX = HalfWidth,
            initializeOnStart = true,
        });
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
            PrewarmTime = 4,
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
}
