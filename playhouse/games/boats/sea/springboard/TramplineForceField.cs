/*
 * Adds a force along the boat's own right axis on each stay call, unless the boat is dragged or
 * moves right no faster than the minimum.
 */
namespace Playhouse.Games.Boats;

/// <summary>Pushes a boat that sails ahead.</summary>
public sealed class TramplineForceField : BoatDetection
{
    internal float forwardForceMultiplyer = 25;

    /// <summary>Units a second.</summary>
    internal float minVelocityToAccelerate = 0.1f;

    protected override void OnBoatStay(BoatDrag boat)
    {
        if (!boat.isDraging && boat.rigid.Velocity.X > minVelocityToAccelerate)
            boat.rigid.AddForce((Vector2)boat.Transform.Right * forwardForceMultiplyer);
    }
}
