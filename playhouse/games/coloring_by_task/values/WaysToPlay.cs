/*
 * Pairs paint values with the texts written on zones, for each way to play. Configurations makes
 * the data that keeps track of used starts and exercises, and Make fetches it by the same names
 * and wraps it in strategies. Additions may swap their numbers, so the result 3 can also appear as
 * 3 + 0, which the generator itself doesn't yield.
 */
namespace Playhouse.Games.ColoringByTask;

/// <summary>Which values and exercises each <see cref="WayToPlay"/> has.</summary>
internal static class WaysToPlay
{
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
        (Additions, static () => new ExerciseAdditionData { sign = "+", canSwapExerciseNumbers = true, _greatestNumber = GreatestNumber }),
        (Subtractions, static () => new ExerciseSubtractionData { sign = "\u2212", _greatestNumber = GreatestNumber }),
    ];

    /// <summary>Indexed by <see cref="WayToPlay"/>.</summary>
    public static ColoringStrategyCollection Make()
    {
        // Shared by four of the ways, so a start used in one counts as used in the others.
        var numbers = Stage.Configurations.Get<PaintColorButtonStartValueOccurenceData>(Numbers)!;
        var letters = Stage.Configurations.Get<PaintColorButtonStartValueOccurenceData>(Letters)!;
        var characters = new ExerciseCharactersStrategy();
        // Parses the value as an integer, so it can be paired with numbers but not with letters.
        var additions = new ExerciseStrategy(Stage.Configurations.Get<ExerciseAdditionData>(Additions)!);
        var subtractions = new ExerciseStrategy(Stage.Configurations.Get<ExerciseSubtractionData>(Subtractions)!);
        // Mixed reuses both exercise writers, and with them their record of used exercises.
        return new ColoringStrategyCollection(
            new ColoringStrategyData(WayToPlay.Numbers, characters, numbers),
            new ColoringStrategyData(WayToPlay.Letters, characters, letters),
            new ColoringStrategyData(WayToPlay.Additions, additions, numbers),
            new ColoringStrategyData(WayToPlay.Subtractions, subtractions, numbers),
            new ColoringStrategyData(WayToPlay.Mixed, new ExerciseRandomStrategy(additions, subtractions), numbers));
    }

    /// <summary>
    /// With 26 letters the first paint gets A to U; from U, five more paints reach Z. A seventh
    /// paint would run past the end.
    /// </summary>
    private static PaintColorButtonStartValueOccurenceData StartValues(IEnumerable<string> values) => new()
    {
        valuesData = new PaintColorButtonValuesData([.. values]),
        _lastExcludedValuesNumber = 5,
    };
}
