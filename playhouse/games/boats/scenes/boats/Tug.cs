using Playhouse.Shell;
using static Playhouse.Games.Boats.BoatFace;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The tug with the moustache.</summary>
internal static class Tug
{
    private static readonly AnimatorMachine _moves = new BoatMoves
    {
        Face = Usual,
        Gaze = 0.16f,
        Rest = Loop("rests", 4,
            Lift("lid", Puffs(4, 2)), Turn("moustache", ToAndFro(4, 1, -2, 2)), Turn("rope", ToAndFro(4, 2, -3, 3)), Turn("tyre*", ToAndFro(4, 2, -2, 2)),
            Lift("house", ToAndFro(4, 8, 0, 0.02f))),
        Ways =
        [
            (BoatMoves.Bottom, Loop("dives", 3, Turn("moustache", ToAndFro(3, 1, -8, 8)), Scale("moustache", ToAndFro(3, 1, (1, 1), (1.04f, 1.25f))),
                Turn("rope", ToAndFro(3, 1, 150, 185)), Turn("tyre*", ToAndFro(3, 1, -12, 12)), Lift("lid", ToAndFro(3, 2, 0, 0.3f)))),
            (BoatMoves.Air, Loop("flies", 0.7f, Turn("moustache", ToAndFro(0.7f, 1, -9, 9)), Scale("moustache", (0, 1.05f, 1.5f)),
                Turn("rope", ToAndFro(0.7f, 1, 60, 90)), Turn("tyre*", ToAndFro(0.7f, 1, 25, 60)), Lift("lid", ToAndFro(0.7f, 1, 0.3f, 0.9f)), Turn("wheel", Key.Linear(0, 0), Key.Linear(0.7f, 360)))),
            (BoatMoves.Reverse, Loop("backs", 1, Turn("moustache", ToAndFro(1, 2, 4, 8)), Turn("rope", ToAndFro(1, 1, 12, 20)),
                Turn("tyre*", ToAndFro(1, 1, 10, 18)), Lift("lid", Puffs(1, 2)), Turn("wheel", Key.Linear(0, 0), Key.Linear(1, 360)))),
            (BoatMoves.FastMoving, Loop("races", 0.5f, Turn("moustache", ToAndFro(0.5f, 2, -9, -5)), Scale("moustache", (0, 1.12f, 0.86f)),
                Turn("rope", ToAndFro(0.5f, 1, -28, -18)), Turn("tyre*", ToAndFro(0.5f, 1, -26, -16)), Lift("lid", Puffs(0.5f, 2)), Lift("house", ToAndFro(0.5f, 2, 0, 0.05f)),
                Turn("wheel", ToAndFro(0.5f, 1, -6, 6)))),
            (BoatMoves.Moving, Loop("steams", 1.6f, Turn("moustache", ToAndFro(1.6f, 2, -4, 1)), Turn("rope", ToAndFro(1.6f, 1, -12, 2)),
                Turn("tyre*", ToAndFro(1.6f, 2, -11, 2)), Lift("lid", Puffs(1.6f, 3)), Lift("house", ToAndFro(1.6f, 5, 0, 0.03f)), Turn("wheel", ToAndFro(1.6f, 1, -20, 20)))),
        ],
        Motor = [Turn("propeller", Key.Linear(0, 0), Key.Linear(0.35f, -360))],
        Answer = new("toots", 1.2f,
            Lift("lid", (0, 0), (0.1f, 1.1f), (0.5f, 0.9f), (0.7f, 0), (0.8f, 0.15f), (0.9f, 0)), Turn("lid", (0, 0), (0.2f, 20), (0.7f, 0)),
            Scale("moustache", (0, 1, 1), (0.1f, 1.05f, 1.3f), (0.6f, 1.05f, 1.3f), (0.8f, 1, 1)), Show("mouth", (0, "open")), Show("lids", (0, "closed"), (0.7f, "open")),
            Stretch("house", (0, 1), (0.1f, 1.06f), (0.6f, 1.04f), (0.8f, 0.98f), (1, 1))),
    }.ToMachine();

    public static BoatModel Model => new("Tug", "tug", IslandType.BoatIndustrial)
    {
        HasMotor = true,
        Mass = 1.4f,
        Balance = 0.2f,
        Keel = [(-4.9f, -1), (-2.7f, -2.6f), (-2.2f, -2.7f), (2.4f, -2.7f), (3.2f, -2.6f), (4.4f, -1.8f), (5.1f, -0.7f), (5.4f, 1.1f), (-5.3f, 1.1f)],
        Rig = [(-5.4f, 1.2f), (-4.3f, 4.7f), (-2.9f, 5), (-2.8f, 6.2f), (2.2f, 6.3f), (2.3f, 2), (5.4f, 2.7f), (5.2f, 0), (-5, -0.5f)],
        Moves = _moves,
        Voice = new("tug-start", "tug-idle", "tug-drive", Call: "tug-toot"),
        Extras = boat => BoatPuffs.AddTo(boat, "exhaust", BoatPuffs.Steam, atTap: 7, alsoUnderWater: false),
    };

    /// <summary>So often in the clip, the funnel's lid hops on the steam.</summary>
    private static Key[] Puffs(float seconds, int count) => ToAndFro(seconds, count, 0, 0.28f);
}
