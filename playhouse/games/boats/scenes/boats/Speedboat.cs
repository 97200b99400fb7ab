using Playhouse.Shell;
using static Playhouse.Games.Boats.BoatFace;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The speedboat with mask and cape.</summary>
internal static class Speedboat
{
    private static readonly AnimatorMachine _moves = new BoatMoves
    {
        Face = Usual,
        Gaze = 0.2f,
        Rest = Loop("rests", 4, Turn("motor", ToAndFro(4, 16, 0, 0.7f)), Turn("motor-far", ToAndFro(4, 16, 0.7f, 0)), Turn("flag", ToAndFro(4, 4, -3, 4)),
            Turn("cape", ToAndFro(4, 1, 28, 34))),
        Ways =
        [
            (BoatMoves.Bottom, Loop("dives", 3, Turn("motor*", ToAndFro(3, 1, -6, 6)), Turn("flag", ToAndFro(3, 1, -14, 14)), Turn("cape", ToAndFro(3, 1, -35, -10)))),
            (BoatMoves.Air, Loop("flies", 1, Turn("motor*", ToAndFro(1, 1, 18, 26)), Turn("flag", ToAndFro(1, 5, 4, 16)), Turn("cape", ToAndFro(1, 2, -16, -8)))),
            (BoatMoves.Reverse, Loop("backs", 1, Turn("motor*", ToAndFro(1, 8, -6, -4)), Turn("flag", ToAndFro(1, 3, -24, -12)), Turn("cape", ToAndFro(1, 1, 40, 48)))),
            (BoatMoves.FastMoving, Loop("races", 0.5f, Turn("motor*", ToAndFro(0.5f, 4, 0, 1.4f)), Turn("flag", ToAndFro(0.5f, 3, 6, 12)), Turn("cape", ToAndFro(0.5f, 1, -3, 2)))),
            (BoatMoves.Moving, Loop("speeds up", 1, Turn("motor*", ToAndFro(1, 8, 0, 1)), Turn("flag", ToAndFro(1, 3, 0, 8)), Turn("cape", ToAndFro(1, 1, 10, 18)))),
        ],
        Motor = [Turn("propeller*", Key.Linear(0, 0), Key.Linear(0.35f, -720)), Turn("wheel", ToAndFro(0.35f, 1, -3, 3))],
        Answer = new("winks", 1, Show("lids", (0, "closed"), (0.35f, "open")), Show("mouth", (0, "open")),
            Turn("motor*", (0, 0), (0.15f, 22), (0.4f, 22), (0.6f, 0)), Turn("flag", ToAndFro(1, 4, 0, 18)), Turn("cape", (0, 20), (0.2f, -30), (0.5f, -20), (1, 20))),
    }.ToMachine();

    public static BoatModel Model => new("Speedboat", "speedboat", IslandType.BoatSuperhero)
    {
        HasMotor = true,
        Mass = 1,
        Balance = -1.5f,
        Keel = [(-5.3f, 0.5f), (-5.1f, -1.9f), (-4.7f, -2.3f), (-2.3f, -2.3f), (0.3f, -2.2f), (1.7f, -1.9f), (3.2f, -1.3f), (4.1f, -0.7f), (5, 0.5f)],
        Rig = [(-5.5f, 2), (-3.2f, 2), (-3.1f, 4.5f), (-0.2f, 4.5f), (0.4f, 2.2f), (5.3f, 1.4f), (4.6f, -0.3f), (-5.2f, -0.5f)],
        Moves = _moves,
        Voice = new("speedboat-start", "speedboat-idle", "speedboat-drive", Call: "speedboat-hero"),
        Extras = boat => BoatPuffs.AddTo(boat, "exhaust", BoatPuffs.Jet, atTap: 14, alsoUnderWater: false),
        Cloths = [("cape", (-1, 0))],
    };
}
