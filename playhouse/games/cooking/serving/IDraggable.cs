namespace Playhouse.Games.Cooking;

/// <summary>Knows whether the child carries it.</summary>
public interface IDraggable
{
    bool IsDragging();
}
