namespace Playhouse.Gameplay;

/// <summary>What a scene needs to know to show a task. Games derive their own.</summary>
public class BaseGameplayData : Asset
{
    /// <summary>Itself as the asked type; nothing in the base.</summary>
    public virtual T? GetVisualizationData<T>() => default;
}
