using System.Globalization;
using Packer;

namespace Bookmaker;

/// <summary>A spoken line, and the seconds between which each of its words is heard.</summary>
internal sealed record Recording(Func<byte[]> Sound, IReadOnlyList<(float From, float To)> Words)
{
    /// <summary>Null if nobody has spoken the line as it is written now.</summary>
    /// <param name="sound">Has beside it a file of times, a line "start end word" for each word.</param>
    public static Recording? Find(string sound, string[] words)
    {
        var times = Path.ChangeExtension(sound, ".times");
        if (!File.Exists(sound) || !File.Exists(times))
            return null;
        var spoken = File.ReadLines(times).Where(time => time.Length > 0).Select(time => time.Split(' ', 3)).ToArray();
        return spoken.Select(time => time.ElementAtOrDefault(2)).SequenceEqual(words)
            ? new Recording(() => SoundFile.Read(sound), [.. spoken.Select(time => (Seconds(time[0]), Seconds(time[1])))])
            : null;
    }

    /// <summary>Stands in for a line that nobody has spoken yet, so that its page can be played: its words light up in silence.</summary>
    public static Recording InSilence(string[] words)
    {
        var (times, end) = (new List<(float, float)>(), 0f);
        foreach (var word in words)
            times.Add((end, end += 0.2f + 0.05f * word.Length));
        return new Recording(() => Silence.Make(end), times);
    }

    private static float Seconds(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
