/*
 * Builds a playable stretch of sea: managers, camera, sky, water, seabed, port, touches and the
 * sea's controller, in that order, then the things to try. AddThings is the part that a derived
 * trial replaces, and AddInTurn the helper that spaces templates out along x. Opening runs last,
 * once the scene starts, and reports the end of the scene's loading.
 */
using Playhouse;
using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Playhouse.Shell;
using Stage;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Director.Trials;

/// <summary>A short sea with all who live at the water line, one after the other, and then a colony of gulls.</summary>
internal class SurfaceTrial : Trial
{
    private const float First = 26;
    private const float Distance = 17;
    private const int GullPlaces = 10;

    protected internal override string Pack => "boats";

    protected internal override IReadOnlyList<string> Packs => ["boats", "garage", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders =>
    [
        "boats/coast", "boats/deep", "boats/water", "boats/sky", "boats/things", "boats/buoys", "boats/animals", "boats/whale",
        "boats/slings", "shared/particles", .. Ports.FoldersOf(DefaultBoat.Port),
    ];

    protected internal override void Build(SceneObject root)
    {
        // Comes first, since the sky below is taken from DefaultBoat.Port.
        DefaultBoat.Choose();
        root.AddManagers();
        var camera = root.Add("Camera", new Camera(), new LinkPositionCamera
        {
            xLimitMinMax = (0, SeaScene.Length),
            yLimitMinMax = (-6.5f, 13),
            yCurve = Curve.Through((0, 0), (0.12f, 0.085f), (0.15f, 0.11f), (0.308f, 0.333f), (0.487f, 0.6f), (0.672f, 0.97f), (0.78f, 1)),
        }).Transform;
        SeaSky.AddTo(root, camera, DefaultBoat.Port.Sky);
        SeaWater.AddTo(root, camera);
        // The seabed returns the collider that the controller below takes as its topCollider, so
        // it has to be made before the controller.
        var ceiling = Seabed.AddTo(root, camera);
        root.Add(Ports.Make());
        // The shift turns a layer's number into its mask bit: layer 3 would give 8. The
        // dispatcher's mask adds the water's bit, while the TouchSystem looks for draggables
        // alone.
        var draggables = 1 << Layers.Draggables;
        root.Add("Touches", new TouchSystem { touchMask = draggables },
            new TouchTargetDispatcher { HookOrder = -1, _touchMask = draggables | ObjectLayers.Mask("Water") }, new WaitingFingers());
        root.Add("Sea", new BoatSceneController
        {
            bouyContainer = root.Add("Loose things").Transform,
            topCollider = ceiling,
            _homeBtn = root.Add("Hud", new Canvas()).Add("Home", new Label()).Get<UiElement>()!,
        });
        // Runs when the sea and its controller are already in place, so an override may count on
        // them.
        AddThings(root);
        root.Add("Start", new Opening());
    }

    protected virtual void AddThings(SceneObject root)
    {
        // The five templates stand at 26, 43, 60, 77 and 94, which leaves x at 111 for the cake.
        // The red buoys follow from 123 to 168 and the gulls' places on the water from 125.5 to
        // 170.5, both in steps of 5, so a place lies halfway between two buoys.
        var x = AddInTurn(root, Distance,
            SnackRing.AsTemplate(), KetchupBarrel.AsTemplate(), BubbleCrater.AsTemplate(), SeaBuoys.WithBell(), Whale.AsTemplate());
        root.Add(SeaCake.Make(), at: (x, SeaScene.WaterLine));
        root.Add(SeaGulls.MakeVisitor());
        SeaGulls.AddToBuoys(root, [.. Enumerable.Range(0, GullPlaces).Select(i => SeaBuoys.AddRed(root, x + 12 + i * 5))]);
        SeaGulls.AddToWater(root, [.. Enumerable.Range(0, GullPlaces)
            .Select(i => root.Add(Anchored.Make("Gull's place", width: 1.2f), at: (x + 14.5f + i * 5, SeaScene.WaterLine)).Transform)]);
    }

    /// <returns>Where the next one would stand.</returns>
    protected static float AddInTurn(SceneObject root, float distance, params Template[] templates)
    {
        var x = First;
        foreach (var template in templates)
        {
            var thing = template.Make(root).Transform;
            // Only x is set; the height comes from the template, and the depth becomes 0.
            thing.Position = (x, thing.Position.Y);
            x += distance;
        }
        return x;
    }

    /// <summary>Tells the boat that it is at sea, as the way there does.</summary>
    private sealed class Opening : Component
    {
        /// <summary>
        /// The delay of 0 puts the call off until after this OnStart has returned.
        /// </summary>
        protected internal override void OnStart() => Delay(
            static () => SceneTransition.OnSceneLoadEnd(ConstantsBoat.GetScenePathByName(ConstantsBoat.BoatsScene)), 0);
    }
}
