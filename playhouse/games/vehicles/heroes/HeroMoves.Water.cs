/*
 * Builds, once as the object is constructed, the clips for his mouth and breath, each from a list
 * of keys timed in seconds that seat.Act makes into a Clip.
 */
using static Playhouse.Gameplay.FacePose;
using static Playhouse.Games.Vehicles.Seat;
using static Stage.Clip;

namespace Playhouse.Games.Vehicles;

// What he does with his mouth.
public sealed partial class HeroMoves
{
    /// <summary>He gulps air, and holds his nose and his breath.</summary>
    public Clip UnderWaterStart { get; } = seat.Act("under-water-start", 1.4f,
    [
        Turn("head", (0, 0), (0.15f, 10), (0.4f, 0)),
        Turn("arm-left", (0, 40), (0.3f, 146)), Scale("arm-left", (0, 1)),
        Switch("cheeks", (0.15f, true)), Scale("cheeks", (0.15f, 0.5f), (0.35f, 1.2f), (0.5f, 1.05f), (1.4f, 1.1f)),
        Lids((0.4f, "closed"), (0.8f, null)),
        Scale("eye*", (0, 1.15f)),
        Mouth((0, "open")),
    ]);

    /// <summary>
    /// Within 0.2 seconds his head turns to 8 and his mouth doubles in size; equal keys at 1.6 hold
    /// both until the end.
    /// </summary>
    public Clip OpenMouth { get; } = seat.Act("open-mouth", 1.6f,
    [
        Turn("head", (0, 0), (0.2f, 8), (1.6f, 8)),
        Gaze((0, 0.6f, 1.2f)),
        Scale("mouth*", (0, 1), (0.2f, 2), (1.6f, 2)),
        Mouth((0, "open")),
    ]);
}
