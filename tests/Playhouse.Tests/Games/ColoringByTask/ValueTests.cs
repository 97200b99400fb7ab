/*
 * Checks the values on the paints and the exercises on the zones that lead to them. A strategy
 * chosen by its index decides whether a value is asked for as a number, a letter, a sum or a
 * difference, and Solve works the label out again to compare it with the paint. Many visits are
 * played through, because values and exercises are drawn at random. The constructor registers the
 * configurations and adds the preferences before any strategy is made.
 */
using System.Globalization;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class ValueTests : IDisposable
{
    /// <summary>
    /// The true minus sign, not the hyphen on the keyboard; labels are split at it.
    /// </summary>
    private const char Minus = '\u2212';

    private readonly TestHost _host = new();

    public ValueTests()
    {
        foreach (var (name, make) in PlayModes.Configurations)
            Configurations.Register(name, make);
        _host.Root.Add("Saved", new AutoPrefsProxy());
    }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The string lists the kinds of signs that may occur, with A for any letter and nothing for
    /// plain numbers. The index 99 does not exist and plays like 0.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(1, "A")]
    [InlineData(2, "+")]
    [InlineData(3, "\u2212")]
    [InlineData(4, "+\u2212")]
    [InlineData(99, "")]
    public void Each_way_to_play_asks_for_exactly_the_values_of_the_paints(int way, string kinds)
    {
        new ColoringSelectStrategy { _selectedStrategy = way }.DoAction();
        var seen = new HashSet<char>();
        // Sixty visits make it all but certain that a mixed way shows both of its signs.
        for (var visit = 0; visit < 60; visit++)
        {
            var picture = MakePicture();
            var paints = picture.GetVisualizationData<ColoringGameplayData>().ColorButtonValueTypes;
            foreach (var (i, paint) in paints.Index())
            {
                var label = picture.GetExerciseByValue(paint.PaintColorButtonValue);
                // The values of the paints follow each other without a gap: if the first is 3, the
                // paint at index 2 asks for 5.
                Assert.Equal(NumberOf(paints[0].PaintColorButtonValue) + i, Solve(label));
                Assert.Equal(NumberOf(paint.PaintColorButtonValue), Solve(label));
                seen.UnionWith(label.Where(sign => !char.IsDigit(sign)).Select(sign => char.IsLetter(sign) ? 'A' : sign));
            }
        }
        Assert.Equal(kinds, string.Concat(seen.Order()));
    }

    [Fact]
    public void Every_start_value_comes_once_before_any_comes_again_and_the_colors_change_places()
    {
        var starts = new List<string>();
        var orders = new HashSet<string>();
        for (var visit = 0; visit < 15; visit++)
        {
            var picture = MakePicture();
            picture.ConfigureButton();
            starts.Add(picture.ColorButtonValueTypes[0].PaintColorButtonValue);
            orders.Add(string.Concat(picture.ColorButtonValueTypes.Select(paint => paint.IdentifiersData.SelectedIdentifiers[0])));
        }
        // Each visit makes new data, so what has been used is remembered outside of it. Fifteen
        // visits make three rounds of five starts, and from the highest start, 5, six paints reach
        // 10.
        foreach (var round in starts.Chunk(5))
            Assert.Equal(["1", "2", "3", "4", "5"], round.Order());
        // Two visits may get the same order by chance, so a few repeats are allowed.
        Assert.InRange(orders.Count, 10, 15);
    }

    [Fact]
    public void Exercises_are_generated_for_each_result()
    {
        var additions = new ExerciseAdditionData { maxNumber = 3 };
        var subtractions = new ExerciseSubtractionData();
        additions.GenerateData();
        subtractions.GenerateData();

        Assert.Equal([1, 2, 3], additions.exercisesDictionary.Keys);
        // The second number of a sum is never 0, so 3 + 0 is missing while 0 + 3 is there.
        Assert.Equal([(0, 3), (1, 2), (2, 1)], additions.exercisesDictionary[3].Select(exercise => (exercise.First, exercise.Second)));
        // Result 2 has eleven differences, from 2 - 0 to 12 - 10.
        Assert.Equal(Enumerable.Range(0, 11).Select(i => (i + 2, i)),
            subtractions.exercisesDictionary[2].Select(exercise => (exercise.First, exercise.Second)));
    }

    [Theory]
    [InlineData("additions", 0, 1, 2, 3, 4, 5, 6)]
    [InlineData("subtractions", 7, 8, 9, 10)]
    public void Every_exercise_of_a_result_comes_once_before_any_comes_again(string kind, params int[] firsts)
    {
        var exercises = Configurations.Get<ExerciseData>($"coloring_by_task/{kind}")!;
        // The array serves twice, as the number of draws in a round and as the sorted first
        // numbers expected. For 7 the differences run from 7 - 0 to 10 - 3, as no number there is
        // above 10.
        for (var round = 0; round < 3; round++)
            Assert.Equal(firsts, firsts.Select(_ => exercises.GetExercise(7)!.First).Order());
    }

    private static ColoringGameplayData MakePicture() =>
        new() { _coloringStrategy = PlayModes.Make(), _colorButtonValueTypes = SmallPicture.Paints(6) };

    /// <summary>Letters count from 1 too.</summary>
    private static int NumberOf(string value) =>
        char.IsLetter(value[0]) ? value[0] - 'A' + 1 : int.Parse(value, CultureInfo.InvariantCulture);

    private static int Solve(string label)
    {
        var numbers = label.Split('+', Minus).Select(NumberOf).ToArray();
        Assert.True(char.IsLetter(label[0]) || numbers.Max() <= 10, label);
        return label.Contains(Minus) ? numbers[0] - numbers[1] : numbers.Sum();
    }
}
