namespace Playhouse.Shell;

/// <summary>One thing that <see cref="LoadingTweenAnimation"/> turns.</summary>
public sealed class RotateContent
{
    internal Transform rectTransform = null!;

    /// <summary>How far it turns, in degrees; more than a full turn is turned too.</summary>
    internal Vector3 endRotationValues;

    /// <summary>Seconds that the turn takes.</summary>
    internal float duration;
}
