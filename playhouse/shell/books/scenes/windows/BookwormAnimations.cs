/*
 * Two looping clips and the machine that switches between them on a single boolean, which Bookworm
 * sets on each frame. Both clips end on the values they begin with, so that a loop restarts
 * without a jump.
 */
namespace Playhouse.Shell;

/// <summary>How the worm on a book's way crawls while the book comes, and naps while it doesn't.</summary>
internal static class BookwormAnimations
{
    /// <summary>
    /// Has to match the parameter's name in Machine and the conditions of both transitions, which
    /// spell it out as text.
    /// </summary>
    public static readonly NameId IsCrawling = "IsCrawling";

    /// <summary>
    /// The moves peak at 0.45, half of the clip's length, so going out takes as long as coming
    /// back.
    /// </summary>
    private static readonly Clip _crawling = new("crawling", 0.9f,
        Clip.Move("tail", (0, 0, 0), (0.45f, 0.14f, 0), (0.9f, 0, 0)),
        Clip.Move("middle", (0, 0, 0), (0.45f, 0.08f, 0.2f), (0.9f, 0, 0)),
        Clip.Move("chest", (0, 0, 0), (0.45f, 0.03f, 0.1f), (0.9f, 0, 0)),
        Clip.Move("head", (0, 0, 0), (0.45f, -0.04f, 0.05f), (0.9f, 0, 0)),
        Clip.Turn("head", (0, -4), (0.45f, 4), (0.9f, -4)))
    { Loops = true };

    private static readonly Clip _napping = new("napping", 3.2f,
        Clip.Show("eyes", (0, "closed")),
        Clip.Turn("head", (0, -9), (1.6f, -6), (3.2f, -9)),
        Clip.Stretch("middle", (0, 0.96f), (1.6f, 1.05f), (3.2f, 0.96f)),
        Clip.Stretch("chest", (0, 0.97f), (1.6f, 1.04f), (3.2f, 0.97f)))
    { Loops = true };

    public static readonly AnimatorMachine Machine = new()
    {
        Parameters = [Parameter.Bool("IsCrawling")],
        States =
        [
            new("napping", _napping) { Transitions = [new("crawling", "IsCrawling")] },
            new("crawling", _crawling) { Transitions = [new("napping", "!IsCrawling")] },
        ],
    };
}
