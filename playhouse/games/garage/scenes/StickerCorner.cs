using Playhouse.Gameplay;

namespace Playhouse.Games.Garage;

/// <summary>Builds the sticker department: three platforms with five stickers each, and the last one has the earned ones too.</summary>
internal static class StickerCorner
{
    /// <summary>The platforms' types, and the names of their stickers' pictures.</summary>
    private static readonly (string Type, string[] Stickers)[] _platforms =
    [
        ("Animals", ["cat", "duck", "fish", "ladybird", "dino"]),
        ("Things", ["sun", "rainbow", "cloud", "flower", "heart"]),
        ("Speed", ["flame", "bolt", "star", "number-one", "checkers"]),
    ];

    private static readonly string[] _earned = ["golden-star", "golden-cup", "golden-wings"];

    private const float PlatformDistance = 5.6f;
    private const float Height = -4.75f;

    /// <summary>On its platform a sticker is smaller than on the vehicle.</summary>
    private const float SizeOnPlatform = 0.7f;

    private static readonly Vector2 _touchSize = (2, 2);

    /// <param name="vehicleTag">Of the colliders on which stickers stick.</param>
    public static StickerDepartment Make(string vehicleTag)
    {
        var department = new StickerDepartment();
        var platforms = new SceneObject("Stickers", department).Add("Platforms");
        foreach (var (i, (type, stickers)) in _platforms.Index())
        {
            var isLast = i == _platforms.Length - 1;
            var at = new Vector2((i - 1) * PlatformDistance, Height);
            var platform = new StickerPlatform
            {
                stickerType = type,
                pin = platforms.AddPin(at),
                stickerTemplates = [.. stickers.Select(name => Sticker(name, vehicleTag))],
                _isFree = isLast,
                _extendedStickerTemplates = isLast ? [.. _earned.Select(name => Sticker(name, vehicleTag))] : [],
            };
            platforms.AddStand(type, at, platform).Add(new Sound { clip = Content.Sound("garage/pin-drop") });
        }
        platforms.Active = false;
        department.departMentObjects = [platforms];
        return department;
    }

    private static Template Sticker(string name, string vehicleTag)
    {
        var picture = Content.Art($"garage/sticker-{name}");
        var paint = picture.Readable();
        SoundClip taken = Content.Sound("pick-up"), stuck = Content.Sound("garage/stick");
        return new Template(name, () =>
        {
            var sticker = new SceneObject(name,
                new SpriteRenderer { Sprite = picture },
                new BoxCollider { Size = _touchSize, IsTrigger = true },
                new Tickles { _sound = Content.Sound("pop-small") },
                new Sound { clips = [taken, stuck] },
                new DragableSticker { yOffset = 0.3f, key = name, stickerTexture = paint, _vehicleTag = vehicleTag });
            sticker.Transform.Scale = new Vector3(SizeOnPlatform, SizeOnPlatform, 1);
            sticker.Transform.LocalPosition = (0, picture.Shape.Height * SizeOnPlatform / 2);
            return sticker;
        });
    }
}
