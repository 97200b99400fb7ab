namespace Playhouse.Gameplay;

/// <summary>Places objects that it is handed one after another.</summary>
public interface ITransformPositionConfigurable : IDisposable
{
    void ConfigurePosition(SceneObject item);
}
