using Playhouse.Core;
using Stage;

namespace Director.Trials;

/// <summary>Ready pieces of landscape.</summary>
public static class Scenery
{
    private static readonly Clip _breeze = new("breeze", 4,
        Clip.Turn("stem*", (0, 0), (1.2f, 2), (2.8f, -2), (4, 0)),
        Clip.Turn("bell*", (0, 0), (1.4f, -6), (3, 6), (4, 0)),
        Clip.Turn("lamp", (0, 0), (1.2f, 4), (2.8f, -4), (4, 0)))
    { Loops = true, StaggersStart = true };

    private static readonly Clip _bend = new("bend", 1,
        Clip.Turn("stem*", (0, 10), (0.5f, 0), (1, -10)),
        Clip.Turn("head", (0, 14), (0.5f, 0), (1, -14)),
        Clip.Turn("bell*", (0, 20), (0.5f, 0), (1, -20)),
        Clip.Turn("lamp", (0, -26), (0.5f, 0), (1, 26)),
        Clip.Show("mouth", (0, "open")));

    private static readonly AnimatorMachine _bender = new()
    {
        Parameters = [Parameter.Bool("IsMoved"), Parameter.Float("Bend", 0.5f)],
        States =
        [
            new("breeze", _breeze) { Transitions = [new("bend", "IsMoved")] },
            new("bend", _bend) { TimeParameter = "Bend", Transitions = [new("breeze", "!IsMoved") { Blend = 0.5f }] },
        ],
    };

    /// <summary>
    /// Sways in the wind, and bends when it is moved: a "sunflower", a "tulip", a "bluebell" or a "lantern". Its origin is its foot.
    /// </summary>
    public static SceneObject Bending(string name, float scale = 1)
    {
        var plant = Content.Figure(name, scale);
        plant.Add(new Animator(_bender));
        plant.Add(new SwipeBend());
        return plant;
    }

    /// <summary>Clouds that set out from where they are and drift over the whole picture without end.</summary>
    public static SceneObject Drifting(params SceneObject[] clouds)
    {
        // Far enough out for a cloud of 5 units.
        var end = new SceneObject("End") { Transform = { LocalPosition = (12.2f, 0) } };
        var group = new SceneObject("Clouds", [end, .. clouds]);
        group.Add(new BackgroundMove { clouds = [.. clouds.Select(c => c.Transform)], endPosition = end.Transform });
        return group;
    }
}
