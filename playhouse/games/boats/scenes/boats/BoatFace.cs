using Playhouse.Games.Vehicles;
using static Playhouse.Games.Vehicles.VehicleFaceAnimations;

namespace Playhouse.Games.Boats;

/// <summary>How the face of a boat, or of the duck or parrot on it, shows the way in which the boat moves.</summary>
/// <param name="Moods">Each with its way. The last one whose way is set holds.</param>
internal sealed record BoatFace(Clip Calm, params (string Way, Clip Clip)[] Moods)
{
    private static readonly Clip _breathless = Loop("holds its breath", 3,
        Mouth("full"), Clip.Show("lids", (0, "closed"), (0.9f, "half"), (1.9f, "closed")));

    public static BoatFace Usual { get; } = In(below: _breathless);

    /// <summary>The face of a boat that is at home under water.</summary>
    public static BoatFace Diver { get; } = In(below: Merry);

    /// <summary>Being lifted and falling amazes a boat, flying is fun.</summary>
    private static BoatFace In(Clip below) => new(VehicleFaceAnimations.Calm,
        (BoatStateMachine.LowMoving, Hums), (BoatStateMachine.FastMoving, Merry), (BoatStateMachine.Reverse, Wary),
        (BoatStateMachine.Air, Amazed), (BoatStateMachine.AirFast, Merry), (BoatStateMachine.Bottom, below));
}
