namespace Playhouse.Games.Cars;

/// <summary>Lets the loose parts of an upgrade dangle. On the way into the garage they come back to their places.</summary>
public sealed class UpgradeEnabledPhysics : Component
{
    private (Body Body, Vector3 Place, Quaternion Rotation)[] _parts = [];

    protected override void OnWake() => _parts =
    [
        .. from body in SceneObject.GetAllBelow<Body>(Search.All)
           where body.Kind == BodyKind.Dynamic
           select (body, body.Transform.LocalPosition, body.Transform.LocalRotation),
    ];

    protected override void OnEnable()
    {
        ListenUntilDisabled(ScenesManager.OnGarageLoad, DisablePhysic);
        ListenUntilDisabled(ScenesManager.OnTrackLoaded, EnablePhysic);
    }

    public void EnablePhysic()
    {
        foreach (var (body, _, _) in _parts)
            body.Alive()?.Kind = BodyKind.Dynamic;
    }

    /// <summary>Puts the loose parts back into their places for a moment; then they hang free again.</summary>
    public void DisablePhysic()
    {
        foreach (var (part, place, rotation) in _parts)
        {
            if (part.Alive() is not { } body)
                continue;
            (body.Transform.LocalPosition, body.Transform.LocalRotation) = (place, rotation);
            body.Stop();
            body.Kind = BodyKind.Static;
        }
        Delay(EnablePhysic, Clock.FrameTime);
    }
}
