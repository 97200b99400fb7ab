/*
 * Builds a star that idles until FallingStar, which holds its parts, sets it off. The outer object
 * has the trigger, the sounds and the reactions to touch. Below it, "Star" carries the trail and
 * the picture, while the sparks hang beside it.
 */
using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A star with a tail that waits to be set off.</summary>
internal static class ShootingStar
{
    /// <summary>
    /// The tail and the star turn against each other. Each motion is given the full 3 seconds of
    /// the clip, so change them together to keep the loop smooth.
    /// </summary>
    private static readonly Clip _waits = new("waits", 3,
        Turn("tail", ToAndFro(3, 2, -7, 7)),
        Scale("tail", ToAndFro(3, 4, (0.9f, 0.9f), (1, 1.05f))),
        Turn("star", ToAndFro(3, 2, 9, -9)),
        Scale("eyes", Blinks.At(1.1f)))
    { Loops = true, StaggersStart = true };

    public static SceneObject Make()
    {
        var picture = Content.Figure("shooting-star");
        picture.Add(new ClipPlayer { First = _waits });
        var tail = new SceneObject("Tail", picture);
        // Emits nothing at first, so a waiting star that bobs about draws no streak. FallingStar
        // holds the trail.
        var trail = new TrailRenderer
        {
            Width = 0.9f,
            Widths = Curve.Line((0, 1), (1, 0)),
            Life = 0.7f,
            Emits = false,
            Order = -1,
            Color = Color.Parse("#fff0a8").WithAlpha(0.7f),
        };
        // What is made inside this initializer is not in the scene yet. The star and the sparks
        // are added to the outer object below, and must be these same objects.
        var falling = new FallingStar
        {
            _tail = tail,
            _star = new SceneObject("Star", trail, tail),
            _trail = trail,
            _explosionParticles = Sparks(),
        };
        var star = new SceneObject("Shooting star",
            new BoxCollider { Size = (2.2f, 1.8f), IsTrigger = true },
            new Sound { clips = [Content.Sound("comet-flies"), Content.Sound("comet-bursts")] },
            new CornerTouchFilter(),
            new TouchReaction { _sound = Content.Sound("comet-giggle") },
            // The pilot looks after it first.
            new HeroObjectAnimation { _playWithDelay = true, _delay = 0.6f },
            falling, falling._star)
        { Layer = Layers.SkyThings };
        // Beside "Star" and not below it, so hiding or moving the star does not take the sparks
        // along.
        star.Add("Sparks", falling._explosionParticles);
        return star;
    }

    /// <summary>
    /// Turns the usual stars into one short burst: 26 at once, within 0.1 seconds. They live up to
    /// 1.4 seconds, and the downward force lets them sink as they fade.
    /// </summary>
    private static ParticleEmitter Sparks()
    {
        var sparks = Sparkle.Stars();
        sparks.Loops = false;
        sparks.Duration = 0.1f;
        sparks.Burst = 26;
        sparks.Speed = (2, 6);
        sparks.Life = (0.8f, 1.4f);
        sparks.Size = (1, 2);
        sparks.Force = (0, -3);
        sparks.StartColor = Bursts.RandomPartyColors;
        return sparks;
    }
}
