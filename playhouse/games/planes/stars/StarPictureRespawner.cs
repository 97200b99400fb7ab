namespace Playhouse.Games.Planes;

/// <summary>
/// Shows a picture of stars the way the plane flies. Left behind unfinished it comes before the plane again, with a missing star on the
/// plane's way: so whoever only flies on makes the picture too.
/// </summary>
public sealed class StarPictureRespawner : Component
{
    /// <summary>The object that has the picture below it.</summary>
    internal Transform _view = null!;

    /// <summary>The height of the plane below which the picture stays where it is.</summary>
    internal float _lowest = 62;

    // From the plane, out of the widest view.
    private const float Behind = 20;
    private const float Ahead = 30;

    /// <summary>The distance within which it replaces what else hangs there, which is out of view as well.</summary>
    private const float Room = 15;

    private IStarPicture? _picture;

    private static PlaneBehaviour? Plane => PlaneData.instance?.currentPlaneBehaviour;

    protected override void OnEnable()
    {
        _picture = _view.SceneObject.GetBelow<IStarPicture>();
        FaceWay(Plane);
    }

    protected override void OnLateFrame()
    {
        if (Plane is not { IsFree: true } plane || plane.Transform.Position.Y < _lowest || _picture?.MissingStar is not { } star)
            return;
        Vector2 way = plane.Transform.Position - Transform.Position;
        if (Vector2.Dot(way, plane.Direction) < Behind)
            return;
        var place = (Vector2)plane.Transform.Position + plane.Direction * Ahead;
        SkyObjectRegistry.Current.MakeRoom(place, Room, except: SceneObject);
        FaceWay(plane);
        var across = new Vector2(-plane.Direction.Y, plane.Direction.X);
        var aside = Vector2.Dot((Vector2)(star.Position - Transform.Position), across);
        Transform.Position = ((Vector3)(place - across * aside)).WithZ(Transform.Position.Z);
    }

    private void FaceWay(PlaneBehaviour? plane) => _view.Scale = (plane?.Direction.X < 0 ? -1 : 1, 1, 1);
}
