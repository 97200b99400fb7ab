using System.Globalization;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Writes an exercise that has the value as its result.</summary>
internal sealed class ExerciseStrategy(ExerciseData exerciseData) : IExerciseStrategy
{
    /// <summary>An exercise whose result is the value, or the value itself when there is none.</summary>
    public string GenerateSolutionText(string value) =>
        exerciseData.GetExercise(int.Parse(value, CultureInfo.InvariantCulture)) is { } exercise
            ? $"{exercise.First}{exerciseData.Sign}{exercise.Second}"
            : value;
}
