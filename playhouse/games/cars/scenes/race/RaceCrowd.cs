using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Three animals behind a fence at the finish. They never stop cheering, and each leaps and shouts under a finger.</summary>
internal static class RaceCrowd
{
    private const string Leap = "Leap";

    /// <summary>Seconds after which their cheering repeats.</summary>
    private const float Round = 1.5f;

    private static readonly string[] _voices = ["fan-high", "fan-middle", "fan-low"];

    // From the feet up.
    private static readonly Vector2 _size = (2.6f, 2.8f);

    // Nobody hops at the same time as his neighbor.
    private static readonly AnimatorMachine[] _fans =
    [
        Hopping(1, (0, 0), (0.2f, 0.45f), (0.4f, 0), (0.6f, 0.3f), (0.8f, 0)),
        Hopping(2, (0.5f, 0), (0.7f, 0.4f), (0.9f, 0), (1.1f, 0.45f), (1.3f, 0)),
        Hopping(3, (0.2f, 0), (0.4f, 0.35f), (0.6f, 0), (0.9f, 0.5f), (1.15f, 0)),
    ];

    /// <summary>The fish can't hop, as it sits in a bowl on a table.</summary>
    private static readonly AnimatorMachine _fish = Cheering(
        Clip.Lift("fish", Clip.ToAndFro(Round, 2, -0.04f, 0.08f)), Clip.Turn("fish", Clip.ToAndFro(Round, 1, -12, 12)));

    public static SceneObject Make(SceneObject crowd)
    {
        // A row for each animal.
        var shouts = new SoundRandom { _soundSO = new SoundAsset { soundData = [.. _voices.Select(VoicesFrom)] } };
        crowd.Add(shouts);
        for (var i = 0; i < _voices.Length; i++)
        {
            var row = i;
            var fan = crowd.Get<Figure>()!.Part($"fan-{i + 1}");
            // By itself it would feel only the picture of a tail.
            fan.Add(new BoxCollider { Size = _size, Offset = (0, 1), IsTrigger = true });
            var animator = fan.Add(new Animator(fan.Find("fish") == null ? _fans[i] : _fish));
            fan.Add(new TouchReaction
            {
                _reaction = () =>
                {
                    animator.Set(Leap);
                    shouts.PlayRandomClip(row);
                },
            });
        }
        return crowd;
    }

    private static AnimatorMachine Hopping(int fan, params ReadOnlySpan<Key> hops) => Cheering(
        Clip.Lift(Clip.Whole, hops),
        Clip.Turn($"arm-{fan}-left", Clip.ToAndFro(Round, 2, -8, 10)),
        Clip.Turn($"arm-{fan}-right", Clip.ToAndFro(Round, 2, 8, -10)));

    private static AnimatorMachine Cheering(params ReadOnlySpan<ClipItem> items) =>
        AnimatorMachine.Reactions(new("Cheers", new Clip("cheers", Round, items) { Loops = true }), new MachineState(Leap, Movements.Hop));

    private static SoundData VoicesFrom(string first, int number) => new()
    {
        _clips = [.. _voices[number..].Concat(_voices[..number]).Select(voice => Content.Sound($"cars/{voice}"))],
    };
}
