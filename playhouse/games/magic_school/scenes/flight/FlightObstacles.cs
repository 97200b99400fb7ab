/*
 * Builds the three obstacles of the flight, each with its own animation: a loop at rest and an
 * answer that the trigger "Hit" starts. Each factory hands a drawing and its machine to Make,
 * which puts the animated figure inside an outer object that carries the collider and the
 * obstacle's behaviour. The clips work on parts of the figure by name, so the names in them must
 * match the drawing or whatever is added to it. Sounds within the clips go through FlightSounds,
 * which must know them by name.
 */
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>What is in the raccoon's way, and takes it with humor. Angles are degrees to the left.</summary>
internal static class FlightObstacles
{
    /// <summary>
    /// Names the drops both where Cloud adds them and where the sneeze switches them on and off, so
    /// the two must stay the same.
    /// </summary>
    private const string Drops = "drops";

    /// <summary>It has a cold.</summary>
    private static readonly AnimatorMachine _cloud = Answers("sneezes",
        Loop("sulks", 3,
        [
            Lift(Middle, ToAndFro(3, 1, -0.02f, 0.02f)),
            Stretch("cloud", ToAndFro(3, 2, 0.97f, 1.03f)),
            Turn("hat", ToAndFro(3, 1, -3, 3)),
            Turn("bobble", ToAndFro(3, 2, -14, 14)),
            Scale("nose", (0, 1), (2, 1), (2.15f, 1.18f), (2.3f, 1), (2.45f, 1.18f), (2.6f, 1)),
            Move("pupil*", (0, -0.014f, 0), (1.4f, -0.014f, 0), (1.6f, 0, 0.006f), (2.6f, 0, 0.006f), (2.8f, -0.014f, 0)),
        ]),
        Act("sneezes", 1.7f,
        [
            Scale(Middle, (0, 0.9f, 1.08f), (0.1f, 1.06f, 0.95f), (0.38f, 0.94f, 1.14f), (0.46f, 1.2f, 0.82f), (0.7f, 0.95f, 1.05f),
                (0.9f, 1)),
            Turn(Middle, (0, 0), (0.38f, -9), (0.46f, 10), (0.8f, -3), (1, 0)),
            Lift("hat", (0.42f, 0), (0.66f, 0.42f), (0.98f, 0), (1.05f, 0.03f), (1.12f, 0)),
            Turn("hat", (0.42f, 0), (0.7f, 26), (0.98f, 0)),
            Scale("nose", (0, 1), (0.36f, 1.3f), (0.46f, 0.9f), (0.7f, 1.1f), (1, 1)),
            Show("mouth", (0, "ah"), (0.42f, "sneeze"), (0.8f, "ah"), (1.5f, null)),
            Show("lids", (0, "grumpy"), (0.3f, "shut"), (0.85f, "grumpy")),
            Switch(Drops, (0.42f, true), (1.65f, false)),
            Hear("flight-sneeze", 0),
        ]));

    /// <summary>
    /// Basket and balloon lean opposite ways at rest and in the answer: while everything tips to
    /// -20, the basket swings to 40. The giggle sounds at 0.5 seconds, just when the mouth turns
    /// from "o" to a smile.
    /// </summary>
    private static readonly AnimatorMachine _balloon = Answers("giggles",
        Loop("drifts", 3.4f,
        [
            Lift(Middle, ToAndFro(3.4f, 1, -0.02f, 0.02f)),
            Turn("balloon", ToAndFro(3.4f, 1, -3, 3)),
            Turn("basket", ToAndFro(3.4f, 1, 6, -6)),
            Show("lids", (0, "open"), (2.9f, "happy"), (3.1f, "open")),
        ]),
        Act("giggles", 1.8f,
        [
            Scale("balloon", (0, 1), (0.08f, 0.72f, 1.16f), (0.22f, 1.2f, 0.88f), (0.36f, 0.9f, 1.08f), (0.5f, 1.07f, 0.96f), (0.64f, 1)),
            Turn(Middle, (0, 0), (0.12f, -20), (0.4f, 13), (0.7f, -8), (1, 5), (1.4f, 0)),
            Turn("basket", (0, 0), (0.15f, 40), (0.45f, -30), (0.75f, 20), (1.05f, -12), (1.4f, 0)),
            Show("mouth", (0, "o"), (0.5f, "smile")),
            Show("lids", (0, "open"), (0.5f, "happy"), (1.7f, "open")),
            Hear("flight-giggle", 0.5f),
        ]));

