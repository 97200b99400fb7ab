namespace Playhouse.Games.Cars;

/// <summary>Puts a trolley back behind its car on the way into the garage.</summary>
public sealed class TrolleyReset : Component
{
    private Vector3 _place;
    private Quaternion _rotation;
    private Vector3 _scale;

    protected override void OnStart()
    {
        _place = Transform.LocalPosition;
        _rotation = Transform.Rotation;
        _scale = Transform.Scale;
        ListenUntilDestroyed(ScenesManager.OnGarageLoad, ResetTrolley);
    }

    public void ResetTrolley()
    {
        Transform.LocalPosition = _place;
        Transform.Rotation = _rotation;
        Transform.Scale = _scale;
        SceneObject.GetAbove<Trolley>()?.Settle();
    }
}
