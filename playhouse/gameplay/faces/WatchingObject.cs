namespace Playhouse.Gameplay;

/// <summary>An eye that can look around.</summary>
/// <param name="PointParent">Its middle.</param>
/// <param name="Point">Where its pupil is drawn to.</param>
public readonly record struct WatchingObject(Transform PointParent, Transform Point);
