namespace Playhouse.Games.Boats;

/// <summary>Lifts the boat, or presses it down, while nobody holds it.</summary>
public sealed class BoatForce : BoatDetection
{
    internal Vector2 _value = (0, 1);

    /// <summary>For boats that are heavier than <see cref="_massOfSubmarines"/>.</summary>
    internal Vector2 _valueForSubmarines = (0, 1);
    internal float _massOfSubmarines = 2;

    protected override void OnBoatStay(BoatDrag boat)
    {
        if (boat.isDraging)
            return;
        boat.ResetRotation();
        boat.rigid.AddRelativeForce(boat.rigid.Mass > _massOfSubmarines ? _valueForSubmarines : _value);
    }

    protected override void OnBoatExit(BoatDrag boat) => boat.ResetRotation();
}
