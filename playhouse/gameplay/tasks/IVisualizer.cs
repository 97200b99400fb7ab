namespace Playhouse.Gameplay;

/// <summary>One piece of a reaction: a move, a jump, a wait.</summary>
public interface IVisualizer
{
    Task Visualize(CancellationToken cancellation);
}
