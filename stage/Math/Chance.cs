using System.Diagnostics.CodeAnalysis;

namespace Stage;

/// <summary>
/// Random numbers. All code takes them from this one generator, which tests seed. Each visit of a scene begins it anew, so that
/// nothing drawn in one scene changes what comes in the next.
/// </summary>
[SuppressMessage("ApiDesign", "RS0030", Justification = "This is the one source of chance")]
public static class Chance
{
    private static readonly PerRun<int> _seed = new(() => Host.Current.Options.Seed ?? Random.Shared.Next());
    private static readonly PerRun<Random> _source = new(() => new Random(_seed.Value));
    private static readonly PerRun<Dictionary<string, int>> _visits = new(() => []);

    /// <summary>Begins the run's chance anew: the same seed gives the same numbers, in every scene that follows too.</summary>
    internal static void Begin(int seed)
    {
        _seed.Value = seed;
        _source.Value = new Random(seed);
        _visits.Value.Clear();
    }

    /// <summary>The numbers that follow depend on the run's seed, the scene, and how often it was visited.</summary>
    internal static void BeginVisit(string scene)
    {
        var visit = _visits.Value[scene] = _visits.Value.GetValueOrDefault(scene) + 1;
        // Not string.GetHashCode, which differs from one process to the next.
        _source.Value = new Random(NameId.Of($"{_seed.Value} {visit} {scene}"));
    }

    /// <summary>A random whole number from <paramref name="from"/> up to, but without, <paramref name="end"/>.</summary>
    public static int Range(int from, int end) => end > from ? _source.Value.Next(from, end) : from;

    /// <summary>A random number between these two, either of which can come too.</summary>
    public static float Range(float from, float to) => from + (to - from) * Share();

    /// <summary>A random number from 0 to 1, both included.</summary>
    public static float Share() => _source.Value.Next(0x1000001) / (float)0x1000000;

    public static bool Half() => _source.Value.Next(2) == 0;

    /// <summary>Never the same twice, whatever the seed: for what must be told apart across runs and devices.</summary>
    public static string UniqueId() => Guid.NewGuid().ToString();

    public static T Pick<T>(IReadOnlyList<T> items) => items[_source.Value.Next(items.Count)];

    /// <summary>Puts the items into a random order. Every order is as likely as any other.</summary>
    public static void Shuffle<T>(IList<T> items)
    {
        for (var i = items.Count - 1; i > 0; i--)
        {
            var other = _source.Value.Next(i + 1);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }
}
