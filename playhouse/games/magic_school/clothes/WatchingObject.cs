namespace Playhouse.Games.MagicSchool;

/// <summary>An eye that can follow something.</summary>
/// <param name="pointParent">The eye's middle.</param>
/// <param name="point">What the pupil is drawn to.</param>
public readonly record struct WatchingObject(Transform pointParent, Transform point);
