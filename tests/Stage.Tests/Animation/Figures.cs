/*
 * Builds the bear that the animation tests play on and turns a pose into text. Bear makes the tree
 * of parts and adds what it is given, AddBear puts such a bear with an animator into a host, and
 * Part and PoseOf read the result. Expected numbers in the tests rest on the places and angles set
 * here.
 */
namespace Stage.Tests;

/// <summary>Small figures with the part names of our drawings, and two plain movements for them.</summary>
internal static class Figures
{
    /// <summary>
    /// Has no tracks, so a state that plays it moves nothing and lets go of what others moved.
    /// </summary>
    public static Clip Rest { get; } = new("rest", 1) { Loops = true };

    /// <summary>
    /// Linear keys make the angle 90 times the progress, which tests use to work out values such as
    /// 45 at half.
    /// </summary>
    public static Clip Raise { get; } = new("raise", 1, Clip.Turn("arm-right", Key.Linear(0, 0), (1, 90)));

    public static SceneObject Bear(params ReadOnlySpan<SceneItem> more)
    {
        var bear = new SceneObject("Bear",
            new SceneObject("leg-left"),
            new SceneObject("body"),
            new SceneObject("arm-left"),
            new SceneObject("arm-right"),
            new SceneObject("head",
                new SceneObject("eye-left", new SceneObject("lids.open"), new SceneObject("lids.closed") { Active = false }),
                new SceneObject("eye-right", new SceneObject("lids.open"), new SceneObject("lids.closed") { Active = false }),
                new SceneObject("mouth.smile"), new SceneObject("mouth.open") { Active = false }));
        // Only the head and the right arm are moved off the origin. Changing these places changes
        // the heights that tests expect, such as 3 for a head lifted by 1.
        bear.Find("head")!.Transform.LocalPosition = (0, 2);
        bear.Find("arm-right")!.Transform.LocalPosition = (1, 1);
        foreach (var item in more)
            bear.Add(item);
        return bear;
    }

    /// <summary>A bear that plays this machine.</summary>
    public static Animator AddBear(this TestHost host, AnimatorMachine machine)
    {
        var animator = new Animator(machine);
        host.Root.Add(Bear(animator));
        return animator;
    }

    /// <summary>
    /// A misspelt name ends in an exception here, not in a check that passes by chance.
    /// </summary>
    public static Transform Part(this SceneObject figure, string name) => figure.Find(name)!.Transform;

    /// <summary>Everything that can be seen of a figure's pose, as text to compare.</summary>
    public static string PoseOf(SceneObject figure)
    {
        var space = figure.Transform.World;
        float[] numbers = [space.Origin.X, space.Origin.Y, space.XAxis.X, space.XAxis.Y, space.YAxis.X, space.YAxis.Y];
        // Rounds to thousandths so that tiny errors do not count, and adds 0 to turn -0, which
        // would be written differently, into 0. Children follow in order, so names, visibility and
        // world axes of the whole tree are compared; colours are not in the text.
        return $"{figure.Name} {(figure.Active ? "" : "hidden ")}{string.Join(' ', numbers.Select(n => MathF.Round(n * 1000) + 0f))}\n"
            + string.Concat(figure.Transform.Children.Select(c => PoseOf(c.SceneObject)));
    }
}
