namespace Playhouse.Games.Boats;

/// <summary>Lifts the boat with the water that a whale blows.</summary>
public sealed class WhaleBoatForce : BoatDetection
{
    /// <summary>Times the boat's weight.</summary>
    internal float _additionalForceMultiplier = 1.5f;

    private const float gravity = 9.81f;

    protected override void OnBoatStay(BoatDrag boat)
    {
        if (!boat.isDraging)
            boat.rigid.AddForce((0, boat.rigid.Mass * boat.rigid.GravityFactor * gravity * _additionalForceMultiplier));
    }
}
