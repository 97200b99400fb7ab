namespace Playhouse.Games.ColoringByTask;

/// <summary>Decides what is written on a zone whose paint has a certain value.</summary>
internal interface IExerciseStrategy
{
    string GenerateSolutionText(string value);
}
