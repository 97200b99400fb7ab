namespace Playhouse.Gameplay;

/// <summary>Finds what lies before or around something.</summary>
public interface IRayCastTrigger
{
    /// <returns>The nearest first, without the origin's own. The list is used again by the next call.</returns>
    List<Collider> RayCastDetect(Transform origin);
}
