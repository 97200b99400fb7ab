/*
 * Builds an isle with a robot on a skateboard who races the plane. The place itself has the
 * trigger that finds the plane. When the plane comes in, the skater greets it, the
 * FollowerCharacter starts to follow, his whoosh fades to half volume and the pilot laughs. The
 * skater has no further ways: his two clips only move his parts, while the follower has the object
 * "Way" to move him by.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A little robot on a flying skateboard, who can't let any plane pass without a race.</summary>
internal static class RoofSkater
{
    private const float Ground = -1.7f;

    /// <summary>From the ground to the middle of him who stands on it.</summary>
    private const float Height = 1;

    /// <summary>
    /// In "greets" the head is mirrored by a scale of -1 from 0.95 to 2.2 s, which makes him look
    /// back, and it is turned again by 2.35, before the clip ends at 2.6.
    /// </summary>
    private static readonly Flyer _skater = new("roof-skater", "skater-hey")
    {
        Flight = new Clip("flies", 3,
            Scale("flame", ToAndFro(3, 16, (1, 1), (0.55f, 0.9f))),
            Turn("scarf", ToAndFro(3, 6, -8, 8)),
            Turn("arm-near", ToAndFro(3, 2, -12, 14)),
            Turn("arm-far", ToAndFro(3, 2, 14, -12)),
            Turn("board", ToAndFro(3, 3, -4, 5)),
            Lift(Middle, ToAndFro(3, 3, 0, 0.14f)),
            Scale("eye", Blinks.At(1, 2.2f)))
        { Loops = true, StaggersStart = true },
        // He looks back at the one whom he has overtaken.
        Greets = new Clip("greets", 2.6f,
            Scale("head", (0, 1, 1), (0.8f, 1, 1), (0.95f, -1, 1), (2.2f, -1, 1), (2.35f, 1, 1)),
            Turn("arm-near", (0, 0), (0.2f, 40), (0.9f, 40), (1.1f, -30), (1.35f, 35), (1.6f, -30), (1.85f, 35), (2.3f, 0)),
            Turn(Middle, (0, 0), (0.25f, 22), (0.8f, 6), (2.2f, 0))),
    };

    /// <summary>
    /// 2.4 + 1.7 = 4.1, down to the isle's lowest tip.
    /// </summary>
    public static Encounter Friend => new("meet-skater", Make) { RoomBelow = Isle.Depth - Ground };

    private static SceneObject Make()
    {
        var skater = _skater.MakeFigure();
        skater.WatchPilot(reach: 0.05f);
        // Shared by the place, which detects with it, and the follower, which gets it as a field.
        var collider = new CircleCollider { Radius = 2.2f, IsTrigger = true };
        var voice = new SoundSource { Clip = Content.Sound("skater-whoosh"), Loops = true };
        var place = new SceneObject("Skater's place", new SortingGroup { Order = SkyThing.Behind }, collider, voice)
        { Layer = Layers.SkyLife };
        place.Add(Isle.Make(), at: (0, Ground));
        // At -1.7 + 1 = -0.7. It stays on the isle, while "Way" below it is handed to the follower
        // as the skater's parent.
        var start = place.Add("Start", at: (0, Ground + Height));
        var follower = place.Add(new FollowerCharacter
        {
            _collider = collider,
            _followerObjectParent = start.Add("Way", skater),
            _followerObject = skater,
            _audioSource = voice,
            _waitsInView = true,
        });
        // The skater's reaction is looked up only when a plane comes in, and it is the same one
        // that a touch calls.
        place.Add(new OnPlaneDetected
        {
            _onPlaneEnter = new SceneEvent(() =>
            {
                skater.Get<TouchReaction>()!.React();
                follower.Follow();
                follower.FadeVolume(0.5f);
                PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Laugh);
            }),
        });
        return place;
    }
}
