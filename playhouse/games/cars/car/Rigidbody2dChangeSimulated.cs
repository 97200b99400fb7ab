namespace Playhouse.Games.Cars;

/// <summary>Lets a loose part of the car move by itself in races. Otherwise it stands in its place.</summary>
public sealed class Rigidbody2dChangeSimulated : Component
{
    public IReadOnlyList<Body> Rigidbody2Ds => field ??= SceneObject.GetAll<Body>();

    private Vector3 _place;
    private Quaternion _rotation;

    protected override void OnWake() => (_place, _rotation) = (Transform.LocalPosition, Transform.LocalRotation);

    protected override void OnEnable()
    {
        ListenUntilDisabled(ScenesManager.OnTrackLoaded, Begin);
        ListenUntilDisabled(ScenesManager.OnGarageLoaded, End);
    }

    protected override void OnStart() => End();

    private void Begin() => SetSimulated(true);

    private void End()
    {
        SetSimulated(false);
        (Transform.LocalPosition, Transform.LocalRotation) = (_place, _rotation);
    }

    private void SetSimulated(bool isSimulated)
    {
        foreach (var body in Rigidbody2Ds)
            body.Enabled = isSimulated;
    }
}
