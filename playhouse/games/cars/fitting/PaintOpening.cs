using Playhouse.Painting;

namespace Playhouse.Games.Cars;

/// <summary>
/// Lets fingers through the paint of a car to its driver, and to parts that answer, wherever the body leaves them in sight.
/// </summary>
internal sealed class PaintOpening : Component, IPointerSieve
{
    private readonly Collider[] _found = new Collider[16];

    public bool LetsThrough(Vector3 point)
    {
        if (!Get<MagicPaint>()!.IsClearAt(point))
            return false;
        foreach (var collider in _found.AsSpan(0, Probe.At(point, _found)))
            if (collider.SceneObject.GetAbove<HeroAnimation>() != null || collider.SceneObject.Get<AntennaBody>() != null
                || collider.SceneObject.GetAbove<Animator>()?.Has(ConstantsCars.Tap) == true)
                return true;
        return false;
    }
}
