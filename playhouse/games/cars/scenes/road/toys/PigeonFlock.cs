/*
 * Sets out seven pigeons, each of which flies a loop of its own and lands where it stood. `Make`
 * places them with a shared cooing sound, `MakePigeon` builds one, and `Flies` works out its path
 * from its number. Pecking runs in a `ClipPlayer` on the head, apart from the animator, which
 * stays off at first because flight is its only state. The flight ends with `Pigeon.Reset`.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Pigeons that peck on the road, fly up before the car, and come back behind it. Their middle is at its origin.</summary>
internal static class PigeonFlock
{
    private const float Notices = 30;
    private const float Flight = 6;
    private const float Beat = 0.15f;

    // The steps of the flight: along with the car, back over the road, and down again.
    private const float TurnsBack = 1.8f;
    /// <summary>
    /// `TurnsBack`, this and `Flight` must stay in rising order, with room for the 0.1 seconds of
    /// turning on either side.
    /// </summary>
    private const float TurnsHome = 4;

    private static readonly Vector3[] _places =
        [(-8, 0.7f), (-5.6f, 1.3f), (-2.5f, 0.6f), (0.4f, 1.2f), (3, 0.5f), (5.2f, 1.4f), (8.3f, 0.8f)];

    private static readonly Clip _pecks = new("pecks", 2.1f,
        Turn(Whole, (0.3f, 0), (0.45f, -40), (0.6f, -10), (0.75f, -45), (0.9f, 0), (1.5f, 0), (1.65f, -42), (1.8f, 0)))
    { Loops = true, StaggersStart = true };

    public static SceneObject Make()
    {
        var coos = new SoundSource { Clip = Content.Sound("cars/pigeons") };
        // The extra 8 matches the leftmost pigeon: its zone begins at -8 - 30 = -38, just where
        // the cooing does.
        var flock = new SceneObject("Pigeons", CarTriggerZone.Between(-Notices - 8, 0), coos, new SoundOnTrigger());
        for (var i = 0; i < _places.Length; i++)
            flock.Add(MakePigeon(i).OnTap(_ => coos.Play()), at: _places[i]);
        return flock;
    }

    private static SceneObject MakePigeon(int number)
    {
        var bird = RoadFigure.Make("cars/pigeon", RoadSortingOrders.OnRoad);
        bird.Add(new TouchArea());
        bird.Get<Figure>()!.Part("head").Add(new ClipPlayer { First = _pecks });
        return new SceneObject("Perch",
            CarTriggerZone.Between(-Notices, 0), new CarOnlyFilter(),
            new Animator(Flies(number)) { Enabled = false }, new PlayAnimation(), new Pigeon(), bird);
    }

    /// <summary>The flight of one pigeon. Each takes a way of its own.</summary>
    private static AnimatorMachine Flies(int number)
    {
        // The remainders mix the paths: numbers 0 to 6 fly 10, 16, 12, 18, 14, 10 and 16 far, and
        // 10, 12.4, 11.2, 10, 12.4, 11.2 and 10 high. No two of the seven share both.
        var (way, height) = (10 + number * 3 % 5 * 2, 10 + number * 2 % 3 * 1.2f);
        // Number 3 is 18 to the right at 1.8 seconds, 18 to the left at 4 and home at 6. The
        // negative scale in between mirrors the bird for its way back. The wings make a whole
        // number of flaps, 20, so they end as they began.
        return new AnimatorMachine
        {
            States =
            [
                new("Flies", new Clip("flies", Flight,
                    Turn("wing-*", ToAndFro(Flight, (int)(Flight / Beat / 2), 0, -75)),
                    Turn("body", (0, 0), (0.15f, 14), (Flight - 0.5f, 14), (Flight, 0)),
                    Move("pigeon",
                        (0, 0, 0), (0.5f, way * 0.3f, height * 0.4f), (TurnsBack, way, height), (TurnsHome, -way, height), (Flight, 0, 0)),
                    Scale("pigeon",
                        (0, 1, 1), (TurnsBack - 0.1f, 1, 1), (TurnsBack + 0.1f, -1, 1),
                        (TurnsHome - 0.1f, -1, 1), (TurnsHome + 0.1f, 1, 1)),
                    Call<Pigeon>(Flight, static pigeon => pigeon.Reset()))),
            ],
        };
    }
}
