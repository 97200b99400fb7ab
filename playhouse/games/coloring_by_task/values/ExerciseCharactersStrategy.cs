namespace Playhouse.Games.ColoringByTask;

/// <summary>Writes the value itself, a number or a letter.</summary>
internal sealed class ExerciseCharactersStrategy : IExerciseStrategy
{
    public string GenerateSolutionText(string value) => value;
}
