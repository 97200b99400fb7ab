namespace Playhouse.Games.Planes;

/// <summary>Swallows the plane that flies into it, and lets it out at another place.</summary>
public sealed class Teleport : Component, ITriggerEnter
{
    internal Transform _to = null!;
    internal string _playerTag = ConstantsPlanes.player;

    /// <summary>Seconds in which a plane is swallowed. It comes out in twice as many.</summary>
    internal float _seconds = 0.14f;

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag != _playerTag)
            Log.Info("This is not a player");
        // The collider follows its plane.
        else if (PlaneHitTrigger.PlaneOf(other) is { } plane)
            Swallow(plane);
        else
            Move(other.Transform);
    }

    private void Swallow(PlaneBehaviour plane)
    {
        var body = plane.Get<PlaneController>()!.rotatingBody;
        var trail = plane.Get<TrailController>();
        // A trail through the air from one place to the other would give it away.
        trail?.IsTrail = false;
        PlaneCamera.instance?.PlayForward(xDamping: 1.4f, yDamping: 1.4f, forwardDuration: _seconds / 2, backDuration: 1.5f);
        new Sequence()
            .Append(body.ScaleTo(0, _seconds).Ease(Ease.InQuad))
            .Call(() => Move(plane.Transform))
            .Append(body.ScaleTo(1, _seconds * 2).Ease(Ease.OutBack))
            .Call(() => trail?.IsTrail = true);
    }

    private void Move(Transform thing)
    {
        if (_to.Alive() is { } to)
            thing.Position = to.Position.WithZ(thing.Position.Z);
    }
}
