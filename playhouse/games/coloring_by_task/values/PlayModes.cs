/*
 * Describes the stored value and exercise data by name, and builds from it the strategies that a
 * picture uses. Make looks up the same names that Configurations lists, so those entries must be
 * available before it is called. A strategy joins a source of paint values with a writer of zone
 * texts, and several strategies share one source or writer.
 */
namespace Playhouse.Games.ColoringByTask;

/// <summary>Which values and exercises each <see cref="PlayMode"/> has.</summary>
internal static class PlayModes
{
    /// <summary>
    /// Bounds the paint values and both numbers of an exercise: for the result 3, subtractions stop
    /// at 10 − 7.
    /// </summary>
    private const int GreatestNumber = 10;

    private const string Numbers = "coloring_by_task/numbers";
    private const string Letters = "coloring_by_task/letters";
    private const string Additions = "coloring_by_task/additions";
    private const string Subtractions = "coloring_by_task/subtractions";

    /// <summary>What remembers from visit to visit which values and exercises have come already.</summary>
    public static IReadOnlyList<(string Name, Func<Configuration> Make)> Configurations =>
    [
        (Numbers, static () => StartValues(Enumerable.Range(1, GreatestNumber).Select(static number => $"{number}"))),
        (Letters, static () => StartValues("ABCDEFGHIJKLMNOPQRSTUVWXYZ".Select(char.ToString))),
        (Additions, static () => new ExerciseAdditionData { sign = "+", _greatestNumber = GreatestNumber }),
        (Subtractions, static () => new ExerciseSubtractionData { sign = "\u2212", _greatestNumber = GreatestNumber }),
    ];

    /// <summary>Makes the ways to play, indexed by <see cref="PlayMode"/>.</summary>
    public static ColoringStrategyCollection Make()
    {
        var numbers = Stage.Configurations.Get<PaintColorButtonStartValueOccurenceData>(Numbers)!;
        var letters = Stage.Configurations.Get<PaintColorButtonStartValueOccurenceData>(Letters)!;
        var characters = new ExerciseCharactersStrategy();
        var additions = new ExerciseStrategy(Stage.Configurations.Get<ExerciseAdditionData>(Additions)!);
        var subtractions = new ExerciseStrategy(Stage.Configurations.Get<ExerciseSubtractionData>(Subtractions)!);
        // The saved choice is an index into this list, so the order must stay that of the enum.
        return new ColoringStrategyCollection(
            new ColoringStrategyData(PlayMode.Numbers, characters, numbers),
            new ColoringStrategyData(PlayMode.Letters, characters, letters),
            new ColoringStrategyData(PlayMode.Additions, additions, numbers),
            new ColoringStrategyData(PlayMode.Subtractions, subtractions, numbers),
            new ColoringStrategyData(PlayMode.Mixed, new ExerciseRandomStrategy(additions, subtractions), numbers));
    }

    /// <summary>
    /// Leaves room for five paints after the first: of ten numbers only 1 to 5 can start, and 5
    /// leads up to 10.
    /// </summary>
    private static PaintColorButtonStartValueOccurenceData StartValues(IEnumerable<string> values) => new()
    {
        valuesData = new PaintColorButtonValuesData([.. values]),
        _lastExcludedValuesNumber = 5,
    };
}
