namespace Playhouse.Games.ColoringByTask;

/// <summary>Subtractions: for the result 3 they are 3 - 0, 4 - 1 and so on, up to 13 - 10.</summary>
internal sealed class ExerciseSubtractionData : ExerciseData
{
    protected override IEnumerable<Exercise> GenerateExercises(int result) =>
        Enumerable.Range(0, maxNumber + 1).Select(second => new Exercise(result + second, second));
}
