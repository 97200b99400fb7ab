namespace Playhouse.Gameplay;

/// <summary>Places, scales or angles to go through in a given time.</summary>
public class DurationlyVector3Array : DurationData
{
    internal Vector3[] _vector3values = [];

    public IReadOnlyList<Vector3> Vector3Values => _vector3values;
}
