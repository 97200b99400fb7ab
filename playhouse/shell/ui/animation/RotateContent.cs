namespace Playhouse.Shell;

/// <summary>One thing that <see cref="LoadingTweenAnimation"/> turns.</summary>
public sealed class RotateContent
{
    internal Transform rectTransform = null!;

    /// <summary>In degrees; more than a full turn is turned too.</summary>
    internal Vector3 endRotationValues;

    /// <summary>In seconds.</summary>
    internal float duration;
}
