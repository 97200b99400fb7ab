using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>The drum of the concrete mixer: it turns on the way, and a touch makes it rumble and spill pebbles.</summary>
internal static class ConcreteMixer
{
    private static readonly string[] _pebbles = ["#ffd34e", "#ff9d4d", "#fff6e3", "#f2645a"];

    // Over the back of the car, behind its driver.
    private const int Order = -2;

    private static readonly AnimatorMachine _turning = new()
    {
        States = [new("Turning", new Clip("turning", 1.5f, Turn("spiral", Key.Linear(0, 0), Key.Linear(1.5f, -360))) { Loops = true })],
    };

    private static readonly Clip _rumble = new("rumble", 2.2f,
    [
        Turn("drum", ToAndFro(1, 5, 0, 2)),
        Lift("drum", ToAndFro(1, 7, 0, 0.05f)),
        Turn("churn", (0, 0), (0.6f, -360), (1.2f, -720)),
        Turn("chute", ToAndFro(1, 3, 0, -4)),
        .. Enumerable.Range(0, _pebbles.Length).SelectMany(Pebble),
    ]);

    public static void AddTo(SceneObject car)
    {
        var figure = car.Get<Figure>()!;
        var (drum, chute, spiral) = (figure.Part("drum"), figure.Part("chute"), figure.Part("spiral"));
        var mixer = car.Add("Load",
            new SortingGroup { Order = Order },
            new SoundSource { Clip = Content.Sound("cars/mixer-rumble") },
            new Animator(AnimatorMachine.Reactions("still", new MachineState(ConstantsCars.Tap, _rumble))),
            new ConcreteMixerCar());
        mixer.Add(chute).Add(new BoxCollider { IsTrigger = true });
        mixer.Add(drum).Add(new CircleCollider { IsTrigger = true, Radius = 1.9f });
        foreach (var (i, color) in _pebbles.Index())
            figure.Part("spill").Add($"pebble-{i}", new SpriteRenderer
            {
                Sprite = Content.Art("cars/pebble"),
                Color = Color.Parse(color),
                Order = -1,
            }).Active = false;

        // It turns by itself, and once more when all is shaken.
        var churn = drum.Add("churn", at: spiral.Transform.LocalPosition);
        churn.Transform.Index = spiral.Transform.Index;
        var turning = churn.Add("Turning", new Animator(_turning));
        turning.Add(spiral);
        spiral.Transform.LocalPosition = Vector3.Zero;
        turning.Add(new AnimatorEnable { animator = turning.Get<Animator>()! });
    }

    /// <summary>Each lands a little farther away than the one before.</summary>
    private static ClipItem[] Pebble(int number) =>
        PebbleFlight.Make($"pebble-{number}", start: 0.1f + 0.1f * number, speed: 0.9f + 0.35f * number);
}
