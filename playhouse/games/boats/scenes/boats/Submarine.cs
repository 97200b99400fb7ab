using Playhouse.Shell;
using static Playhouse.Games.Boats.BoatFace;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The submarine like a fish. She is too heavy to float: the deep carries her.</summary>
internal static class Submarine
{
    private static readonly AnimatorMachine _moves = new BoatMoves
    {
        Face = Diver,
        Gaze = 0.2f,
        Rest = Loop("rests", 6,
            Turn("fin", ToAndFro(6, 3, -6, 8)), Turn("fin-top", ToAndFro(6, 3, -4, 4)), Turn("fin-bottom", ToAndFro(6, 3, 4, -4)), Turn("bulb", ToAndFro(6, 3, -9, 9)),
            Fade("glow", ToAndFro(6, 3, 0.35f, 0.6f)), Scale("periscope", (0, 1, 1), (2, 1, 1), (2.3f, -1, 1), (4, -1, 1), (4.3f, 1, 1))),
        Ways =
        [
            (BoatMoves.Bottom, Loop("dives", 2, Turn("fin", ToAndFro(2, 1, -22, 24)), Turn("fin-top", ToAndFro(2, 1, -12, 12)), Turn("fin-bottom", ToAndFro(2, 1, 12, -12)),
                Turn("bulb", ToAndFro(2, 1, -12, 12)), Fade("glow", ToAndFro(2, 1, 0.9f, 1)), Scale("glow", ToAndFro(2, 1, 1.5f, 1.9f)), Lift("periscope", (0, -2.6f)))),
            (BoatMoves.Air, Loop("flies", 0.5f, Turn("fin", ToAndFro(0.5f, 1, -50, 30)), Turn("fin-top", ToAndFro(0.5f, 1, -16, 20)), Turn("fin-bottom", ToAndFro(0.5f, 1, 16, -20)),
                Turn("bulb", ToAndFro(0.5f, 1, 10, 50)), Fade("glow", (0, 0.3f)))),
            (BoatMoves.Reverse, Loop("backs", 1.2f, Turn("fin", ToAndFro(1.2f, 1, 10, 34)), Turn("fin-top", ToAndFro(1.2f, 2, -8, 8)), Turn("fin-bottom", ToAndFro(1.2f, 2, 8, -8)),
                Turn("bulb", ToAndFro(1.2f, 1, 14, 26)), Fade("glow", (0, 0.4f)), Scale("periscope", (0, -1, 1)))),
            (BoatMoves.FastMoving, Loop("races", 0.8f, Turn("fin", ToAndFro(0.8f, 1, -34, -14)), Turn("fin-top", ToAndFro(0.8f, 2, -9, 9)), Turn("fin-bottom", ToAndFro(0.8f, 2, 9, -9)),
                Turn("bulb", ToAndFro(0.8f, 1, -40, -26)), Fade("glow", (0, 0.5f)), Turn("periscope", ToAndFro(0.8f, 2, 4, 6)))),
            (BoatMoves.Moving, Loop("sails", 2, Turn("fin", ToAndFro(2, 2, -20, 12)), Turn("fin-top", ToAndFro(2, 2, -8, 8)), Turn("fin-bottom", ToAndFro(2, 2, 8, -8)),
                Turn("bulb", ToAndFro(2, 1, -18, 0)), Fade("glow", (0, 0.5f)))),
        ],
        Motor = [Turn("propeller", Key.Linear(0, 0), Key.Linear(0.35f, -360))],
        Answer = new("pings", 1.4f, Fade("glow", (0, 1), (0.3f, 0.2f), (0.6f, 1), (0.9f, 0.2f), (1.2f, 1)), Scale("glow", (0, 1), (0.1f, 2.2f), (0.5f, 1), (0.6f, 2.2f), (1.1f, 1)),
            Lift("periscope", (0, 0), (0.3f, -2.4f), (0.7f, -2.4f), (1, 0.15f), (1.2f, 0)), Turn("fin", (0, 0), (0.2f, -50), (0.5f, 20), (0.8f, -40), (1.2f, 0)), Show("mouth", (0, "open"))),
    }.ToMachine();

    public static BoatModel Model => new("Submarine", "submarine", IslandType.BoatMorphing)
    {
        HasMotor = true,
        HasDome = true,
        Mass = 2.2f,
        Balance = 0.3f,
        Keel = [(-5.2f, -1.4f), (-3.6f, -2.9f), (-1.8f, -3.7f), (1, -4.1f), (3.2f, -3.7f), (4.8f, -2.8f), (5.1f, -1.1f), (2.5f, 0.6f), (-2.1f, 0.6f)],
        Rig = [(-3.8f, 4.7f), (-2.2f, 4.8f), (1.6f, 4.8f), (2.9f, 2), (4.9f, 2), (4.9f, 0), (-4, 0)],
        Moves = _moves,
        Voice = new("submarine-start", "submarine-idle", "submarine-drive", Call: "submarine-ping") { IsDiver = true },
        Extras = boat => BoatPuffs.AddTo(boat, "exhaust", BoatPuffs.Bubbles, atTap: 12),
    };
}
