using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Lanterns on a string that dance in the car's wind. Its middle is behind the road at its origin.</summary>
internal static class LanternLine
{
    private const float Notices = 30;
    private const float Past = 16;

    // Of the string's lowest point above the grass, and of the posts from the middle.
    private const float Height = 6;
    private const float Half = 7.1f;

    // The share of a floating lantern's way that is left on a string.
    private const float Bobbing = 0.12f;

    private static readonly string[] _papers = ["orange", "pink", "mint", "violet", "orange"];

    // Along the string, from its lowest point.
    private static readonly Vector2[] _hooks = [(-5.4f, 0.78f), (-2.7f, 0.42f), (0, 0.15f), (2.7f, 0.42f), (5.4f, 0.78f)];

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("Windy")],
        States =
        [
            new("Hangs", Swings("hangs", seconds: 2.4f, angle: 7)) { Transitions = [new("Dances", "Windy")] },
            new("Dances", Swings("dances", seconds: 0.5f, angle: 20)) { Transitions = [new("Hangs", "!Windy") { Blend = 0.8f }] },
        ],
    };

    public static SceneObject MakePaper() => Make("cars/paper-lantern", "swish");

    /// <summary>Friendly ghosts, for the night.</summary>
    public static SceneObject MakeGhosts() => Make("cars_night/lantern-ghost", "cars_night/ghost-hello");

    private static SceneObject Make(string drawing, string sound)
    {
        var line = new SceneObject("Lanterns",
            CarTriggerZone.Between(-Notices, 0), new SoundSource { Clip = Content.Sound(sound) }, new SoundOnTrigger(),
            RoadScenery.Picture("cars/lantern-line", (0, RoadGround.Foot + Height), RoadSortingOrders.Scenery));
        foreach (var x in (float[])[-Half, Half])
            line.Add(RoadScenery.Picture("cars/lantern-post", (x, RoadGround.Foot), RoadSortingOrders.Scenery));
        for (var i = 0; i < _hooks.Length; i++)
        {
            var lantern = Content.Figure(drawing, RoadScenery.Scale / Bobbing);
            lantern.Name = "lantern";
            lantern.Get<Figure>()!.Show($"paper.{_papers[i]}");
            lantern.Add(new SortingGroup { Order = RoadSortingOrders.Scenery });
            lantern.Add(new AnimationChinaLightern());
            var thread = new SceneObject("String", lantern.Swells(sound, by: 0.2f));
            thread.Transform.Scale = new Vector3(Bobbing, Bobbing, 1);
            line.Add("Hook", at: _hooks[i] + (0, RoadGround.Foot + Height), CarTriggerZone.Between(-Notices, Past),
                new Animator(_machine), new OnColliderPlayAnimation { boolParameterValue = "Windy" }, thread);
        }
        return line;
    }

    private static Clip Swings(string name, float seconds, float angle) =>
        new(name, seconds, Turn("lantern", ToAndFro(seconds, 1, -angle, angle))) { Loops = true, StaggersStart = true };
}
