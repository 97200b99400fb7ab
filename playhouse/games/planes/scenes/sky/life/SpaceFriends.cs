/*
 * Describes the five big figures among the stars: where each stands, and the Flyer that gives it a
 * drawing, a sound, a resting loop and a greeting. Space.AddTo goes through the list, builds a
 * figure from each Flyer and hangs it on the starry sky, where it drifts slowly against the
 * camera. The list is made once, so each Flyer and the animator machine it caches are kept for
 * later use.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The sleepy moon, three planets and a galaxy, from back to front. They keep above the plane's way, and apart.</summary>
internal static class SpaceFriends
{
    /// <summary>
    /// Sorted by X they stand at -336, -168, -30, 168 and 336, so the smallest gap is 138, between
    /// the sea planet and the moon. Space reckons a radius of 2.4 times the scale, here 21.6 and
    /// 26.4, which leaves plenty of room; check this when moving or enlarging one. X should also
    /// stay within Space's HalfWidth of 420, where they come round again. Greetings end as they
    /// began, at 0 or after a full turn: the moon, for one, closes its eyes and mouth again at 2.9
    /// of 3.4.
    /// </summary>
    public static SpaceFriend[] All { get; } =
    [
        new(At: (-336, 78), new("space-galaxy", "galaxy-turns", Scale: 12)
        {
            Flight = new Clip("galaxy-rests", 30, Turn(Middle, Key.Linear(0, 0), (30, -40), (60, 0))) { Loops = true },
            Greets = new Clip("galaxy-greets", 2.4f, Turn(Middle, (0, 0), (2.4f, -360)), Scale(Middle, (0, 1), (0.6f, 1.15f), (2.4f, 1))),
        }),
        new(At: (-30, 76), new("space-moon", "sleepy-moon", Scale: 11)
        {
            Flight = new Clip("moon-sleeps", 6,
                Turn("bobble", ToAndFro(6, 2, -12, 14)),
                Stretch("mouth.sleep", ToAndFro(6, 2, 0.8f, 1.25f)),
                Lift(Middle, ToAndFro(6, 1, 0, 0.12f))) { Loops = true },
            Greets = new Clip("moon-wakes", 3.4f,
                Show("eyes", (0, "open"), (2.9f, "closed")),
                Show("mouth", (0, "smile"), (2.9f, "sleep")),
                Move("pupils", (0, 0, 0), (0.8f, 0, 0), (1, -0.08f, 0), (1.6f, -0.08f, 0), (1.8f, 0.08f, 0), (2.5f, 0, 0)),
                Turn("bobble", ToAndFro(2.8f, 4, -25, 25)),
                Turn("cap", (0, 0), (0.3f, 8), (0.7f, -5), (1.2f, 0)),
                Turn(Middle, (0, 0), (0.3f, 7), (0.8f, -5), (1.4f, 3), (2.2f, 0))),
        }),
        new(At: (168, 76), new("planet-ring", "ringed-planet", Scale: 11)
        {
            Flight = new Clip("ring-rests", 8,
                Turn(Middle, ToAndFro(8, 1, -5, 5)),
                Turn("snail", ToAndFro(8, 4, -5, 5)),
                Scale("eyes", Blinks.At(2, 5.5f))) { Loops = true },
            Greets = new Clip("ring-greets", 2,
                Turn(Middle, (0, 0), (0.4f, 24), (1, -18), (1.5f, 8), (2, 0)),
                Lift("snail", (0, 0), (0.25f, 0.3f), (0.5f, 0), (0.75f, 0.2f), (1, 0)),
                Scale("eyes", Blinks.At(0.2f, 0.5f))),
        }),
        new(At: (-168, 84), new("planet-sea", "sea-planet", Scale: 9)
        {
            Flight = new Clip("sea-rests", 7,
                Turn("boat", ToAndFro(7, 3, -9, 9)),
                Turn(Middle, ToAndFro(7, 1, -4, 4)),
                Scale("eyes", Blinks.At(1.3f, 4.8f))) { Loops = true },
            Greets = new Clip("sea-greets", 2.2f,
                Turn(Middle, (0, 0), (1.8f, -360), (2.2f, -360)),
                Turn("boat", ToAndFro(2.2f, 4, -20, 20)),
                Stretch("mouth", (0, 1), (0.2f, 1.6f), (1.8f, 1))),
        }),
        new(At: (336, 72), new("planet-stripes", "planet-friend", Scale: 10)
        {
            Flight = new Clip("stripes-rest", 6,
                Turn("arm", ToAndFro(6, 2, -4, 8)),
                Lift("friend", (0, 0), (3, 0), (3.4f, -0.45f), (4.4f, -0.45f), (4.8f, 0)),
                Scale("eyes", Blinks.At(1.5f, 2.6f))) { Loops = true },
            Greets = new Clip("stripes-greet", 2,
                Turn("arm", (0, 0), (0.2f, -45), (0.45f, 10), (0.7f, -45), (0.95f, 10), (1.2f, -45), (1.7f, 0)),
                Lift("friend", (0, 0), (0.2f, 0.12f), (0.45f, 0), (0.7f, 0.12f), (0.95f, 0)),
                Turn(Middle, (0, 0), (0.4f, -10), (1, 8), (2, 0))),
        }),
    ];
}
