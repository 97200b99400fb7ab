/*
 * Draws the star that is caught in both kinds of picture, and loads the notes for catching it.
 * Draw gives each star its own Animator over one shared machine, which the bool StarPath.IsNext
 * switches between waiting and beckoning. No transition here leads to the head-shaking state, so
 * it has to be set from outside.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The stars of which pictures are made.</summary>
internal static class PictureStar
{
    private const string Waits = "Waits";
    private const string Beckons = "Beckons";

    /// <summary>
    /// One machine serves the animators of all stars, so nothing about a single star belongs in it.
    /// Beckoning draws the star about 1.5 times as large, and its hop and stretch end on the values
    /// they begin with, so the loop doesn't jump. The way back from shaking has no condition; if
    /// IsNext is still set, waiting then leads on to beckoning.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool(StarPath.IsNext)],
        States =
        [
            new(Waits, new Clip("waits", 4,
                Scale("eyes", Blinks.At(1.3f, 3.1f)),
                Turn("arm-left", ToAndFro(4, 2, -8, 10)),
                Turn("arm-right", ToAndFro(4, 2, 8, -10))) { Loops = true, StaggersStart = true })
            { Transitions = [new(Beckons, StarPath.IsNext)] },
            new(Beckons, new Clip("beckons", 0.9f,
                Show("mouth", (0, "open")),
                Lift(Middle, (0, 0), (0.2f, 0.22f), (0.45f, 0), (0.65f, 0.22f), (0.9f, 0)),
                Scale(Middle, (0, 1.5f, 1.36f), (0.2f, 1.4f, 1.52f), (0.45f, 1.5f, 1.36f), (0.65f, 1.4f, 1.52f), (0.9f, 1.5f, 1.36f)),
                Scale("glow", ToAndFro(0.9f, 1, 1.1f, 1.4f)),
                Turn("arm-left", ToAndFro(0.9f, 2, 30, -40)),
                Turn("arm-right", ToAndFro(0.9f, 2, -30, 40))) { Loops = true })
            { Transitions = [new(Waits, $"!{StarPath.IsNext}")] },
            new(StarPath.No, new Clip("shakes-head", 0.9f,
                Show("mouth", (0, "small"), (0.8f, null)),
                Turn("star", (0, 0), (0.12f, 15), (0.3f, -15), (0.48f, 12), (0.66f, -8), (0.9f, 0)),
                Scale("eyes", (0, 1), (0.1f, 1, 0.15f), (0.7f, 1, 0.15f), (0.85f, 1)))) { Transitions = [new(Waits)] },
        ],
    };

    /// <summary>The sounds of caught stars, each higher than the one before.</summary>
    public static SoundClip[] LoadNotes() => [.. "abcdefgh".Select(static note => Content.Sound($"star-{note}"))];

    public static SceneObject Draw(float scale)
    {
        var star = Content.Figure("picture-star", scale);
        star.Add(new Animator(_machine) { KeepsState = true });
        return star;
    }
}
