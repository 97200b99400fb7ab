/*
 * Builds the helicopter that flies, and a still one for show. An outer object has the body, the
 * collider and the joint, and the animated picture hangs below it, so shaking and bobbing never
 * disturb the physics. Make seats the raccoon in the picture and gives the drag the animator and
 * the walls, and the rotor's sound the drag. Answer is called later, once there is a flight, which
 * itself needs this helicopter.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The helicopter: light, nearly without weight, and with the raccoon at its stick.</summary>
internal static class IslandHelicopter
{
    /// <summary>
    /// Both the trigger and the state it leads to bear this name.
    /// </summary>
    private const string Laughs = "Laughs";

    /// <summary>The scale of the raccoon's drawing: he fits behind the window.</summary>
    private const float PilotSize = 0.3f;

    /// <summary>The middle of his drawing above his hips.</summary>
    private static readonly Vector2 _pilotAboveSeat = (0, 0.63f);

    /// <summary>Where the cabin hides what is above his window, from the seat: no hat looks out of its roof.</summary>
    private static readonly Vector2[] _cabin = [(-1.1f, -0.5f), (1.1f, -0.5f), (1, 1.1f), (0.45f, 1.65f), (-0.6f, 1.65f), (-1.1f, 1.1f)];

    /// <summary>Nearer to a finger than the boat, over which it flies.</summary>
    private const float Depth = -1;

    /// <summary>The collider's outline, around skids, cabin and rotor.</summary>
    private static readonly Vector2[] _shape =
        [(-1.1f, -1.29f), (1.25f, -1.29f), (1.85f, -0.4f), (1.9f, 0.2f), (1.6f, 1.55f), (-1.8f, 1.55f), (-2.2f, 0.5f), (-1.3f, -0.9f)];

    /// <summary>
    /// Stands leads to Starts when Run is set, and Starts leads on to Runs without a condition, so
    /// even if Run is taken back early the rotor passes through Runs before it stands. In Runs the
    /// tail rotor makes five whole turns in 2.4 seconds, so the loop closes unseen. All three set
    /// the blur themselves, so none inherits it from the state before. The face is a layer above
    /// and can laugh whatever the rotor does.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("Run"), Parameter.Trigger(Laughs)],
        States =
        [
            new("Stands", new Clip("stands", 3, Switch("rotor-blur", (0, false)), Turn("tail-rotor", (0, 0))) { Loops = true })
            { Transitions = [new("Starts", "Run")] },
            new("Starts", new Clip("starts", 0.9f,
                Scale("rotor", (0, 1, 1), (0.25f, 0.1f, 1), (0.45f, 1, 1), (0.58f, 0.1f, 1), (0.7f, 1, 1), (0.78f, 0.1f, 1), (0.86f, 1, 1)),
                Turn("tail-rotor", (0, 0), (0.9f, -360)),
                Move(Middle, ToAndFro(0.9f, 7, (-0.02f, 0), (0.02f, 0))),
                Switch("rotor-blur", (0, false)))) { Transitions = [new("Runs")] },
            new("Runs", new Clip("runs", 2.4f,
                Scale("rotor", ToAndFro(2.4f, 20, (0.96f, 1), (0.3f, 1))),
                Fade("rotor", (0, 0.45f)),
                Switch("rotor-blur", (0, true)), Scale("rotor-blur", ToAndFro(2.4f, 16, (1, 1), (0.97f, 1.25f))),
                Turn("tail-rotor", Key.Linear(0, 0), (2.4f, -360 * 5)),
                Lift(Middle, ToAndFro(2.4f, 1, -0.05f, 0.05f))) { Loops = true })
            { Transitions = [new("Stands", "!Run")] },
        ],
        Above =
        [
            new("Face",
                new MachineState("Looks", new Clip("looks", 6,
                    Scale("eyes", Blinks.At(1.3f, 4.2f, 4.5f)),
                    Move("pupil-*", (0, 0, 0), (2, 0, 0), (2.2f, -0.04f, 0.05f), (3.4f, -0.04f, 0.05f), (3.6f, 0, 0))) { Loops = true }),
                new MachineState(Laughs, new Clip("laughs", 0.9f,
                    Show("mouth", (0, "open"), (0.8f, "smile")),
                    Scale("eyes", (0, 1, 1), (0.08f, 1.1f, 1.15f), (0.5f, 1.05f, 1.1f), (0.9f, 1, 1)))) { Transitions = [new("Looks")] })
            { FromAny = [new(Laughs, Laughs)] },
        ],
    };

    /// <summary>It stands still.</summary>
    public static SceneObject MakeLandmark()
    {
        // No animator is added here to hide the blur, as the standing state does for the flying
        // one, so it is switched off by hand.
        var helicopter = Content.Figure("helicopter");
        helicopter.Get<Figure>()!.Part("rotor-blur").Active = false;
        return helicopter;
    }

    public static SceneObject Make(HelicopterBoundary boundary)
    {
        var picture = Content.Figure("helicopter");
        var seat = picture.Get<Figure>()!.Part("seat");
        // This outline is not seen itself: it is the mask outside of which the raccoon is cut off.
        // It hangs on the seat and so moves with the picture.
        seat.Add("Cabin", new PolygonRenderer { Points = _cabin, Masking = Masking.Mask });
        // The raccoon is described here by machine, scale and a finishing step, Seat, which gets
        // his object; his place is a child of the seat, raised because his drawing is centered
        // above his hips.
        seat.Add(new HelicopterHero
        {
            _heroDatum = IslandHeroes.Make(HelicopterPilotAnimations.Machine, PilotSize, Seat),
            _heroPos = seat.Add("Pilot's place", at: _pilotAboveSeat).Transform,
        });
        // The animator sits on the picture, not on the outer object, so the clips' Middle is the
        // drawing's and not the body's.
        var drag = new HelicopterDrag { _animator = picture.Add(new Animator(_machine)), _helicopterBoundary = boundary };
        // Without gravity it hangs where it is left, drag of 0.9 lets it glide to a halt, and
        // frozen rotation keeps it upright when it bumps into something. The joint starts switched
        // off, so nothing pulls at it until it is given a goal.
        var helicopter = new SceneObject("Helicopter",
            new SortingGroup { Order = SeaSortingOrders.BeforeBoats },
            new Body { Mass = 0.2f, GravityFactor = 0, Drag = 0.9f, Frozen = BodyAxes.Rotation },
            new PolygonCollider { Points = _shape, Friction = 0.1f },
            new TargetJoint { Enabled = false }, drag, new CornerTouchFilter())
        { Layer = Layers.LooseThings };
        // The airfield reads this depth again when it places the helicopter, so it must be set
        // before Make returns.
        helicopter.Transform.LocalPosition = (0, 0, Depth);
        helicopter.Add(picture);
        // Only prepared here: the sound component below gets both the drag and this source, to fit
        // the hum to the flight.
        var hum = new SoundSource { Clip = Content.Sound("rotor-hum"), Loops = true };
        helicopter.Add("Rotor's sound", hum);
        helicopter.Add(new RotorSound { _helicopter = drag, _source = hum });
        return helicopter;
    }

    /// <summary>It answers each finger, also one that takes it along.</summary>
    public static void Answer(SceneObject helicopter, HelicopterFlight flight) =>
        helicopter.Add(new TouchReaction { _sound = Content.Sound("rotor-toot"), _reaction = flight.AnswerTap });

    private static void Seat(SceneObject raccoon)
    {
        // The group keeps his many sprites together in the drawing order, so that parts of the
        // helicopter cannot slip between them.
        raccoon.Add(new SortingGroup());
        // Works together with the cabin's mask: what lies outside that outline, such as a tall
        // hat, is not drawn.
        raccoon.SetMaskingBelow(Masking.Inside);
    }
}
