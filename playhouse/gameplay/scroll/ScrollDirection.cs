namespace Playhouse.Gameplay;

/// <summary>Reads where things stand along a scroll's axis, or around its wheel.</summary>
public sealed class ScrollDirection
{
    public float GetCurrentVector(Vector3 position, ScrollType scrollType) =>
        scrollType == ScrollType.Horizontal ? position.X : position.Y;

    /// <summary>The same point, at another place along the axis.</summary>
    public Vector3 WithCurrentVector(Vector3 position, ScrollType scrollType, float place) =>
        scrollType == ScrollType.Horizontal ? position.WithX(place) : position.WithY(place);

    /// <summary>The place along the axis that beats all others.</summary>
    /// <param name="comparer">Whether the first place beats the second.</param>
    public float GetObjectPosition(Func<float, float, bool> comparer, Transform[] childObjects, ScrollType scrollType) =>
        Best(comparer, childObjects.Select(child => GetCurrentVector(child.Position, scrollType)));

    /// <summary>The angle from the top that beats all others.</summary>
    /// <param name="comparer">Whether the first angle beats the second.</param>
    public float GetObjectRotation(Func<float, float, bool> comparer, Transform[] childObjects) =>
        Best(comparer, childObjects.Select(GetAngle));

    /// <summary>How far it is turned from the top: up to 180 to the left, negative to the right.</summary>
    public float GetAngle(Transform thing) => ClampAngle(thing.Angles.Z);

    /// <summary>Folds an angle of 0 to 360 into -180 to 180.</summary>
    public float ClampAngle(float angle) => angle > 180 ? angle - 360 : angle;

    private static float Best(Func<float, float, bool> comparer, IEnumerable<float> places) =>
        places.DefaultIfEmpty().Aggregate((best, place) => comparer(place, best) ? place : best);
}
