namespace Playhouse.Gameplay;

/// <summary>Turns objects that it is handed one after another.</summary>
public interface ITransformRotationConfigurable : IDisposable
{
    void ConfigurePosition(SceneObject item);
}
