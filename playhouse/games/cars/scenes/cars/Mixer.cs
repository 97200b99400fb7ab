using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>The drum of the concrete mixer: it turns on the way, and a touch makes it rumble and spill pebbles.</summary>
internal static class Mixer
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

    /// <summary>Each falls to the ground a little farther away than the one before, hops once more and melts.</summary>
    private static ClipItem[] Pebble(int number)
    {
        const float gravity = 18, height = 4.5f, spilled = 3, hop = 3.2f;
        const float landing = 0.893f, melting = landing + 2 * hop / gravity, gone = melting + 0.5f;
        var (name, start) = ($"pebble-{number}", 0.1f + 0.1f * number);
        var speed = 0.9f + 0.35f * number;
        var keys = new Key[15];
        for (var i = 0; i < keys.Length; i++)
        {
            // The tenth falls on the ground, and the last lies there.
            var time = i < 10 ? landing * i / 9 : landing + (melting - landing) * (i - 9) / 5;
            var (from, throws, since) = i < 10 ? (0, spilled, time) : (-height, hop, time - landing);
            keys[i] = new Key(start + time, -speed * time, from + throws * since - gravity / 2 * since * since, Glide.Linear);
        }
        return
        [
            Switch(name, (start, true), (start + gone, false)),
            Move(name, keys),
            Turn(name, (start, 0), (start + landing, 200), (start + melting, 360)),
            Scale(name, (start + melting, 1, 1), (start + melting + 0.12f, 1.3f, 0.6f), (start + gone, 1.6f, 0)),
        ];
    }
}
