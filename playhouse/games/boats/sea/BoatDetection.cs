/*
 * Makes its object's collider a trigger and passes enter, stay and exit on to hooks that do
 * nothing until a subclass, such as BoatForce, overrides them.
 */
namespace Playhouse.Games.Boats;

/// <summary>An area that feels the child's boat, and no other thing.</summary>
public abstract class BoatDetection : Component, ITriggerEnter, ITriggerStay, ITriggerExit
{
    /// <summary>
    /// A subclass with its own OnWake must call this one, or the collider may stay solid.
    /// </summary>
    protected override void OnWake() => Get<Collider>()!.IsTrigger = true;

    public void OnTriggerEnter(Collider other)
    {
        if (Find(other) is { } boat)
            OnBoatEnter(boat);
    }

    public void OnTriggerStay(Collider other)
    {
        if (Find(other) is { } boat)
            OnBoatStay(boat);
    }

    public void OnTriggerExit(Collider other)
    {
        if (Find(other) is { } boat)
            OnBoatExit(boat);
    }

    protected virtual void OnBoatEnter(BoatDrag boat) { }

    protected virtual void OnBoatStay(BoatDrag boat) { }

    protected virtual void OnBoatExit(BoatDrag boat) { }

    /// <summary>
    /// Null for a destroyed collider, and for a BoatDrag that isn't the current instance.
    /// </summary>
    private static BoatDrag? Find(Collider other) =>
        other.Alive()?.Get<BoatDrag>() is { } boat && boat == BoatDrag.instance ? boat : null;
}
