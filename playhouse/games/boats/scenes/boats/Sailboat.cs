using Playhouse.Shell;
using static Playhouse.Games.Boats.BoatFace;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The sailboat with the striped sail.</summary>
internal static class Sailboat
{
    private static readonly AnimatorMachine _moves = new BoatMoves
    {
        Face = Usual,
        Rest = Loop("rests", 4,
            Turn("sail", ToAndFro(4, 1, -0.8f, 1.2f)), Turn("jib", ToAndFro(4, 1, 1, -1)),
            Turn("rudder", ToAndFro(4, 1, -3, 3)), Turn("ring", ToAndFro(4, 2, -3, 3))),
        Ways =
        [
            // A life ring floats, whatever becomes of the boat.
            (BoatMoves.Bottom, Loop("dives", 3, Turn("ring", ToAndFro(3, 1, 160, 190)), Turn("rudder", ToAndFro(3, 1, -9, 9)),
                Turn("sail", ToAndFro(3, 1, -3, 4)), Turn("jib", ToAndFro(3, 1, 4, -3)))),
            (BoatMoves.Air, Loop("flies", 0.8f, Turn("ring", ToAndFro(0.8f, 1, 55, 85)), Turn("rudder", ToAndFro(0.8f, 2, -16, 16)),
                Turn("sail", ToAndFro(0.8f, 2, 3, 6)), Turn("jib", ToAndFro(0.8f, 2, -5, -9)))),
            (BoatMoves.Reverse, Loop("backs", 1, Turn("ring", ToAndFro(1, 1, 14, 22)), Turn("rudder", ToAndFro(1, 1, 8, 16)),
                Turn("sail", ToAndFro(1, 2, -6, -3)), Turn("jib", ToAndFro(1, 2, 5, 2)))),
            (BoatMoves.FastMoving, Loop("races", 0.6f, Turn("ring", ToAndFro(0.6f, 1, -22, -14)), Turn("rudder", ToAndFro(0.6f, 1, -4, 4)),
                Turn("sail", ToAndFro(0.6f, 2, 1.5f, 2.8f)), Turn("jib", ToAndFro(0.6f, 2, -1.5f, -3)))),
            (BoatMoves.Moving, Loop("sails", 2, Turn("ring", ToAndFro(2, 2, -9, 2)), Turn("rudder", ToAndFro(2, 1, -7, 7)),
                Turn("sail", ToAndFro(2, 1, 0, 2)), Turn("jib", ToAndFro(2, 1, 0, -2)))),
        ],
        Wind =
        [
            Scale("sail", (0, 0.72f, 1), (BoatCourse.Breeze, 0.95f, 1), (1, 1.16f, 1.02f)),
            Scale("jib", (0, 0.9f, 0.97f), (BoatCourse.Breeze, 1, 1), (1, 1.07f, 1.03f)),
        ],
        Answer = new("winks", 1.1f, Show("lids", (0, "closed"), (0.25f, "open"), (0.45f, "closed"), (0.6f, "open")), Show("mouth", (0, "open")),
            Turn("ring", (0, 0), (0.15f, 40), (0.45f, -28), (0.75f, 12), (1.1f, 0)), Turn("sail", (0, 0), (0.2f, 5), (0.5f, -4), (1.1f, 0))),
    }.ToMachine();

    public static BoatModel Model => new("Sailboat", "sailboat", IslandType.BoatStandart)
    {
        Mass = 1.2f,
        Keel = [(-5.2f, 0.7f), (-4.7f, -0.9f), (-4, -1.8f), (-2.9f, -2.3f), (1.2f, -2.5f), (3, -2.2f), (4.2f, -1.5f), (5, -0.5f), (5.3f, 0.7f)],
        Rig = [(-5.3f, 1.3f), (-4.3f, 4.8f), (-1.8f, 5), (-1, 9.4f), (0, 9.2f), (3.4f, 5.6f), (6.2f, 2), (5, -0.5f), (-4.8f, -0.8f)],
        Moves = _moves,
        Voice = new("sail-up", "sailing", "sail-full", Call: "ship-bell") { Push = "gust" },
        Cloths = [("flag", (1, 0))],
    };
}
