namespace Playhouse.Games.Planes;

/// <summary>A piece of the road, which goes back to its manager when the plane has left it behind.</summary>
public sealed class Runway : Component
{
    private const float _distanceToDisableByX = 52;

    private RunwayManager _manager = null!;
    private Transform? viewer;

    protected override void OnStart()
    {
        _manager = SceneObject.GetAbove<RunwayManager>()!;
        viewer = PlaneData.instance?.currentPlaneBehaviour?.Transform;
    }

    protected override void OnFrame()
    {
        if (viewer.Alive() is { } plane && MathF.Abs(plane.Position.X - Transform.Position.X) > _distanceToDisableByX)
            _manager.AddToPool(this);
    }
}
