/*
 * Builds the underwater scene by hand: camera, water, seabed and light first, then touches, sounds
 * and the sea's controller, then the inhabitants in a row and a sailboat above. The seabed's
 * ceiling is passed on to the controller, and the camera's transform to all that is built around
 * it. SailsOut then does the rest on its start, when it reports the scene as loaded and sends the
 * boat off.
 */
using Playhouse;
using Playhouse.Games.Boats;
using Playhouse.Games.Garage;
using Stage;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Director.Trials;

/// <summary>All who live below the boats' sea, one after the other, and a boat that comes by.</summary>
internal sealed class DeepTrial : Trial
{
    /// <summary>
    /// The X at which camera and boat begin; the places of the inhabitants are counted from it as
    /// well.
    /// </summary>
    private const float Start = 100;
    private const float Distance = 9;

    protected internal override string Pack => "boats";

    protected internal override IReadOnlyList<string> Packs => ["boats", "garage", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders =>
        ["boats/water", "boats/deep", "boats/fish", "boats/animals", "boats/reef", "boats/sky", "boats/sailboat", "shared/particles"];

    protected internal override void Build(SceneObject root)
    {
        var camera = root.Add("Camera", at: (Start, 0), new Camera { Background = Color.Parse("#c9ecfb") },
            new LinkPositionCamera { yLimitMinMax = (-6.5f, 10) }).Transform;
        SeaWater.AddTo(root, camera);
        var ceiling = Seabed.AddTo(root, camera);
        SeaLight.AddTo(root, camera);
        // Each layer number becomes one bit, and the three are joined into a mask. The dispatcher
        // gets the same mask with the water added, so it feels the water where the touch system
        // does not.
        var touched = 1 << Layers.Draggables | 1 << Layers.LooseThings | 1 << Layers.BackgroundTouch;
        root.Add("Touches", new TouchSystem { touchMask = touched },
            new TouchTargetDispatcher { HookOrder = -1, _touchMask = touched | ObjectLayers.Mask("Water") });
        root.Add("Sounds", new SoundsPlayer());
        root.Add("Sea", new BoatSceneController
        {
            bouyContainer = root.Add("Loose things").Transform,
            topCollider = ceiling,
            _homeBtn = root.Add("Corner", new Canvas()).Add("Button", new Image { Color = Color.Clear }).Get<Image>()!,
        });
        // Nothing is made yet, as the query is lazy: each inhabitant is made when the loop below
        // reaches it. The last of all reefs, on its dune, is appended as the final one.
        var inhabitants = DeepAnimals.OnTheWay().SelectMany(kind => kind.templates).Select(template => template.MakeAsleep());
        // The first stands at X 106, the second at 115, and so on, 9 units apart.
        foreach (var (i, one) in inhabitants.Append(Dune.Make(Reefs.All[^1].Make())).Index())
            root.Add($"Place {i}", at: (Start + 6 + i * Distance, 0), one);
        // Single insists on exactly one model of that name and throws if there is none or a
        // second.
        root.Add(BoatBuilder.Make(BoatTemplates.All.Single(model => model.Name == "Sailboat")));
        root.Add("Start", new SailsOut());
    }

    private sealed class SailsOut : Component
    {
        protected internal override void OnStart()
        {
            // No scene is loaded through a transition here, so its end is reported by hand, before
            // the boat is looked up and started.
            SceneTransition.OnSceneLoadEnd(ConstantsBoat.GetScenePathByName(ConstantsBoat.BoatsScene));
            var boat = Scenes.Find<BoatDrag>()!;
            boat.BoatInitialize((Start, -1, 0));
            // The boat is to come by on its own, so a finger can't take hold of it.
            boat.isTouchable = false;
            boat.Run(Start, boat.yPosition);
        }
    }
}
