using Playhouse.Shell;
using static Playhouse.Games.Boats.BoatFace;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The bathtub that sails with a towel.</summary>
internal static class Bathtub
{
    private static readonly AnimatorMachine _moves = new BoatMoves
    {
        Face = Usual,
        Gaze = 0.09f,
        Rest = Loop("rests", 4,
            Scale("foam", ToAndFro(4, 2, (1, 1), (1.02f, 1.06f))), Turn("plug", ToAndFro(4, 2, -5, 5)), Turn("shower", ToAndFro(4, 1, -3, 3)),
            Lift("duck", ToAndFro(4, 2, 0, 0.1f)), Turn("duck", ToAndFro(4, 1, -3, 3))),
        Ways =
        [
            // The duck would rather be up there.
            (BoatMoves.Bottom, Loop("dives", 3, Turn("plug", ToAndFro(3, 1, 150, 185)), Scale("foam", ToAndFro(3, 1, (0.98f, 1.1f), (1.03f, 1.35f))),
                Lift("duck", ToAndFro(3, 1, 0.7f, 1)), Turn("duck", ToAndFro(3, 1, -8, 8)), Turn("shower", ToAndFro(3, 1, -8, 8)))),
            (BoatMoves.Air, Loop("flies", 0.7f, Turn("plug", ToAndFro(0.7f, 1, 60, 95)), Scale("foam", ToAndFro(0.7f, 1, (0.98f, 1.2f), (1, 1.5f))),
                Lift("duck", ToAndFro(0.7f, 1, 0.3f, 0.9f)), Turn("duck", ToAndFro(0.7f, 1, 4, 16)), Turn("shower", ToAndFro(0.7f, 1, 6, 16)))),
            (BoatMoves.Reverse, Loop("backs", 1, Turn("plug", ToAndFro(1, 1, 18, 30)), Scale("foam", ToAndFro(1, 2, (1, 1), (1.01f, 1.12f))),
                Turn("duck", ToAndFro(1, 1, 8, 13)), Turn("shower", ToAndFro(1, 1, 6, 12)))),
            (BoatMoves.FastMoving, Loop("races", 0.6f, Turn("plug", ToAndFro(0.6f, 1, -48, -32)), Scale("foam", ToAndFro(0.6f, 2, (1, 1.02f), (1.02f, 1.14f))),
                Turn("duck", ToAndFro(0.6f, 2, -14, -10)), Turn("shower", ToAndFro(0.6f, 1, -16, -9)))),
            (BoatMoves.Moving, Loop("sails", 2, Turn("plug", ToAndFro(2, 2, -20, 2)), Scale("foam", ToAndFro(2, 2, (1, 1), (1.02f, 1.08f))),
                Lift("duck", ToAndFro(2, 2, 0, 0.12f)), Turn("duck", ToAndFro(2, 1, -7, 1)), Turn("shower", ToAndFro(2, 1, -6, 2)))),
        ],
        Wind = [Turn("sail", (0, -9), (BoatCourse.Breeze, 0), (1, 12))],
        Answer = new("showers", 1.8f,
            Lift("duck", (0, 0), (0.15f, 0.7f), (0.35f, 0), (0.45f, 0.25f), (0.6f, 0)), Turn("duck", (0, 0), (0.2f, 14), (0.6f, 0)),
            Turn("shower", (0, 0), (0.2f, 10), (0.5f, -8), (0.8f, 7), (1.1f, -6), (1.4f, 4), (1.8f, 0)), Show("lids", (0, "closed"), (1.2f, "open"))),
    }.ToMachine();

    public static BoatModel Model => new("Bathtub", "bathtub", IslandType.BoatMorphing)
    {
        Mass = 1.1f,
        Keel = [(-5.1f, 0.2f), (-4.8f, -0.5f), (-3.6f, -2.8f), (3.7f, -2.8f), (4.8f, -1), (5.1f, -0.3f), (5.2f, 0.4f), (5.2f, 1.4f), (-5.2f, 1.5f)],
        Rig = [(-5.4f, 1.6f), (-3.9f, 5.3f), (-2.9f, 9.1f), (1, 9.1f), (4.6f, 7.2f), (4.6f, 3.8f), (5.8f, 2.6f), (5.2f, 0.5f), (4.6f, -0.7f), (-4.6f, -0.7f)],
        Moves = _moves,
        Voice = new("tub-start", "tub-idle", "tub-slosh", Call: "duck-squeak") { Push = "gust", Answer = "shower" },
        Extras = AddWater,
        Cloths = [("sail", (0, -1))],
    };

    private static void AddWater(SceneObject boat)
    {
        BoatPuffs.AddTo(boat, "foam", BoatPuffs.Bubbles, atTap: 4);
        var shower = new ParticleEmitter
        {
            Sprites = [Content.Art("boats/drop")],
            Shape = new BoxShape { Size = (1.7f, 0.1f), Angle = 180 },
            PlaysAtOnce = false,
            Loops = false,
            Duration = 1.3f,
            Rate = 60,
            Life = (0.5f, 0.7f),
            Speed = (6, 8),
            Size = (0.8f, 1.7f),
            Force = (0, -6),
        };
        boat.Get<BoatView>()!._hull.Get<Figure>()!.Part("shower").Add("Water", at: (0, -1.1f), shower);
        boat.Get<BoatDrag>()!._onClick.Add(shower.Restart);
    }
}
