namespace Playhouse.Gameplay;

/// <summary>Gives one scale to whatever it is handed.</summary>
public sealed class ScaleSetter : Component
{
    internal Vector3 _scale;

    public void SetScale(SceneObject target) => SetScale(target.Transform);

    public void SetScale(Transform target) => target.Scale = _scale;
}
