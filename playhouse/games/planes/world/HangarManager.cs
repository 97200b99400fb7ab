namespace Playhouse.Games.Planes;

/// <summary>Brings the hangar to where a flight begins, and to where the plane lands.</summary>
public sealed class HangarManager : Component
{
    internal float _maxDistance = 40;
    internal float _hangarYOffset = -5;

    private SceneObject? _hangarObject;

    protected override void OnStart() => ListenUntilDestroyed(PlaneTakeoffController.onTakeoffCompleteAction, DisableHangar);

    /// <param name="hangarActivationDelay">Has no effect: the hangar is there at once.</param>
    public SceneObject? CreateHangar(float theX, float yOffset, float hangarActivationDelay)
    {
        _hangarObject = BlockManagerNew.GetCurrentBlockHangar();
        if (_hangarObject == null)
            return null;
        _hangarObject.Transform.Position = _hangarObject.Transform.Position with { X = theX, Y = _hangarYOffset + yOffset };
        _hangarObject.Active = true;
        return _hangarObject;
    }

    /// <summary>Ahead of the plane.</summary>
    /// <inheritdoc cref="CreateHangar(float, float, float)"/>
    public SceneObject? CreateHangar(PlaneBehaviour thePlane, float yOffset, float hangarActivationDelay) =>
        CreateHangar(thePlane.Transform.Position.X + thePlane.GetPlaneDirection() * _maxDistance, yOffset, hangarActivationDelay);

    public void DisableHangar()
    {
        _hangarObject?.Active = false;
        _hangarObject = null;
    }
}
