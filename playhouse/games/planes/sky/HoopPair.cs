namespace Playhouse.Games.Planes;

/// <summary>Lays two hoops on the way of the plane, so that whoever comes out of the second one still meets what follows.</summary>
public sealed class HoopPair : Component
{
    internal Transform _far = null!;

    /// <summary>Where the plane comes out on its way, and where when it flies back.</summary>
    internal Transform _farExit = null!;
    internal Transform _nearExit = null!;

    private const float Between = 10;

    /// <summary>How far the second hoop is beside the plane's way, in units.</summary>
    private const float Aside = 1.5f;

    /// <summary>From a hoop to where the plane comes out: it must not touch that hoop again.</summary>
    private const float Exit = 2.8f;

    protected override void OnEnable()
    {
        var way = PlaneData.instance?.currentPlaneBehaviour?.Direction ?? Vector2.Right;
        var far = way * Between + (0, Aside);
        // In a dive it may not lie below the ground.
        far.Y = MathF.Max(far.Y, -Transform.Position.Y);
        _far.LocalPosition = (Vector3)far;
        _farExit.LocalPosition = (Vector3)(far + way * Exit);
        _nearExit.LocalPosition = (Vector3)(-way * Exit);
    }
}
