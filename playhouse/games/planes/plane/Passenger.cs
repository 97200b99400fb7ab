namespace Playhouse.Games.Planes;

/// <summary>May ride on the plane for a while. A plane that is made ready for another scene leaves it behind.</summary>
public sealed class Passenger : Component
{
    private Transform? _home;
    private Vector3 _place;

    /// <summary>Whether its own place in the sky still exists, seen or not.</summary>
    public bool HasHome => _home.Alive() != null;

    protected override void OnWake() => (_home, _place) = (Transform.Parent, Transform.LocalPosition);

    /// <summary>Destroys it once its home is gone: it would come along into the next scene.</summary>
    protected override void OnFrame()
    {
        if (!HasHome)
            SceneObject.Destroy();
    }

    /// <param name="seat">A part of the plane.</param>
    public void Board(Transform seat)
    {
        Transform.SetParent(seat);
        Transform.LocalRotation = Quaternion.Identity;
        // A plane that faces left is mirrored.
        var scale = Transform.Scale;
        Transform.Scale = scale with { X = MathF.Abs(scale.X), Y = MathF.Abs(scale.Y) };
    }

    /// <summary>Leaves it in the sky, where it is.</summary>
    public void GetOff()
    {
        if (HasHome)
            SceneObject.SetParent(_home!.SceneObject.Parent);
    }

    public void GoHome()
    {
        if (!HasHome)
            return;
        Transform.SetParent(_home, Keep.Local);
        Transform.LocalPosition = _place;
        Transform.LocalRotation = Quaternion.Identity;
        Transform.Scale = Vector3.One;
    }
}
