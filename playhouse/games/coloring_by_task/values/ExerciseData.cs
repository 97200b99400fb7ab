namespace Playhouse.Games.ColoringByTask;

/// <summary>Exercises by their results. For each result they come by chance, and all of them before any comes again.</summary>
internal abstract class ExerciseData : Configuration
{
    /// <summary>The smallest result.</summary>
    internal int minNumber = 1;

    /// <summary>The greatest result.</summary>
    internal int maxNumber = 10;
    internal string sign = "";
    internal bool canSwapExerciseNumbers;

    /// <summary>Exercises with a greater number in them are dropped when the data loads.</summary>
    internal int _greatestNumber;

    internal readonly Dictionary<int, List<Exercise>> exercisesDictionary = [];

    public string Sign => sign;

    protected override void OnLoad()
    {
        GenerateData();
        foreach (var exercises in exercisesDictionary.Values)
            exercises.RemoveAll(exercise => exercise.First > _greatestNumber || exercise.Second > _greatestNumber);
    }

    public void GenerateData()
    {
        ClearData();
        for (var result = minNumber; result <= maxNumber; result++)
            exercisesDictionary.Add(result, [.. GenerateExercises(result)]);
    }

    public void ClearData() => exercisesDictionary.Clear();

    /// <summary>An exercise with this result; null when there is none.</summary>
    public Exercise? GetExercise(int result)
    {
        if (!exercisesDictionary.TryGetValue(result, out var exercises))
            return null;
        Chance.Shuffle(exercises);
        if (exercises.TrueForAll(static exercise => exercise.IsUsed))
            exercises.ForEach(static exercise => exercise.IsUsed = false);
        if (exercises.Find(static exercise => !exercise.IsUsed) is not { } next)
            return null;
        next.IsUsed = true;
        if (canSwapExerciseNumbers)
            next.TrySwap();
        return next;
    }

    protected abstract IEnumerable<Exercise> GenerateExercises(int result);
}
