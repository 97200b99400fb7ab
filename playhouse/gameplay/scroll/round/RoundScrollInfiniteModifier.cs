/*
 * Wraps a wheel's objects only when their row isn't 360 degrees long, because a full circle closes
 * by turning alone; places are running angles that Put compares with the real ones.
 */
namespace Playhouse.Gameplay;

/// <summary>Makes a wheel endless. Objects that fill the circle come round by themselves; fewer are taken across the gap.</summary>
public sealed class RoundScrollInfiniteModifier : ScrollInfiniteModifier
{
    private bool IsFullCircle => MathF.Abs(Length - 360) < 0.1f;

    protected override void OnSetProperties()
    {
        base.OnSetProperties();
        var count = _childObjects.Length;
        if (!IsFullCircle && count > 0)
            Log.Warn($"An endless wheel of {count} objects covers {Length:0.#} degrees: set their distance to 360 / {count}");
    }

    protected override void ReplaceObject()
    {
        if (!IsFullCircle)
            base.ReplaceObject();
    }

    /// <summary>
    /// Adds the turn since the earlier place, so the count runs on past a full circle: from 350, an
    /// angle of 10 gives 370.
    /// </summary>
    protected override float PlaceOf(Transform scrollObject, float before) => before + Calc.AngleBetween(before, scrollObject.Angles.Z);

    protected override void Put(Transform scrollObject, float place)
    {
        // Compared as angles, a place of 370 equals 10, so nothing is written.
        if (MathF.Abs(Calc.AngleBetween(scrollObject.Angles.Z, place)) > 0.01f)
            scrollObject.Angles = scrollObject.Angles.WithZ(place);
    }
}
