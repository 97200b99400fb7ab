/*
 * Describes how small things on the sand move, and leaves the building to SeabedReactions. The
 * machine sways them at rest and stirs them while its bool holds, which the boat detector made
 * there sets by the same name. Make only joins the drawing, the machine and the area. The clips
 * find parts by name, so one machine serves shells, weed and corals alike.
 */
namespace Playhouse.Games.Boats;

/// <summary>Small things on the sand, such as shells and weed, that stir under a boat and answer a touch.</summary>
internal static class SeabedDecor
{
    /// <summary>
    /// This stays the same for each size: a plant made at 0.7 still feels boats 1.5 to each side
    /// and 5 upwards. The bubbles rise from half of its width.
    /// </summary>
    private static readonly Vector2 _area = (3, 5);

    /// <summary>
    /// Lid and cover have just one key, which keeps them shut and gives the blend from _stirs a
    /// pose to return to.
    /// </summary>
    private static readonly Clip _sways = new("sways", 8,
        Clip.Turn("leaf*", Clip.ToAndFro(8, 3, -5, 5)),
        Clip.Turn("stem*", Clip.ToAndFro(8, 2, -4, 4)),
        Clip.Turn("tuft*", Clip.ToAndFro(8, 3, -4, 4)),
        Clip.Turn("coral*", Clip.ToAndFro(8, 2, -3, 3)),
        Clip.Turn("lid", (0, 0)),
        Clip.Lift("cover", (0, 0)),
        Clip.Fade("glow", Clip.ToAndFro(8, 4, 0.2f, 0.5f)),
        Clip.Fade("sparkles", Clip.ToAndFro(8, 8, 0.3f, 1)),
        Clip.Move("pupil*", (0, 0, 0), (2, 0, 0), (2.3f, 0.06f, 0), (4, 0.06f, 0), (4.3f, -0.06f, 0.02f), (6, -0.06f, 0.02f), (6.3f, 0, 0)),
        Clip.Turn("arm*", Clip.ToAndFro(8, 2, -3, 3)))
    { Loops = true, StaggersStart = true };

    private static readonly Clip _stirs = new("stirs", 2.4f,
        Clip.Turn("leaf*", Clip.ToAndFro(2.4f, 3, -12, 12)),
        Clip.Turn("stem*", Clip.ToAndFro(2.4f, 3, -9, 9)),
        Clip.Turn("tuft*", Clip.ToAndFro(2.4f, 3, -9, 9)),
        Clip.Turn("coral*", Clip.ToAndFro(2.4f, 2, -5, 5)),
        Clip.Turn("lid", (0, 0), (0.4f, 24), (1.2f, 20), (2.4f, 24)),
        Clip.Lift("cover", (0, 0), (0.4f, 0.34f), (1.2f, 0.28f), (2.4f, 0.34f)),
        Clip.Fade("glow", (0, 0.5f), (0.4f, 1)),
        Clip.Scale("sparkles", Clip.ToAndFro(2.4f, 3, 1, 1.15f)),
        Clip.Move("pupil*", (0, 0, 0), (0.3f, 0, 0.07f)),
        Clip.Turn("arm-left", Clip.ToAndFro(2.4f, 4, -8, 30)),
        Clip.Turn("arm-right", Clip.ToAndFro(2.4f, 4, 8, -30)))
    { Loops = true };

    /// <summary>
    /// The name "Stirs" is also what Make passes on as the answer to a touch, so the two must
    /// change together. A touch doesn't set the bool; the way back to Rests is then open as soon as
    /// ExitTime allows it.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool(SeabedReactions.Stirred)],
        States =
        [
            new("Rests", _sways) { Transitions = [new("Stirs", SeabedReactions.Stirred) { Blend = 0.3f }] },
            new("Stirs", _stirs) { Transitions = [new("Rests", "!" + SeabedReactions.Stirred) { ExitTime = 1, Blend = 0.6f }] },
        ],
    };

    /// <param name="size">A factor for the drawing's own size.</param>
    public static SceneObject Make(string drawing, string sound, float size) =>
        SeabedReactions.Make(Content.Figure(drawing, size), _machine, _area, answer: "Stirs", sound);
}
