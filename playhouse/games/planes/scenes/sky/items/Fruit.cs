/*
 * Builds the three fruits, which differ in drawing, sound and color of crumbs. A touch calls
 * Snack.Bite; the snack holds an Eatable, with the triggers, sound and crumbs of the bites, and
 * the component for the pilot's part. The machine has two layers, one that jolts on Hit and one
 * that shows how much is left, so a jolt does not undo a bite.
 */
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>What the pilot eats up in three bites.</summary>
internal static class Fruit
{
    /// <summary>
    /// These names are triggers, states and the Eatable's list at once, and their number is the
    /// item's hitCount. The field must stay above Moves: static initializers run from top to
    /// bottom, and Moves would otherwise read null.
    /// </summary>
    private static readonly string[] _bites = ["Bite1", "Bite2", "Bite3"];

    public static SpawnItem Apple => Make("sky-apple", "bite-a", Color.Parse("#f2645a"));

    public static SpawnItem Melon => Make("sky-melon", "bite-b", Color.Parse("#ff7f7f"));

    public static SpawnItem Cheese => Make("sky-cheese", "bite-c", Color.Parse("#ffd34e"));

    private static AnimatorMachine Moves { get; } = new()
    {
        Parameters = [Parameter.Trigger(Hit), .. _bites.Select(static bite => Parameter.Trigger(bite))],
        FromAny = [new(Hit, Hit)],
        States =
        [
            new("Rest", Rest(3, Bobs(3, 0.1f), Sways(Middle, 3, 5), Blinks(1.6f))),
            new(Hit, new Clip("bitten", 0.58f, Squeezes(), Shakes(Middle, 8))) { Transitions = [new("Rest")] },
        ],
        Above =
        [
            new("Bites", new MachineState("Whole", Shows("0")), new("Bite1", Shows("1")), new("Bite2", Shows("2")), new("Bite3", Last))
            {
                // Each bite leads to the state of its own name, from whichever state the layer is
                // in. Bite2 thus shows picture "2" even if Bite1 was left out.
                FromAny = [.. _bites.Select(static bite => new Transition(bite, bite))],
            },
        ],
    };

    /// <summary>What is left has been seen, and goes.</summary>
    private static Clip Last => new("last", 1, Show("whole", (0, "3")), Scale("whole.3", (0, 1), (0.55f, 1), (0.7f, 1.15f), (0.92f, 0)));

    /// <summary>
    /// Has a single key at 0, so the picture changes at once and the length of the clip does not
    /// matter to it.
    /// </summary>
    private static Clip Shows(string variant) => new(variant, 0.1f, Show("whole", (0, variant)));

    private static SpawnItem Make(string drawing, string sound, Color crumbs) =>
        new(new Template(drawing, () => Build(drawing, sound, crumbs)), SpawnItemType.MULTIPLE_HIT)
        {
            // The hit count follows the list of bites, so the two cannot drift apart: three names,
            // three hits.
            triggerName = Hit,
            hitCount = _bites.Length,
        };

    private static SceneObject Build(string drawing, string sound, Color crumbs)
    {
        var fruit = SkyThing.Make(drawing, (2.6f, 2.6f), Moves);
        // The same emitter hangs in the scene and is given to the Eatable below, so the crumbs it
        // plays come from the fruit.
        var particles = Crumbs(crumbs);
        fruit.Add("Crumbs", particles);
        var eatable = fruit.Add(new Eatable
        {
            _interactionType = InteractionType.ByPlane,
            _stateMachine = fruit.GetBelow<Animator>(Search.All),
            _stateTriggers = _bites,
            _eatAudio = Content.Sound(sound),
            _audioSource = fruit.Add(new SoundSource()),
            _particles = particles,
        });
        var pilot = fruit.Add(new EatingObjectByTrigger { _eatParticleColor = new Gradient((0, crumbs), (1, Color.White)) });
        // Needs the Eatable and the pilot's component, so both are made before it.
        var snack = fruit.Add(new Snack { _eatable = eatable, _pilotsPart = pilot });
        fruit.Add(new PlaneEscort { _place = (1.25f, 0.35f), _scale = 0.5f, _seconds = 2.4f });
        var touch = fruit.Add(new EnableTouchDrag { _touchableObject = fruit });
        // One touch calls both methods, so the drag component and the snack must exist before this
        // line.
        fruit.Add(new TouchGesture { Touched = new SceneEvent(touch.UpdateSpawnedObject, snack.Bite) });
        return fruit;
    }

    /// <summary>
    /// With no rate, no loop and no start of its own, it stays still until something plays it, and
    /// then throws ten crumbs at once. The downward force makes them drop after they have flown
    /// out.
    /// </summary>
    private static ParticleEmitter Crumbs(Color color) => new()
    {
        Sprites = [Content.Art("confetti")],
        PlayOnEnable = false,
        Loops = false,
        Rate = 0,
        Burst = 10,
        Duration = 0.1f,
        Life = (0.5f, 0.9f),
        Speed = (1.5f, 4),
        Size = (0.5f, 0.9f),
        Turn = (0, 360),
        Spin = (-300, 300),
        Force = (0, -6),
        StartColor = (color, Color.White),
        SizeOverLife = Curve.Line((0, 1), (1, 0.2f)),
    };
}
