/*
 * Sets up three sleeping scoops in a cone that wake when a plane flies through them. The place's
 * trigger box leads to OnPlaneDetected, whose event calls Wake for the picture and the sound, then
 * the splash, then the colour of the crumbs. The cone's animator plays the waking once and falls
 * back into its sleeping loop. Two emitters, one for each side, belong to the place and are also
 * handed to IceCreamSplash.
 */
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Three scoops of ice cream that sleep in a giant cone, until a plane splashes through them.</summary>
internal static class GiantCone
{
    /// <summary>
    /// Isle and cone both stand here, and Friend asks for the same distance as room below, 4.2, so
    /// moving the ground adjusts both.
    /// </summary>
    private const float Ground = -4.2f;
    /// <summary>
    /// Names the state, its clip and what Wake sets. It is not the word "awake" in Wakes, which
    /// picks a drawing of eyes and mouth.
    /// </summary>
    private const string Awake = "wakes";

    private static readonly Color _pink = Color.Parse("#ff9fb6");

    /// <summary>
    /// Asleep, the middle scoop swells while its neighbours sink. A greeting runs from the top
    /// scoop down, with delays of 0, 0.08 and 0.16, and waking runs from the bottom up. The eyes
    /// close from the top, at 2.6, 2.7 and 2.8 seconds, all before the clip ends at 3. The cherry's
    /// 720 degrees are two whole turns, so it lands upright and may stay at that angle until the
    /// end.
    /// </summary>
    private static readonly Flyer _cone = new("giant-cone", "ice-cream-snore")
    {
        Flight = new Clip("flies", 4,
            Stretch("scoop-1", ToAndFro(4, 2, 1, 1.05f)), Stretch("scoop-2", ToAndFro(4, 2, 1.05f, 1)),
            Stretch("scoop-3", ToAndFro(4, 2, 1, 1.05f)), Turn("scoop-3", ToAndFro(4, 1, -3, 3)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 1,
            SkyClipBuilder.Squeezes("scoop-3"), SkyClipBuilder.Squeezes("scoop-2", 0.08f), SkyClipBuilder.Squeezes("scoop-1", 0.16f),
            Lift("cherry", (0, 0), (0.2f, 0.7f), (0.45f, 0), (0.6f, 0.2f), (0.75f, 0))),
        Ways =
        [
            new(Awake, new Clip(Awake, 3,
            [
                .. Wakes(1, until: 2.8f), .. Wakes(2, until: 2.7f), .. Wakes(3, until: 2.6f),
                // They duck, so that the plane doesn't hide them.
                Stretch(Whole, (0, 1), (0.12f, 0.74f), (1, 0.74f), (1.2f, 1.1f), (1.4f, 0.96f), (1.6f, 1)),
                SkyClipBuilder.Shakes("scoop-1", 7), SkyClipBuilder.Shakes("scoop-2", -14, 0.05f),
                SkyClipBuilder.Shakes("scoop-3", 20, 0.1f),
                SkyClipBuilder.Squeezes("scoop-1"), SkyClipBuilder.Squeezes("scoop-2", 0.08f), SkyClipBuilder.Squeezes("scoop-3", 0.16f),
                Lift("cherry", (0, 0), (0.35f, 2), (0.8f, 0), (1, 0.35f), (1.2f, 0)), Turn("cherry", (0, 0), (0.8f, 720), (3, 720)),
            ]))
            {
                // Brings the scoops back to sleep, so that the next plane can wake them again.
                Transitions = [new("flies")],
            },
        ],
    };

    public static Encounter Friend => new("meet-ice-cream", Make) { RoomBelow = -Ground };

    private static SceneObject Make()
    {
        var cone = _cone.MakeFigure();
        // The sign mirrors the sideways speed: -1 gives -1 to -6 and 1 gives 1 to 6. Kept in
        // locals because IceCreamSplash and the place need the same two emitters.
        var (left, right) = (Drops(-1), Drops(1));
        var splash = new IceCreamSplash { splashLeft = left, splashRight = right };
        var crumbs = new SetHeroEatParticle { color = new Gradient((0, _pink), (1, Color.White)) };
        // The box is 3.2 high with its middle at -0.4, so it spans -2 to 1.2 and covers the scoops
        // rather than the isle. OnPlaneDetected needs splash and crumbs made beforehand, since
        // their methods go into its event.
        var place = new SceneObject("Ice cream",
            new SortingGroup { Order = SkyThing.Behind },
            new BoxCollider { Size = (2, 3.2f), Offset = (0, -0.4f), IsTrigger = true },
            new PlayHeroAnimation { triggerName = ConstantsPlanes.triggerEat },
            new OnPlaneDetected { _onPlaneEnter = new SceneEvent(Wake, splash.PlaySplashParticles, crumbs.SetHeroParticleColor) },
            splash, crumbs)
        { Layer = Layers.SkyLife };
        place.Add(Isle.Make(), at: (0, Ground));
        place.Add(cone, at: (0, Ground));
        // Add returns the splash object, so the blot hangs under it and shares its place.
        // IceCreamSplash is given the outer emitter only.
        place.Add("Left splash", at: (-0.6f, 0.1f), left).Add("Blot", Blot(-1));
        place.Add("Right splash", at: (0.6f, 0.1f), right).Add("Blot", Blot(1));
        return place;

        // Looks up the animator at the time of the call, so it relies on the one that came with
        // the cone's figure.
        void Wake()
        {
            cone.Get<Animator>()!.Set(Awake);
            Content.Sound("planes/ice-cream-splash").PlayOnce();
        }
    }

    /// <summary>
    /// Makes two tracks for one scoop, numbered from 1 as in the drawing: Wakes(3, 2.6) shows
    /// "awake" on eyes-3 and mouth-3 until 2.6 seconds, where null ends it. The time must lie
    /// within the 3-second clip, or the scoop would not close its eyes in it.
    /// </summary>
    private static ClipItem[] Wakes(int scoop, float until) =>
        [Show($"eyes-{scoop}", (0, "awake"), (until, null)), Show($"mouth-{scoop}", (0, "awake"), (until, null))];

    /// <param name="side">-1 to the left, 1 to the right.</param>
    private static ParticleEmitter Drops(int side) => new()
    {
        Sprites = [Content.Art("ice-drop")],
        PlayOnEnable = false,
        Loops = false,
        Order = SkyThing.Before,
        Shape = new RoundShape { Size = (1.2f, 2) },
        Burst = 46,
        Duration = 0.1f,
        Life = (0.7f, 1.4f),
        Speed = (1, 4),
        Velocity = ((side * 1f, side * 6f), (1, 5)),
        Force = (0, -13),
        Size = (0.8f, 2.6f),
        SizeOverLife = Curve.Line((0, 1), (1, 0.3f)),
    };

    /// <summary>A splash that is there for a moment, right where the plane has come in.</summary>
    private static ParticleEmitter Blot(int side) => new()
    {
        Sprites = [Content.Art("ice-splash")],
        PlayOnEnable = false,
        Loops = false,
        Order = SkyThing.Before,
        Burst = 1,
        Duration = 0.1f,
        Life = 0.5f,
        Turn = side > 0 ? 20 : 160,
        Size = 2.2f,
        SizeOverLife = Curve.Through((0, 0.3f), (0.3f, 1), (1, 1.15f)),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.6f, 1), (1, 0)] },
    };
}
