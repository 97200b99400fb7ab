using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>What all who live below the water have in common.</summary>
internal static class DeepAnimal
{
    /// <summary>Those who stand on the ground do so on a hill of sand, in the lower part of the picture of a boat that sails.</summary>
    public const float Ground = Dune.Top - 0.3f;

    /// <summary>From the ground up to the boats, so that one above it is felt.</summary>
    private const float SensorHeight = 4.5f;

    /// <summary>Awake only near the camera.</summary>
    public static SceneObject Place(string name) => new(name, new ObjectView { disableChildren = true, width = -7 });

    /// <summary>Its drawing, which moves by a machine and answers a finger in its own frame.</summary>
    /// <param name="sound">Null where its clips have sounds.</param>
    /// <param name="answer">What a finger does besides.</param>
    public static Animator Add(SceneObject place, Vector2 at, SceneObject figure, AnimatorMachine machine, string? sound, Action<Animator> answer)
    {
        var animator = figure.Add(new Animator(machine) { KeepsState = true });
        AddTickles(figure, sound, () => answer(animator));
        place.Add(figure, at: at);
        return animator;
    }

    /// <summary>A finger on the drawing makes bubbles too.</summary>
    public static void AddTickles(SceneObject figure, string? sound, Action answer)
    {
        const int bubblesOfTouch = 6;
        var bubbles = figure.Add("Bubbles", Bubbles(rate: 0)).Get<ParticleEmitter>()!;
        bubbles.Shape = new RoundShape { Size = (0.9f, 0.9f) };
        figure.Add(new SortingGroup { Order = SeaOrders.DeepAnimals });
        figure.Add(new YieldsCorner());
        figure.Add(new Tickles
        {
            _sound = sound == null ? null : Content.Sound(sound),
            _answer = () =>
            {
                bubbles.Emit(bubblesOfTouch);
                answer();
            },
        });
    }

    /// <summary>An area above the ground that tells of the boat.</summary>
    public static OnBoatDetected AddSensor(SceneObject place, float width)
    {
        var sensor = new OnBoatDetected { _boxSizing = true };
        place.Add("Sensor", at: (0, Dune.Top + SensorHeight / 2), new BoxCollider { Size = (width, SensorHeight), IsTrigger = true }, sensor);
        return sensor;
    }

    public static ParticleEmitter Bubbles(float rate) => new()
    {
        Sprites = [Content.Art("bubble-small")],
        Order = SeaOrders.DeepAnimals + 1,
        Rate = rate,
        Life = (1.2f, 2),
        Size = (0.25f, 0.6f),
        Velocity = ((-0.2f, 0.2f), (0.8f, 1.4f)),
        SizeOverLife = Curve.Line((0, 0.4f), (0.3f, 1)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.15f, 1), (0.85f, 1), (1, 0)] },
    };
}
