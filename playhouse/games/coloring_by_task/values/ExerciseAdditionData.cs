namespace Playhouse.Games.ColoringByTask;

/// <summary>Additions: for the result 3 they are 0 + 3, 1 + 2 and 2 + 1.</summary>
internal sealed class ExerciseAdditionData : ExerciseData
{
    protected override IEnumerable<Exercise> GenerateExercises(int result) =>
        Enumerable.Range(0, result).Select(first => new Exercise(first, result - first));
}
