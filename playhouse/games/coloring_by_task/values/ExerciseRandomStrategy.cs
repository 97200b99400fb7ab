namespace Playhouse.Games.ColoringByTask;

/// <summary>Writes exercises of two kinds, each as often as the other.</summary>
internal sealed class ExerciseRandomStrategy(ExerciseStrategy first, ExerciseStrategy second) : IExerciseStrategy
{
    public string GenerateSolutionText(string value) => (Chance.Half() ? first : second).GenerateSolutionText(value);
}
