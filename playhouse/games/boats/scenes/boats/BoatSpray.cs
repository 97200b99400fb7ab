/*
 * Gives a boat its three kinds of water, each on a child object of its own at or just below the
 * height of the bow. AddTo measures the hull by the bow and stern marks in the drawing, and that
 * length sets how wide the drops and the crown are. The methods below it only describe how the
 * particles look and move. The emitters are then handed to BoatWaterParticles, BoatDropsParticles
 * and WaterSplash components, the last gathered in a BoatSplash.
 */
namespace Playhouse.Games.Boats;

/// <summary>The water that a boat throws up: a wake along the hull, drops that run off in the air, and a crown as it falls in.</summary>
internal static class BoatSpray
{
    /// <summary>
    /// Shared by trail, drops, crown and mist, which are all drawn in front; the bow wave alone
    /// uses BehindHull.
    /// </summary>
    private const int BeforeHull = 5;

    /// <summary>The sorting order of the bow wave, which leaves the face free.</summary>
    private const int BehindHull = -1;

    /// <param name="figure">The drawing, which marks where bow and stern cut the water.</param>
    /// <param name="scale">The drawing's scale.</param>
    public static void AddTo(SceneObject boat, Figure figure, float scale)
    {
        // The marks are in the drawing's units, so they are scaled to the boat's. A bow at 6 and a
        // stern at -6 with scale 0.5 become 3 and -3, which makes the length 6.
        var (bow, stern) = (figure.Part("bow").Transform.LocalPosition * scale, figure.Part("stern").Transform.LocalPosition * scale);
        // Positive only while the bow lies to the right of the stern, as the right and left sides
        // below also expect.
        var length = bow.X - stern.X;
        // The child stays at x 0, so the bow and stern positions hold unchanged as its right and
        // left sides.
        var wake = boat.Add("Wake", at: (0, bow.Y - 0.15f));
        wake.Add(new BoatWaterParticles
        {
            _waterParticles = Add(wake, "Bow wave", BowWave()),
            _trail = Add(wake, "Trail", Trail()),
            _rightSidePositionX = bow.X,
            _leftSidePositionX = stern.X,
        });
        var runOff = boat.Add("Run-off", at: (0, bow.Y));
        runOff.Add(new BoatDropsParticles { _airParticles = [Add(runOff, "Drops", Drops(length))] });
        // Two layers burst together: heavy drops, and a spray with half their burst factor and a
        // shorter least duration.
        var crown = boat.Add("Crown", at: (0, bow.Y));
        crown.Add(new BoatSplash
        {
            _crown =
            [
                AddSplash(crown, "Drops", Crown(length), new() { durationMin = 0.6f, durationFactor = 0.05f, burstFactor = 5 }),
                AddSplash(crown, "Spray", Mist(length), new() { durationMin = 0.3f, durationFactor = 0.03f, burstFactor = 2.5f }),
            ],
        });
    }

    /// <summary>
    /// Returns the emitter, so that it can be made, attached and assigned in one expression.
    /// </summary>
    private static ParticleEmitter Add(SceneObject to, string name, ParticleEmitter emitter)
    {
        to.Add(name, emitter);
        return emitter;
    }

    private static WaterSplash AddSplash(SceneObject to, string name, ParticleEmitter drops, WaterSplash splash)
    {
        // Switched off before the emitter joins the scene, whatever its maker had set, so that it
        // does not start by itself or repeat.
        drops.PlayOnEnable = drops.Loops = false;
        to.Add(name, drops, splash);
        return splash;
    }

    /// <summary>It goes along with the bow, and the headwind blows it back.</summary>
    private static ParticleEmitter BowWave() => new()
    {
        Sprites = [Content.Art("boats/spray"), Content.Art("boats/drop")],
        Order = BehindHull,
        InWorld = false,
        RateFactor = 2,
        Shape = new ConeShape { Opening = 60, Width = 0.4f, Angle = -25 },
        Life = (0.35f, 0.65f),
        Speed = (2, 4.2f),
        Size = (0.2f, 0.5f),
        Turn = (0, 360),
        Force = (-8, -8),
        ColorOverLife = new Gradient { Alphas = [(0, 0.95f), (0.6f, 0.9f), (1, 0)] },
    };

    private static ParticleEmitter Trail() => new()
    {
        Sprites = [Content.Art("boats/bubble-small")],
        Order = BeforeHull,
        Shape = new BoxShape { Size = (0.6f, 0.5f) },
        Life = (0.7f, 1.6f),
        Size = (0.2f, 0.5f),
        Velocity = (0, (0.1f, 0.4f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.1f, 1), (0.7f, 0.8f), (1, 0)] },
    };

    /// <summary>
    /// Covers 0.8 of the hull: at length 6 the box is 4.8 wide and leaves 0.6 free at each end.
    /// </summary>
    private static ParticleEmitter Drops(float width) => new()
    {
        Sprites = [Content.Art("boats/drop")],
        Order = BeforeHull,
        Shape = new BoxShape { Size = (width * 0.8f, 0.3f), Angle = 180 },
        Rate = 34,
        Speed = (3, 6),
        Size = (0.25f, 0.6f),
        Force = (0, -3),
    };

    private static ParticleEmitter Crown(float width) => new()
    {
        Sprites = [Content.Art("boats/drop")],
        Order = BeforeHull,
        Shape = new ConeShape { Opening = 100, Width = width },
        Life = (0.6f, 1.3f),
        Size = (0.25f, 0.7f),
        Force = (0, -14),
        SizeOverLife = Curve.Line((0, 1), (1, 0.5f)),
        ColorOverLife = new Gradient { Alphas = [(0.7f, 1), (1, 0)] },
    };

    /// <summary>
    /// Wider and flatter than the crown's drops: at length 6 it spans 6.6 and opens to 130 instead
    /// of 100. It grows while they shrink, and is gone after 0.7 seconds at most, where they may
    /// last 1.3.
    /// </summary>
    private static ParticleEmitter Mist(float width) => new()
    {
        Sprites = [Content.Art("boats/spray")],
        Order = BeforeHull,
        Shape = new ConeShape { Opening = 130, Width = width * 1.1f },
        Life = (0.3f, 0.7f),
        Size = (0.25f, 0.65f),
        Turn = (0, 360),
        Force = (0, -9),
        SizeOverLife = Curve.Line((0, 0.6f), (1, 1.3f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.95f), (0.4f, 0.7f), (1, 0)] },
    };
}
