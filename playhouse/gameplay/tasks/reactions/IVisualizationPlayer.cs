namespace Playhouse.Gameplay;

/// <summary>Plays the pieces of a reaction.</summary>
public interface IVisualizationPlayer
{
    Task Play(CancellationToken cancellation);
}
