using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>Three animals behind a fence at the finish. They never stop cheering, and each leaps and shouts under a finger.</summary>
internal static class RaceCrowd
{
    private static readonly string[] _voices = ["fan-high", "fan-middle", "fan-low"];

    // From the feet up.
    private static readonly Vector2 _size = (2.6f, 2.8f);

    // Nobody hops at the same time as his neighbor.
    private static readonly Clip _cheer = new("cheer", 1.5f,
        Clip.Lift("fan-1", (0, 0), (0.2f, 0.45f), (0.4f, 0), (0.6f, 0.3f), (0.8f, 0)),
        Clip.Lift("fan-2", (0.5f, 0), (0.7f, 0.4f), (0.9f, 0), (1.1f, 0.45f), (1.3f, 0)),
        Clip.Lift("fan-3", (0.2f, 0), (0.4f, 0.35f), (0.6f, 0), (0.9f, 0.5f), (1.15f, 0)),
        Clip.Turn("arm-*-left", (0, -8), (0.35f, 10), (0.75f, -8), (1.1f, 10), (1.5f, -8)),
        Clip.Turn("arm-*-right", (0, 8), (0.35f, -10), (0.75f, 8), (1.1f, -10), (1.5f, 8)))
    {
        Loops = true,
    };

    public static SceneObject Make(SceneObject crowd)
    {
        // A row for each animal.
        var shouts = new SoundRandom { _soundSO = new SoundAsset { soundData = [.. _voices.Select(VoicesFrom)] } };
        crowd.Add(shouts);
        crowd.Add(new ClipPlayer { First = _cheer });
        for (var i = 0; i < _voices.Length; i++)
        {
            var row = i;
            var fan = crowd.Get<Figure>()!.Part($"fan-{i + 1}");
            // By itself it would feel only the picture of a tail.
            fan.Add(new BoxCollider { Size = _size, Offset = (0, 1), IsTrigger = true });
            fan.Add(new TouchReaction { _movement = Movements.Hop, _reaction = () => shouts.PlayRandomClip(row) });
        }
        return crowd;
    }

    private static SoundData VoicesFrom(string first, int number) => new()
    {
        _clips = [.. _voices[number..].Concat(_voices[..number]).Select(voice => Content.Sound($"cars/{voice}"))],
    };
}
