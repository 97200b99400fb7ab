using Playhouse.Gameplay;

namespace Playhouse.Games.Garage;

/// <summary>Builds the sticker department: three platforms with some stickers each.</summary>
internal static class StickerCorner
{
    private static readonly StickerSheet[] _sheets =
    [
        StickerSheet.Of("Animals", "garage", "cat", "duck", "fish", "ladybird", "dino"),
        StickerSheet.Of("Things", "garage", "sun", "rainbow", "cloud", "flower", "heart"),
        StickerSheet.Of("Speed", "garage", "flame", "bolt", "star", "number-one", "checkers") with { HasEarned = true },
    ];

    private const float PlatformDistance = 5.6f;
    private const float Height = -4.75f;

    /// <summary>The scale of a sticker on its platform, which is smaller than on the vehicle.</summary>
    private const float SizeOnPlatform = 0.7f;

    private static readonly Vector2 _touchSize = (2, 2);

    /// <summary>The drawings of those that are earned, in this order.</summary>
    public static string[] Earned { get; } =
        ["garage/sticker-golden-star", "garage/sticker-golden-cup", "garage/sticker-golden-wings"];

    /// <param name="vehicleTag">The tag of the colliders on which stickers stick.</param>
    /// <param name="sheets">One for each platform; by default animals, things and speed, with the earned stickers.</param>
    /// <param name="lift">How far a sticker floats above the finger.</param>
    public static StickerDepartment Make(string vehicleTag, IReadOnlyList<StickerSheet>? sheets = null, float lift = 0.3f)
    {
        var department = new StickerDepartment();
        var platforms = new SceneObject("Stickers", department).Add("Platforms");
        foreach (var (i, sheet) in (sheets ?? _sheets).Index())
        {
            var at = new Vector2((i - 1) * PlatformDistance, Height);
            var platform = new StickerPlatform
            {
                stickerType = sheet.Type,
                pin = platforms.AddPin(at),
                stickerTemplates = [.. sheet.Stickers.Select(name => Sticker(name, vehicleTag, lift))],
                _isFree = sheet.HasEarned,
                _extendedStickerTemplates = sheet.HasEarned ? [.. Earned.Select(name => Sticker(name, vehicleTag, lift))] : [],
            };
            platforms.AddStand(sheet.Type, at, platform).Add(new Sound { clip = Content.Sound("garage/pin-drop") });
        }
        platforms.Active = false;
        department.departMentObjects = [platforms];
        return department;
    }

    private static Template Sticker(string name, string vehicleTag, float lift)
    {
        var picture = Content.Art(name);
        var paint = picture.Readable();
        SoundClip taken = Content.Sound("pick-up"), stuck = Content.Sound("garage/stick");
        return new Template(name, () =>
        {
            var sticker = new SceneObject(name,
                new SpriteRenderer { Sprite = picture },
                new BoxCollider { Size = _touchSize, IsTrigger = true },
                new TouchReaction { _sound = Content.Sound("pop-small") },
                new Sound { clips = [taken, stuck] },
                new DragableSticker { yOffset = lift, key = name, stickerTexture = paint, _vehicleTag = vehicleTag });
            sticker.Transform.Scale = new Vector3(SizeOnPlatform, SizeOnPlatform, 1);
            sticker.Transform.LocalPosition = (0, picture.Shape.Height * SizeOnPlatform / 2);
            return sticker;
        });
    }
}
