/*
 * Builds the picture that covers a change of scenes: sky and clouds, three layers of water, and a
 * boat with the raccoon aboard. All of it but the camera hangs below one group, so that
 * SceneTransitionAnimation can show and hide it by switching the group and the camera.
 */
namespace Playhouse.Core;

/// <summary>The raccoon rocks on the waves while the next scene is on its way.</summary>
internal sealed class TransitionScene : SceneDefinition
{
    /// <summary>
    /// Height of the front water; the other waters, the boat and the sky are placed from it, so
    /// they move together when it changes.
    /// </summary>
    private const float WaterLine = -2.1f;

    private static readonly Color _sky = Color.Parse("#8fd3f4");

    private static readonly (float X, float Y, float Scale)[] _clouds = [(-6.6f, 3.1f, 0.85f), (-1.2f, 4.3f, 0.5f), (5.6f, 3.5f, 0.7f)];

    protected override string Pack => "transition";

    protected override IReadOnlyList<string> Packs => [Pack, "loading", "shared"];

    protected override void Build(SceneObject root)
    {
        // Above the next scene's camera, which is the main one from the start.
        var camera = new Camera { Depth = 100, Background = _sky };
        root.Add("Camera", camera);
        var group = root.Add("Floating ship", new SortingGroup { SortingLayer = "Popup" });
        AddSky(group);
        // Farther water lies higher and swells less: this one is at -1.0 with 0.12, the middle one
        // at -1.6 with 0.26, the front one at -2.1 with 0.42.
        group.Add("Far water", at: (0, WaterLine + 1.1f), Water("#8fd8f0", "#5fb4e0", "#d6f1fc", swell: 0.12f));
        group.Add("Middle water", at: (0.9f, WaterLine + 0.5f), Water("#67c0e4", "#3fa7d6", "#b4e6f7", swell: 0.26f));
        AddBoat(group);
        // Water() sets the buoyancy to 0, so only this layer is given any, and the boat has one
        // surface to float on.
        var sea = Water("#3fa7d6", "#2b7fb0", "#d6f1fc", swell: 0.42f);
        (sea.Buoyancy, sea.Color) = (2.5f, sea.Color.WithAlpha(0.8f));
        group.Add("Water", at: (0, WaterLine), sea,
            new SoundSource { Clip = Sound("water"), Loops = true, PlayOnEnable = true, Volume = 0.3f });
        group.Add(Sparkle.Make(camera));

        // Sits on the root, not in the group: hiding switches the group and the camera off, and it
        // must still hear of the next load. With 1.5 seconds as the minimum, a load that is ready
        // after 0.4 waits 1.1 more.
        root.Add(new SceneTransitionAnimation { _floatingShipGroup = group.Transform, _camera = camera, _minTime = 1.5f });
    }

    private static void AddSky(SceneObject group)
    {
        group.Add("Sky",
            SkyGradient.Make(5.4f, WaterLine, new Gradient((0, Color.Parse("#74c4ec")), (0.45f, _sky), (1, Color.Parse("#e3f6fd")))));
        // Each cloud drifts 1.2 to the right and back without end, the first from -6.6 to -5.4.
        foreach (var (x, y, scale) in _clouds)
            group.Add(Figure("loading/cloud", scale), at: (x, y)).Transform
                .MoveTo((x + 1.2f, y), 12).Ease(Ease.InOutSine).Endless(Loop.BackAndForth);
    }

    private static WaterSurface Water(string color, string deep, string line, float swell) => new()
    {
        Size = (24, 7),
        Swell = swell,
        Buoyancy = 0,
        Color = Color.Parse(color),
        DeepColor = Color.Parse(deep),
        LineColor = Color.Parse(line),
    };

    /// <summary>
    /// The figure must have parts called "paint", which takes the collider, and "seat", which
    /// carries the captain along as the boat rocks. The centre of mass lies well below the boat's
    /// origin, which helps it to right itself.
    /// </summary>
    private static void AddBoat(SceneObject group)
    {
        var boat = group.Add(Figure("boat"), at: (0, WaterLine + 1.9f));
        boat.Get<Figure>()!.Part("paint").Add(new PolygonCollider());
        boat.Add(new Body { Mass = 1.5f, CenterOfMass = (0, -2.6f), Frozen = BodyAxes.X });
        var captain = Figure("raccoon", scale: 0.42f);
        captain.Add(new Animator(AnimatorMachine.Reactions("wave")));
        boat.Get<Figure>()!.Put("seat", captain);
    }
}
