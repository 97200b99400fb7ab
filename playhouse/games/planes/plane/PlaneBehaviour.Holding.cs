namespace Playhouse.Games.Planes;

// Who has taken it from the child.
public sealed partial class PlaneBehaviour
{
    private Component? _holder;

    /// <summary>Whether it flies, nobody has it, and it isn't on its way down to the road.</summary>
    public bool IsFree => _holder.Alive() == null && Mode is not (PlaneMode.None or PlaneMode.Slave);

    public bool IsHeldBy<T>() where T : Component => _holder.Alive() is T;

    /// <summary>Takes the plane until <see cref="Release"/>: nobody else gets it, it isn't boosted, and it doesn't land.</summary>
    /// <returns>Whether it was <see cref="IsFree"/>.</returns>
    public bool TryHold(Component holder)
    {
        if (!IsFree)
            return false;
        _holder = holder;
        KeepInPlace(holder, isNeeded: true);
        PlaneCamera.instance?.FollowSoftly();
        return true;
    }

    /// <summary>Ends a hold. Call it before the plane is enabled again.</summary>
    /// <returns>Whether this one had it.</returns>
    public bool Release(Component holder)
    {
        if (_holder != holder)
            return false;
        _holder = null;
        KeepInPlace(holder, isNeeded: false);
        PlaneCamera.instance?.FollowSoftly();
        return true;
    }

    /// <summary>Gives the plane back whole when its holder is switched off, whatever was being done to it.</summary>
    /// <returns>Whether this one had it.</returns>
    public bool Rescue(Component holder)
    {
        if (!Release(holder))
            return false;
        Tweens.Kill(Transform);
        Transform.Scale = Vector3.One;
        Direction = Facing;
        animator?.Enabled = true;
        SceneObject.Active = true;
        EnablePlane(PlaneMode.Autopilot, flightStatusOn: false);
        return true;
    }

    /// <summary>Keeps a spawner from taking the holder back while the plane is carried away from it.</summary>
    private static void KeepInPlace(Component holder, bool isNeeded) =>
        holder.SceneObject.GetAbove<SpawnedObjectBase>()?.PauseAway = isNeeded;
}
