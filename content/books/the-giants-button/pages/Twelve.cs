/*
 * Builds a page on which a touch of the new button sets off sounds and three confetti swarms,
 * while a separate chain, begun by the opening, twice waits and then invites the reader to start
 * again.
 */
namespace Books.TheGiantsButton;

/// <summary>All of the giant at last, and one pancake too many. Whoever touches his new button starts a small feast.</summary>
internal sealed class Twelve : PrintedPage
{
    /// <summary>
    /// Has no colors of its own: PutConfetti copies it for each swarm, so a change here reaches all
    /// three.
    /// </summary>
    private static readonly Swarm _confetti = new()
    {
        AtOnce = 20,
        Area = (5, 2),
        Seconds = (1.5f, 2.5f),
        Speed = 1.2f,
        Moves = (0, 3),
        Pulls = (0, -2),
        Trembles = 1,
        Turned = (0, 360),
        Spins = (-180, 180),
        Fades = (0, 0.3f),
    };

    protected override void Direct()
    {
        // The spot lies 0.35 left of the "again" button, at the same height; move both together.
        var again = Wait(6).Then(Invite(at: (6.2f, -1.95f), radius: 1.1f));
        Open(middle: 2.1f).Then(again.Then(again));
        Wake("Brown mouse", "mouse-peep", at: (-3.76f, -0.5f), width: 1.2f, height: 1.2f, Heart);
        Wake("Fawn mouse", "mouse-giggle", at: (-5.15f, -3.1f), width: 1.5f, height: 1.7f, Heart);
        Wake("Grey mouse", "mouse-giggle", at: (-2.45f, -3.15f), width: 1.4f, height: 1.7f, Heart);
        // The button itself does nothing, so the whole response hangs on this chain.
        Tap(Button("new-button", Does.Nothing, at: (-3.8f, -2.06f)), "mice-cheer").With(Play("giant-laugh"),
            Pour(PutConfetti("#f2645a")), Pour(PutConfetti("#5aa9f2")), Pour(PutConfetti("#ffd34e")));
        PutLively("birds-nest", "chirp", at: (-3.8f, 3.61f), scale: 1.08f, gives: Note);
        PutLively("sewing-frog", "frog-croak", at: (-1.64f, -5.28f), scale: 0.86f, gives: Note);
        PutLively("twelve-pancakes", "pancakes", at: (3.82f, -4.5f));
        PutLively("sitting-owlet", "owlet-hoot", at: (6.52f, -4.98f), scale: 0.95f, gives: Note);
        PutLively("snail", "snail-squeak", at: (0.92f, -5.36f), scale: 0.9f);
        Tap(Button("again", Does.Open<Title>(), at: (6.55f, -1.95f), scale: 1.05f), "button");
        // Measured from its middle, this box spans x -7.5 to -0.1 and y -4.8 to 3.8, overlapping
        // the mice and the new button.
        Wake("Bodo", "giant-laugh", at: (-3.8f, -0.5f), width: 7.4f, height: 8.6f, Heart);
    }

    /// <summary>
    /// Both ends of Colors are equal, which keeps a swarm to one color; a mix needs several calls.
    /// </summary>
    private Thing PutConfetti(string color) =>
        PutSwarm("confetti", at: (-3.8f, -1.5f), _confetti with { Colors = (color, color) });
}
