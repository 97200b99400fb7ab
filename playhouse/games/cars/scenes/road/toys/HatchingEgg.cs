/*
 * Builds an egg that goes through three steps as the car nears: first crack, second crack,
 * hatching. `Make` adds a zone for each distance, and each zone passes its step number to the
 * shared `CrackAnimation`. The machine has a trigger for each step and moves on by itself from
 * hatching to the chick that looks about. The clips play sounds by index, so they rely on the
 * order of the list in `Make`.
 */
using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>An egg that cracks as the car comes closer, until a chick peeps out. It lies behind the road at its origin.</summary>
internal static class HatchingEgg
{
    // Of the car at each step.
    private static readonly float[] _distances = [38, 30, 22];

    /// <summary>
    /// Sound 1 is the peep. The chick ends at 0.06, where `_looksOut` begins to bob, so there is no
    /// jump between the clips.
    /// </summary>
    private static readonly Clip _hatches = new("hatches", 0.5f,
        Call<Sound>(0, static sound => sound.PlaySoundClip(1)),
        Switch("crack-1", (0, true)), Switch("crack-2", (0, true)),
        Turn("top", (0, 0), (0.3f, 110)), Fade("top", (0.2f, 1), (0.4f, 0)),
        Lift("chick", (0.05f, 0), (0.25f, 0.14f), (0.5f, 0.06f)));

    /// <summary>
    /// Sets the cracks and the faded top again, so the look of the egg does not hang on what an
    /// earlier clip left behind.
    /// </summary>
    private static readonly Clip _looksOut = new("looks-out", 0.7f,
        Switch("crack-1", (0, true)), Switch("crack-2", (0, true)), Fade("top", (0, 0)),
        Lift("chick", ToAndFro(0.7f, 2, 0.06f, 0.12f)), Turn("chick", ToAndFro(0.7f, 1, -6, 6)))
    { Loops = true };

    /// <summary>
    /// The triggers work from any state, so a step does not need the one before it to have
    /// finished.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger("crack1"), Parameter.Trigger("crack2"), Parameter.Trigger("crack3")],
        States =
        [
            new("Whole", Movements.Still), new("First crack", Cracks(1)), new("Second crack", Cracks(2)),
            new("Hatches", _hatches) { Transitions = [new("Looks out")] }, new("Looks out", _looksOut),
        ],
        FromAny = [new("First crack", "crack1"), new("Second crack", "crack2"), new("Hatches", "crack3")],
    };

    public static SceneObject Make()
    {
        var egg = RoadFigure.Make("cars/egg", RoadSortingOrders.Scenery, size: 1.2f);
        // The shell is whole without them.
        foreach (var crack in (string[])["crack-1", "crack-2"])
            egg.Get<Figure>()!.Part(crack).Active = false;
        var shell = new CrackAnimation();
        var place = RoadFigure.Behind("Egg", egg.Swells("cars/chick-peep", by: 0.15f), new Animator(_machine), shell,
            new Sound { clips = [Content.Sound("cars/egg-crack"), Content.Sound("cars/chick-peep")] });
        // The zones begin at -38, -30 and -22. The distances must fall from first to last, or the
        // steps would come in the wrong order.
        for (var i = 0; i < _distances.Length; i++)
        {
            // The lambda needs a copy of its own. It would share `i` with the others, and after
            // the loop that is 3, so each zone would report step 4.
            var step = i + 1;
            place.Add(CarTriggerZone.Make(-_distances[i], 0, () => shell.SetIntAnimation(step)));
        }
        return place;
    }

    /// <summary>
    /// Both cracks are set in either step: step 1 keeps "crack-2" hidden, step 2 shows it. Sound 0
    /// is the crack.
    /// </summary>
    private static Clip Cracks(int step) => new($"crack-{step}", 0.3f,
        Call<Sound>(0, static sound => sound.PlaySoundClip(0)),
        Switch("crack-1", (0, true)),
        Switch("crack-2", (0, step > 1)),
        Turn("egg", ToAndFro(0.3f, 2, -6, 6)));
}
