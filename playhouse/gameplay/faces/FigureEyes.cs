namespace Playhouse.Gameplay;

/// <summary>The eyes of a drawn figure, ready to follow something: see <see cref="EyeTracker"/>.</summary>
public sealed class FigureEyes
{
    private static readonly string[] _sides = ["left", "right"];

    public FigureEyes(Figure figure)
    {
        Eyes = [.. _sides.Select(side => Eye(figure.Part($"eye-{side}"), side))];
        Pupils = [.. _sides.Zip(Eyes, (side, eye) => Follow(figure.Part($"pupil-{side}"), eye))];
    }

    public WatchingObject[] Eyes { get; }

    /// <summary>Switched off until there is something to watch.</summary>
    public Constraint[] Pupils { get; }

    private static WatchingObject Eye(SceneObject eye, string side) =>
        new(PointParent: eye.Transform, Point: eye.Add($"gaze-{side}").Transform);

    private static Constraint Follow(SceneObject pupil, WatchingObject eye) =>
        pupil.Add(new Constraint(eye.Point) { Turns = false, Weight = 0, Enabled = false });
}
