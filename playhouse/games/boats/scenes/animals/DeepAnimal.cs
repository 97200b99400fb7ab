using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>What the animals below the water have in common: they are tickled, feel boats, and make bubbles.</summary>
internal static class DeepAnimal
{
    /// <summary>The height at which those stand that don't swim: on a hill of sand, so that they are seen from a boat that sails.</summary>
    public const float Ground = Dune.Top - 0.3f;

    /// <summary>The height of the area in which boats are felt, from the ground up.</summary>
    private const float SensorHeight = 4.5f;

    /// <summary>An animal's place on the way, awake only near the camera.</summary>
    public static SceneObject Place(string name) => new(name, new ObjectView { disableChildren = true, width = -7 });

    /// <summary>Its drawing, which moves by a machine and answers a finger.</summary>
    /// <param name="sound">The answer's; null where its clips have sounds.</param>
    /// <param name="answer">Called at each touch.</param>
    public static Animator AddTo(
        SceneObject place, Vector2 at, SceneObject figure, AnimatorMachine machine, string? sound, Action<Animator> answer)
    {
        var animator = figure.Add(new Animator(machine) { KeepsState = true });
        AddTouchReaction(figure, sound, () => answer(animator));
        place.Add(figure, at: at);
        return animator;
    }

    /// <summary>Lets the drawing answer a finger, always with bubbles.</summary>
    public static void AddTouchReaction(SceneObject figure, string? sound, Action answer)
    {
        const int bubblesOfTouch = 6;
        var bubbles = figure.Add("Bubbles", Bubbles(rate: 0)).Get<ParticleEmitter>()!;
        bubbles.Shape = new RoundShape { Size = (0.9f, 0.9f) };
        figure.Add(new SortingGroup { Order = SeaSortingOrders.DeepAnimals });
        figure.Add(new CornerTouchFilter());
        figure.Add(new TouchReaction
        {
            _sound = sound == null ? null : Content.Sound(sound),
            _reaction = () =>
            {
                bubbles.Emit(bubblesOfTouch);
                answer();
            },
        });
    }

    /// <summary>A swimmer greets a boat that comes close.</summary>
    /// <param name="area">The area in which a boat is greeted.</param>
    public static void AddGreeting(SceneObject swimmer, BoxCollider area, string sound, Action greet)
    {
        var sensor = new OnBoatDetected();
        AddGreeting(swimmer, sensor._onBoatEnter, sound, greet);
        area.IsTrigger = true;
        swimmer.Add(area);
        swimmer.Add(sensor);
    }

    /// <param name="meeting">Raised when it meets a boat.</param>
    public static void AddGreeting(SceneObject swimmer, SceneEvent meeting, string sound, Action greet)
    {
        var voice = swimmer.Add(new SoundSource { Clip = Content.Sound(sound), Volume = 0.5f });
        meeting.Add(voice.Play);
        meeting.Add(greet);
    }

    /// <summary>An area above the ground that tells of the boat.</summary>
    public static OnBoatDetected AddSensor(SceneObject place, float width)
    {
        var sensor = new OnBoatDetected { _boxSizing = true };
        place.Add("Sensor", at: (0, Dune.Top + SensorHeight / 2),
            new BoxCollider { Size = (width, SensorHeight), IsTrigger = true }, sensor);
        return sensor;
    }

    public static ParticleEmitter Bubbles(float rate) => new()
    {
        Sprites = [Content.Art("bubble-small")],
        Order = SeaSortingOrders.DeepAnimals + 1,
        Rate = rate,
        Life = (1.2f, 2),
        Size = (0.25f, 0.6f),
        Velocity = ((-0.2f, 0.2f), (0.8f, 1.4f)),
        SizeOverLife = Curve.Line((0, 0.4f), (0.3f, 1)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.15f, 1), (0.85f, 1), (1, 0)] },
    };
}
