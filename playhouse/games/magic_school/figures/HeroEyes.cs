namespace Playhouse.Games.MagicSchool;

/// <summary>The eyes of a drawn hero, ready to follow something: see <see cref="FollowingEyes"/>.</summary>
internal sealed class HeroEyes
{
    private static readonly string[] _sides = ["left", "right"];

    public HeroEyes(Figure hero)
    {
        Eyes = [.. _sides.Select(side => Eye(hero.Part($"eye-{side}"), side))];
        Pupils = [.. _sides.Zip(Eyes, (side, eye) => Follow(hero.Part($"pupil-{side}"), eye))];
    }

    public WatchingObject[] Eyes { get; }

    /// <summary>Switched off until there is something to watch.</summary>
    public Constraint[] Pupils { get; }

    private static WatchingObject Eye(SceneObject eye, string side) =>
        new(pointParent: eye.Transform, point: eye.Add($"gaze-{side}").Transform);

    private static Constraint Follow(SceneObject pupil, WatchingObject eye) =>
        pupil.Add(new Constraint(eye.point) { Turns = false, Weight = 0, Enabled = false });
}
