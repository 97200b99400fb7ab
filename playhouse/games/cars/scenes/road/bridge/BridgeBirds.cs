/*
 * Sets a row of birds on the railing, each with its own animator and its own trigger zone, so that
 * they fly up one after another as the car comes. All share one machine and its two clips, which
 * move the bird relative to its perch.
 */
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Birds that sit on the bridge's railing, fly up before the car, and come back behind it.</summary>
internal static class BridgeBirds
{
    private const float Notices = 22;
    private const float Flight = 5;
    private const float Size = RoadScenery.Scale * 1.3f;

    // The steps of the flight: to the right, back over the bridge, and down again.
    private const float TurnsBack = 1.5f;
    private const float TurnsHome = 3.6f;

    private static readonly float[] _places = [5, 8.5f, 21, 33, 36, 49, 60, 63.5f];

    private static readonly Clip _sits = new("sits", 3,
        Lift("bird", (1, 0), (1.1f, 0.5f), (1.2f, 0), (1.3f, 0.3f), (1.4f, 0)),
        Turn("bird", (1.9f, 0), (2.1f, -14), (2.2f, -4), (2.35f, -14), (2.6f, 0)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// The cast keeps the wing beats whole: 5 / 0.15 / 2 is 16.7, so 16. The path ends at 0, 0
    /// where it began, so the bird lands on its perch. At both turns it is mirrored within 0.2
    /// seconds while its tilt changes sign.
    /// </summary>
    private static readonly Clip _flies = new("flies", Flight,
        Turn("wing-near", ToAndFro(Flight, (int)(Flight / 0.15f / 2), -25, -125)),
        Scale("wing-near", (0, 1), (0.1f, 1.35f), (Flight - 0.2f, 1.35f), (Flight, 1)),
        Move("bird", (0, 0, 0), (0.5f, 5, 6), (TurnsBack, 16, 15), (TurnsHome, -10, 14), (Flight, 0, 0)),
        Turn("bird",
            (0, 0), (0.2f, -8), (TurnsBack - 0.1f, -25), (TurnsBack + 0.1f, 25),
            (TurnsHome - 0.1f, 25), (TurnsHome + 0.1f, -35), (Flight - 0.4f, -20), (Flight, 0)),
        Scale("bird", (0, 1, 1), (TurnsBack - 0.1f, 1, 1), (TurnsBack + 0.1f, -1, 1), (TurnsHome - 0.1f, -1, 1), (TurnsHome + 0.1f, 1, 1)));

    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions(new("Sits", _sits), new MachineState("Flies", _flies));

    /// <param name="top">The height of the railing's top.</param>
    public static SceneObject Make(float top)
    {
        var birds = new SceneObject("Birds");
        foreach (var x in _places)
        {
            var bird = new Animator(_machine);
            var perch = birds.Add("Perch", at: (x, top), bird);
            perch.Add(Content.Figure("bird", Size).Swells("chirp"));
            // Added beside the perch, not under it, since x already counts from the bridge's end:
            // the bird at 21 has its zone from -1 to 21.
            birds.Add(CarTriggerZone.Make(x - Notices, x, () => bird.Set("Flies")));
        }
        return birds;
    }
}
