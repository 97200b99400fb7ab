using static Stage.Clip;

namespace Playhouse.Games.Garage;

/// <summary>Builds platforms on which a garage offers things.</summary>
internal static class Stands
{
    private const int BehindVehicle = -2;

    /// <summary>How high a magnet waits, out of the picture.</summary>
    private const float RestHeight = 11;

    private static readonly AnimatorMachine _pin = new()
    {
        States =
        [
            new("rest", new Clip("rest", 1, Lift(Middle, (0, RestHeight)))),
            new("pinFall1", Falls(Turn(Middle, (0, 14), (0.3f, 0)))),
            new("pinFall2", Falls(Turn(Middle, (0, -14), (0.3f, 0)))),
            new("pinFall3", Falls(Turn(Middle, (0, 0), (0.15f, 9), (0.3f, 0)))),
            new("pinFall4", Falls(Turn(Middle, (0, 0), (0.15f, -9), (0.3f, 0)))),
            new("pinAppear", new Clip("pinAppear", 0.7f, Lift(Middle, (0, 0), (0.35f, 0), (0.7f, RestHeight)))),
        ],
    };

    /// <param name="at">The middle of the platform's top.</param>
    /// <param name="platform">Moves the platform and what lies on it.</param>
    public static SceneObject AddStand(this SceneObject row, string name, Vector2 at, SinkingPlatform platform, string drawing = "stand") =>
        row.Add(name, at: at, platform, new SceneObject("Stand", new SpriteRenderer { Sprite = Content.Art($"garage/{drawing}") }));

    /// <summary>
    /// A magnet on a long rope, which comes down to a platform and brings up the next thing. It has the states "pinFall1" to "pinFall4"
    /// and "pinAppear".
    /// </summary>
    /// <param name="at">The middle of the platform's top.</param>
    public static Animator AddPin(this SceneObject row, Vector2 at)
    {
        var pin = row.Add(Content.Figure("garage/pin"), at: at + (0, 2));
        pin.Add(new SortingGroup { Order = BehindVehicle });
        return pin.Add(new Animator(_pin));
    }

    private static Clip Falls(ClipItem sway) => new("pinFall", 0.3f, Lift(Middle, (0, RestHeight), (0.3f, 0)), sway);
}
