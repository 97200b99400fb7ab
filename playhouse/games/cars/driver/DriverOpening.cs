using Playhouse.Painting;

namespace Playhouse.Games.Cars;

/// <summary>Lets fingers through the paint of a car to its driver, wherever the body leaves him in sight.</summary>
internal sealed class DriverOpening : Component, IPointerSieve
{
    public bool LetsThrough(Vector3 point) =>
        HeroAnimation.instance is { } driver && (Feels(driver, point) || Feels(driver.headAnimation, point)) && Get<MagicPaint>()!.IsClearAt(point);

    private static bool Feels(Component? part, Vector3 point) => part?.Get<Collider>()?.Contains(point) == true;
}
