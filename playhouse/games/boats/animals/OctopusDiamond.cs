namespace Playhouse.Games.Boats;

/// <summary>The diamond that an octopus holds, until somebody takes it.</summary>
public sealed class OctopusDiamond : Component
{
    private bool isParentChanged;
    private bool isRigidBodyChanged;

    /// <summary>Whether nobody has taken it yet.</summary>
    public bool IsHeld => !isParentChanged;

    /// <summary>Puts it among the loose things, whatever the parent; only where there are none, below the parent.</summary>
    public void SetParent(Transform parent)
    {
        if (isParentChanged)
            return;
        isParentChanged = true;
        Transform.SetParent(BoatSceneController.instance?.bouyContainer ?? parent);
    }

    public void SetRigidBody2DIsKinematic(bool state)
    {
        if (isRigidBodyChanged || Get<Body>() is not { } body)
            return;
        isRigidBodyChanged = true;
        body.Kind = state ? BodyKind.Kinematic : BodyKind.Dynamic;
    }

    /// <summary>From now on neither its parent nor its body is changed.</summary>
    public void Deactivate() => isParentChanged = isRigidBodyChanged = true;
}
