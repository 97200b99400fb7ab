using Director;

namespace Playhouse.Tests;

public sealed class FlashMeterTests
{
    private const int Width = 96;
    private const int Height = 54;

    private static readonly Vector3 _white = Vector3.One;

    /// <summary>Films by the light of each point, from 0 to 1: red, green and blue.</summary>
    private static readonly (string Name, bool IsHarmful, Func<float, Vector2, Vector3> Light)[] _films =
    [
        ("black and white, 5 times a second", true, (time, _) => IsOn(time, 5) ? _white : default),
        ("0.4 and 0.52, 4 times a second", true, (time, _) => _white * (IsOn(time, 4) ? 0.52f : 0.4f)),
        ("0.3 to 0.6 in soft waves, 5 times a second", true, (time, _) => _white * (0.45f + 0.15f * MathF.Sin(time * 5 * MathF.Tau))),
        ("a third of a field, 5 times a second", true, (time, at) => _white * (IsIn(at, 0.2f) && IsOn(time, 5) ? 0.9f : 0.2f)),
        ("15 times a second", true, (time, _) => _white * (IsOn(time, 15) ? 0.7f : 0.3f)),
        ("every other picture", true, (time, _) => _white * (IsOn(time, 30) ? 0.7f : 0.3f)),
        ("red and black, too dark for its light to count", true, (time, _) => IsOn(time, 5) ? (0.4f, 0, 0) : default),
        ("black and white, 2.5 times a second", false, (time, _) => IsOn(time, 2.5f) ? _white : default),
        ("black and white, 3 times a second", false, (time, _) => IsOn(time, 3) ? _white : default),
        ("a tenth of a field", false, (time, at) => IsIn(at, 0.105f) && IsOn(time, 10) ? _white : default),
        ("0.4 and 0.47", false, (time, _) => _white * (IsOn(time, 10) ? 0.47f : 0.4f)),
        ("light and lighter", false, (time, _) => _white * (IsOn(time, 10) ? 1 : 0.82f)),
        ("bluish and gray", false, (time, _) => (0.2f, 0.2f, IsOn(time, 10) ? 0.3f : 0.2f)),
        ("a square that crosses the picture each second", false, (time, at) =>
            _white * (MathF.Abs(at.X - time % 1) < 0.1f && MathF.Abs(at.Y - 0.5f) < 0.2f ? 0.9f : 0.2f)),
        ("one long flash", false, (time, _) => _white * (time is > 0.5f and < 1 ? 1 : 0.3f)),
        ("a slow fade to black and back", false, (time, _) => _white * MathF.Abs(time / 1.5f - 1)),
        ("a fence that passes, 5 boards a second", false, (time, at) => _white * ((at.X * 3 + time * 5) % 1 < 0.5f ? 0.9f : 0.2f)),
    ];

    public static TheoryData<string> Films => [.. _films.Select(static film => film.Name)];

    [Theory]
    [MemberData(nameof(Films))]
    public void More_than_three_flashes_a_second_are_harmful(string name)
    {
        var (_, isHarmful, light) = _films.Single(film => film.Name == name);
        var meter = new FlashMeter();
        var picture = new Bitmap(Width, Height);
        for (var frame = 0; frame < 180; frame++)
        {
            for (var y = 0; y < Height; y++)
                for (var x = 0; x < Width; x++)
                    picture[x, y] = ToColor(light(frame / 60f, (x / (float)Width, y / (float)Height)));
            meter.Add(picture);
        }

        Assert.Equal(isHarmful, meter.IsHarmful);
    }

    private static bool IsOn(float time, float timesPerSecond) => (time + 0.001f) * timesPerSecond % 1 < 0.5f;

    private static bool IsIn(Vector2 at, float size) => at.X >= 0.3f && at.X < 0.3f + size && at.Y >= 0.3f && at.Y < 0.3f + size;

    private static Color32 ToColor(Vector3 light) => new Color(ToShown(light.X), ToShown(light.Y), ToShown(light.Z));

    private static float ToShown(float light) => light <= 0.0031308f ? light * 12.92f : 1.055f * MathF.Pow(light, 1 / 2.4f) - 0.055f;
}
