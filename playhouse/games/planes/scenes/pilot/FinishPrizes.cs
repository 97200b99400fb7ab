/*
 * Hangs the prizes for the end of a flight on the pilot: five stars in an arc, and a sticker with
 * a glow, lights and an album. All of it is built beforehand and kept out of sight, the stars by a
 * scale of zero and the rest by being inactive, until FinishStars and FinishSticker show it.
 * AddStars and AddSticker don't depend on each other. FreeStickers makes the templates of the
 * stickers themselves, and AddSticker returns the transform at which one is to appear.
 */
using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>Stars about the pilot, and a free sticker with its album. He takes them along, unseen until he has landed.</summary>
internal static class FinishPrizes
{
    /// <summary>
    /// Multiplied by each star's own size: the top one gets 1.25 * 0.62 = 0.775.
    /// </summary>
    private const float StarSize = 0.62f;
    /// <summary>
    /// The touch radius before scaling. For the top star it comes to 0.95 * 0.775, about 0.74.
    /// </summary>
    private const float StarReach = 0.95f;
    private const float GlowSize = 0.75f;
    private const float AlbumSize = 0.55f;
    private const float StickerSize = 0.6f;
    private const float TouchRadius = 1.4f;

    /// <summary>The sorting order, before the pilot and all that is about him.</summary>
    private const int Order = 20;

    // From his hips.
    private static readonly Vector3 _stickerPlace = (0, 3.95f, 0);
    /// <summary>
    /// To the pilot's right side in the picture and lower than the sticker. The album hangs on the
    /// pilot, not on the prize.
    /// </summary>
    private static readonly Vector3 _albumPlace = (2.9f, 0.9f, 0);

    /// <summary>The stars in an arc about the pilot, each with a higher note.</summary>
    private static readonly (Vector2 Place, float Size, int Semitones)[] _stars =
        [((-1.9f, 0.6f), 0.8f, 0), ((-1.55f, 2.1f), 1, 4), ((0, 3.2f), 1.25f, 7), ((1.55f, 2.1f), 1, 12), ((1.9f, 0.6f), 0.8f, 16)];

    /// <summary>
    /// One template for each earned drawing, named after it. Its object is built only when the
    /// template's function is called. Each read of the property makes a new array, so keep the
    /// result if it is needed more than once.
    /// </summary>
    public static Template[] FreeStickers => [.. StickerCorner.Earned.Select(drawing => new Template(drawing, () =>
    {
        var sticker = new SceneObject(drawing, new SpriteRenderer { Sprite = Content.Art(drawing) });
        sticker.Transform.Scale = (StickerSize, StickerSize, 1);
        return sticker;
    }))];

    public static void AddStars(SceneObject pilot)
    {
        // The index counts from 0 and the names from 1, so the stars are "Finish star 1" to
        // "Finish star 5", from left to right.
        foreach (var (i, (place, size, semitones)) in _stars.Index())
            AddStar(pilot.Add($"Finish star {i + 1}", at: place), size * StarSize, semitones);
    }

    /// <returns>Where the sticker appears.</returns>
    public static Transform AddSticker(SceneObject pilot)
    {
        // Holds what belongs to the sticker, so that it is all sorted as one, a step above the
        // album.
        var prize = new SceneObject("Free sticker", new SortingGroup { Order = Order }) { Layer = Layers.SkyToys };
        var glow = prize.Add("Glow", new Animator(PrizeAnimations.Glow));
        glow.Add("rays", new SpriteRenderer { Sprite = Content.Art("planes/album-glow") });
        glow.Transform.Scale = (GlowSize, GlowSize, 1);
        var lights = prize.Add("Lights", Lights());
        // Empty, and not scaled with the glow. Its transform is what the caller gets.
        var point = prize.Add("Sticker");
        var album = pilot.Add(Content.Figure("planes/sticker-album", AlbumSize), at: _albumPlace);
        album.Add(new SortingGroup { Order = Order - 1 });
        // The lights play on enable, so they start by themselves as soon as they are made active.
        glow.Active = lights.Active = album.Active = false;

        var touch = new TouchGesture();
        var collider = new CircleCollider { Radius = TouchRadius, IsTrigger = true };
        prize.Add(collider);
        prize.Add(touch);
        // The collider and the gesture are on the same object as this component, and it gets them
        // as fields too.
        prize.Add(new FinishSticker
        {
            _star = glow,
            _glowAnimator = glow.Get<Animator>()!,
            _lightParticles = lights,
            _paintingIsland = album,
            _paintingAnimator = album.Add(new Animator(PrizeAnimations.Album)),
            _collider = collider,
            _touchTap = touch,
        });
        // Joins the pilot last, when FinishSticker has all its fields.
        pilot.Add(prize, at: _stickerPlace);
        return point.Transform;
    }

    private static void AddStar(SceneObject place, float size, int semitones)
    {
        // The size is on the holder and the animated scale on the picture within it. So one
        // animation fits stars of all sizes.
        place.Transform.Scale = (size, size, 1);
        var picture = place.Add(Content.Figure("planes/finish-star"));
        picture.Add(new SortingGroup { Order = Order });
        picture.Add(new CircleCollider { Radius = StarReach, IsTrigger = true });
        picture.Layer = Layers.SkyToys;
        picture.Add(new Animator(PrizeAnimations.Star));
        picture.Add(new PlayingObjectAnimationByTouch());
        // Unseen until its animation lets it grow.
        picture.Transform.Scale = Vector3.Zero;
        // The semitones become a factor for the pitch: 12 is an octave up, which is twice the
        // pitch of the first star.
        place.Add(new FinishStars
        {
            star = picture,
            particle = place.Add("Sparks", Sparks()).Get<ParticleEmitter>(),
            _sound = Content.Sound("planes/finish-stars"),
            _pitch = Semitones.ToPitch(semitones),
        });
    }

    /// <summary>
    /// A single burst of 7 that waits to be played, in the same order as the star.
    /// </summary>
    private static ParticleEmitter Sparks()
    {
        var sparks = Sparkle.Stars();
        sparks.PlayOnEnable = false;
        sparks.Loops = false;
        sparks.Burst = 7;
        sparks.Duration = 0.1f;
        sparks.Speed = (1.5f, 3);
        sparks.Size = (0.5f, 0.9f);
        sparks.Order = Order;
        return sparks;
    }

    /// <summary>
    /// Unlike the sparks these go on, 9 a second over an area 3 wide, for as long as their object
    /// is active.
    /// </summary>
    private static ParticleEmitter Lights()
    {
        var lights = Sparkle.Stars();
        lights.PlayOnEnable = true;
        lights.Rate = 9;
        lights.Shape = new RoundShape { Size = (3, 3) };
        lights.Size = (0.4f, 0.8f);
        return lights;
    }
}