    /// <summary>
    /// The whirl starts at 14 degrees, the middle of the 8 to 20 at rest, and ends at 374, which is
    /// 14 after one whole round. Without the extra 360 it would not turn around, and with another
    /// rest angle it would jerk on going back.
    /// </summary>
    private static readonly AnimatorMachine _kite = Answers("whirls",
        Loop("flutters", 2.4f,
        [
            Turn(Middle, ToAndFro(2.4f, 1, 8, 20)),
            Lift(Middle, ToAndFro(2.4f, 2, -0.015f, 0.02f)),
            Turn("tail", ToAndFro(2.4f, 3, -42, -20)),
            Turn("bows", ToAndFro(2.4f, 3, 5, -5)),
        ]),
        Act("whirls", 1.9f,
        [
            Turn(Middle, (0, 14), (0.9f, 374), (1.15f, 366), (1.4f, 374)),
            Scale(Middle, (0, 0.85f), (0.2f, 1.12f), (0.9f, 1)),
            Turn("tail", (0, -30), (0.3f, -80), (0.9f, -60), (1.2f, 10), (1.5f, -30)),
            Show("lids", (0, "dizzy"), (1.85f, "open")),
            Show("mouth", (0, "wavy"), (1.85f, "smile")),
            Hear("flight-giggle", 1),
        ]));

    public static SceneObject Cloud()
    {
        // The drops go on the body and not on the outer cloud, because the animator that switches
        // them sits on the body.
        var (cloud, body) = Make("flight-cloud-grumpy", size: 0.8f, reach: 0.9f, _cloud);
        var drops = body.Add(Drops, at: (-0.2f, -0.5f), new ParticleEmitter
        {
            Sprites = [FlightRoom.Art("flight-sneeze")],
            Order = 1,
            Loops = false,
            Burst = 14,
            Shape = new ConeShape { Opening = 50 },
            Speed = (4, 9),
            Life = (0.4f, 0.8f),
            Size = (0.5f, 1.1f),
            Force = (0, -7),
            SizeOverLife = Curve.Through((0, 0.6f), (0.3f, 1), (1, 0.2f)),
        });
        drops.Transform.Angle = 90;
        // Inactive until the sneeze switches the drops on at 0.42 seconds. They live 0.8 seconds
        // at most, so a burst is over by about 1.22, well before they are switched off at 1.65.
        drops.Active = false;
        return cloud;
    }

    /// <summary>
    /// Builds a new object on each call, which the track needs because it has two pieces with a
    /// balloon. Only the machine is shared.
    /// </summary>
    public static SceneObject Balloon() => Make("flight-balloon", size: 0.8f, reach: 0.95f, _balloon).Obstacle;

    public static SceneObject Kite() => Make("flight-kite", size: 0.8f, reach: 0.75f, _kite).Obstacle;

    /// <param name="reach">Less than what is seen of it, so that a near miss is one.</param>
    private static (SceneObject Obstacle, SceneObject Body) Make(string drawing, float size, float reach, AnimatorMachine machine)
    {
        var body = Content.Figure($"{FlightRoom.Pack}/{drawing}", size);
        var animator = body.Add(new Animator(machine));
        // The collider sits on the parent of the animated figure, so the squashing and turning of
        // the clips does not change what can be hit. The order given to Obstacle is one above
        // FlightHero.Order and one below the sparks of the food.
        var obstacle = new SceneObject(drawing,
            new SortingGroup(),
            new CircleCollider { Radius = reach, IsTrigger = true },
            new Obstacle { _orderLayerOnHitComplete = FlightHero.Order + 1 },
            new ObstacleBounce { _animator = animator });
        obstacle.Add(body);
        return (obstacle, body);
    }

    /// <summary>
    /// The given name is both that of the answering state and the target of "Hit", so they cannot
    /// drift apart. The way back to "rests" names no trigger, so nobody has to end the answer.
    /// </summary>
    private static AnimatorMachine Answers(string name, Clip rest, Clip answer) => new()
    {
        Parameters = [Parameter.Trigger("Hit")],
        States = [new("rests", rest), new(name, answer) { Transitions = [new("rests")] }],
        FromAny = [new(name, "Hit") { Blend = 0.05f }],
    };

    /// <summary>
    /// Plays a sound at a moment of a clip, in seconds. The name must be among those that
    /// FlightSounds.AddTo registers.
    /// </summary>
    private static ClipItem Hear(string sound, float at) => Call(at, () => FlightSounds.Play(sound));
}
