using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>A pile. Seam.</summary>
public sealed class ConfigurableObjectsStack : Component, IConfigurableObjectsStack<IOverlaidPiece>
{
    public IReadOnlyList<IOverlaidPiece> GetObjectsStack() => [];

    public SceneObject GetLastObject() => SceneObject;

    public void SetValue(IOverlaidPiece value) { }

    public void ResetToDefault() { }
}
