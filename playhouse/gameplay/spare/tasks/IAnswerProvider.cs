namespace Playhouse.Gameplay;

/// <summary>Shows the answers of a task, and tells which one the child has chosen.</summary>
public interface IAnswerProvider : IVisualizationProvider
{
    /// <summary>Raised with the id of the answer's object.</summary>
    SceneEvent<int> AnswerSelected { get; }
}
