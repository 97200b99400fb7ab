using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>What the aquarium has beside its body: wheels on bouncing springs, and a bowl in which fish swim.</summary>
internal static class Aquarium
{
    private const int SpringOrder = -3;

    // From the hub up to below the body.
    private const float SpringLength = 1.82f;

    private const float Round = 8;

    private const int Bubbles = 5;

    private static readonly ClipItem[] _fish =
    [
        Move("fish-1", (0, -0.25f, 0.1f), (2, 0.7f, -0.1f), (3.8f, 1.5f, 0.1f), (5.8f, 0.6f, -0.1f), (Round, -0.25f, 0.1f)),
        Scale("fish-1", (0, 1, 1), (3.6f, 1, 1), (4, -1, 1), (7.6f, -1, 1), (Round, 1, 1)),
        Turn("tail-1", ToAndFro(Round, 16, -18, 18)),
        Move("fish-2", (0, 0.6f, -0.2f), (2, -0.4f, 0.1f), (3.8f, -1.3f, -0.2f), (5.8f, -0.4f, 0.1f), (Round, 0.6f, -0.2f)),
        Scale("fish-2", (0, -1, 1), (4.2f, -1, 1), (4.6f, 1, 1), (7.2f, 1, 1), (7.6f, -1, 1)),
        Turn("tail-2", ToAndFro(Round, 16, 18, -18)),
        Turn("weed", ToAndFro(Round, 3, -6, 6)),
    ];

    private static readonly Clip _somersault = new("somersault", 1.4f,
    [
        Turn("fish-1", (0, 0), (0.8f, 360)),
        Turn("fish-2", (0.2f, 0), (1, -360)),
        .. Enumerable.Range(0, Bubbles).SelectMany(Bubble),
    ]);

    private static readonly AnimatorMachine _bowl = new()
    {
        Parameters = [Parameter.Bool("IsMoving")],
        States = [new("Fish", new Clip("fish", Round, _fish) { Loops = true })],
        Above =
        [
            new("Water",
                new MachineState("Calm", new Clip("calm", 3.2f, Turn("water", ToAndFro(3.2f, 1, -2, 2))) { Loops = true })
                { Transitions = [new("Stirred", "IsMoving") { Blend = 0.6f }] },
                new MachineState("Stirred", new Clip("stirred", 1.6f, Turn("water", ToAndFro(1.6f, 1, -6, 6))) { Loops = true })
                { Transitions = [new("Calm", "!IsMoving") { Blend = 1.2f }] }),
            new("Answer", "still", new MachineState(ConstantsCars.Tap, _somersault) { Transitions = [new("still")] }),
        ],
    };

    public static void AddTo(SceneObject car)
    {
        AddBowl(car);
        foreach (var (i, joint) in car.Get<CarWheel>()!.wheels.Index())
        {
            var wheel = joint.Connected!.SceneObject;
            var spring = new SpriteRenderer
            {
                Sprite = Content.Art("cars/spring"),
                Mode = SpriteMode.Sliced,
                Size = (0.9f, SpringLength),
                Order = SpringOrder,
            };
            car.Add("Spring", at: wheel.Transform.LocalPosition + new Vector3(0, SpringLength / 2), spring);
            joint.Suspension = new(Frequency: 6, Damping: 0.45f);
            wheel.Add(new MonkeyWheelAnimation { WheelSpring = spring, wheelIndex = i });
        }
    }

    private static void AddBowl(SceneObject car)
    {
        var bowl = car.Child("Back")!;
        var water = car.Get<Figure>()!.Part("water");
        for (var i = 0; i < Bubbles; i++)
        {
            var picture = new SpriteRenderer { Sprite = Content.Art("cars/air-bubble") };
            water.Add($"bubble-{i}", at: ((i * 2 % Bubbles - 2) * 0.4f, -0.7f), picture).Active = false;
        }
        car.Add(new WaterCarScript { _animator = bowl.Add(new Animator(_bowl)) });
        bowl.Add(new CircleCollider { IsTrigger = true, Radius = 1.7f, Offset = water.Transform.LocalPosition });
        bowl.WithTouchReaction(ConstantsCars.Tap, "cars/aquarium-bubbles");
    }

    /// <summary>They rise to the top of the water, one after the other.</summary>
    private static ClipItem[] Bubble(int number)
    {
        var (name, start) = ($"bubble-{number}", 0.12f * number);
        return
        [
            Switch(name, (start, true), (start + 0.8f, false)),
            Move(name, (start, 0, 0), (start + 0.25f, 0.08f, 0.4f), (start + 0.5f, -0.06f, 0.85f), (start + 0.8f, 0, 1.3f)),
            Scale(name, (start, 0.4f), (start + 0.7f, 1), (start + 0.8f, 1.2f)),
        ];
    }
}
