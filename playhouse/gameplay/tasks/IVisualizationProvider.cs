namespace Playhouse.Gameplay;

/// <summary>Shows the answers of a task, and knows them by the ids of their objects.</summary>
public interface IVisualizationProvider
{
    void InitialProvider(BaseGameplayData data);

    /// <summary>It may be gone by now.</summary>
    SceneObject GetByObjectIdentifier(int id);

    int[] GetIdentifiersByVisualId(int id);
}
