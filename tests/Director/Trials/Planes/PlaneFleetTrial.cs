/*
 * Shows the planes in two rows and puts buttons above them that drive them together. Parked builds
 * a plane and adds its PlaneBehaviour to _planes, the list that the button actions go through
 * later. Fly sends the state as a signal, then sets heading and layer weight on the planes itself;
 * TurnRound mirrors a plane and sets off the animation for its new side.
 */
using Playhouse.Core;
using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;
using Stage;

namespace Director.Trials;

/// <summary>
/// The five planes side by side. A tap on the name of a way of flying, such as "tap Climbing", lets all of them fly so. The other names
/// fold the landing gear, turn the planes round, roll them over and touch them.
/// </summary>
internal sealed class PlaneFleetTrial : Trial
{
    /// <summary>Degrees by which the nose points up or down.</summary>
    private const float Steep = 35;

    private readonly List<PlaneBehaviour> _planes = [];

    protected internal override string Pack => "planes";

    protected internal override IReadOnlyList<string> Packs => ["planes", "garage", "shared"];

    protected internal override IReadOnlyList<string> ArtFolders =>
        ["planes/pilot", "planes/sky", "garage/heroes", "shared/figures", .. PlaneTemplates.All.Select(model => $"planes/{model.Drawing}")];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Size = 4.4f, Background = Color.Parse("#bfe6f8") });
        // Three planes stand in the upper row at -4.8, 0 and 4.8; the next two stand between them
        // at -2.4 and 2.4.
        foreach (var (i, model) in PlaneTemplates.All.Index())
            root.Add(Parked(model), at: (((i % 3) - (i < 3 ? 1 : 0.5f)) * 4.8f, i < 3 ? 1.2f : -2.2f));
        // The state's number is its button's place, so it must stay below 10, where the other four
        // buttons begin.
        foreach (var state in Enum.GetValues<AirVehicleFlyingState>())
            AddButton(root, (int)state, state.ToString(), () => Fly(state));
        AddButton(root, 10, "Gear", () => _planes.ForEach(plane => plane.animator!.Set("Chassis", !plane.animator.GetBool("Chassis"))));
        AddButton(root, 11, "Turn", () => _planes.ForEach(plane => TurnRound(plane, "Move")));
        AddButton(root, 12, "Flip", () => _planes.ForEach(plane => TurnRound(plane, "Flip")));
        AddButton(root, 13, "Touch", () => _planes.ForEach(plane => plane.animator!.Set(PlaneStateMachine.Tap)));
    }

    private SceneObject Parked(PlaneModel model)
    {
        var plane = PlaneBuilder.Make(model);
        plane.Get<PlaneTakeoffController>()!.Enabled = false;
        _planes.Add(plane.Get<PlaneBehaviour>()!);
        return plane;
    }

    private void Fly(AirVehicleFlyingState state)
    {
        Signals.Get<AirVehicleFlyingStateSignal>().Dispatch(state);
        var angle = state switch
        {
            AirVehicleFlyingState.Climbing or AirVehicleFlyingState.TakeOff => Steep,
            AirVehicleFlyingState.Falling => -Steep,
            _ => 0,
        };
        foreach (var plane in _planes)
        {
            // A plane that faces left needs the angle mirrored: climbing is 35 to the right and
            // 145 to the left, nose up both times.
            plane.Direction = PlaneBehaviour.DirectionOf(plane.GetPlaneDirection() > 0 ? angle : 180 - angle);
            var stillLayer = plane.animator!.LayerIndex(PlaneTakeoffController.StillLayer);
            // This depends on the order of the enum: states before TakeOff get the still layer in
            // full, TakeOff and later ones not at all.
            plane.animator.Layers[stillLayer].Weight = state < AirVehicleFlyingState.TakeOff ? 1 : 0;
        }
    }

    private static void TurnRound(PlaneBehaviour plane, string way)
    {
        // The turn has to come first, because Direction and the trigger's name are both read from
        // the plane's new side.
        plane.SetOrientation(-plane.GetPlaneDirection());
        plane.Direction = (plane.GetPlaneDirection(), 0);
        plane.animator!.Set(way + plane.Orientation);
    }

    private static void AddButton(SceneObject root, int place, string name, Action tapped) =>
        root.Add(name, at: ((place - 6.5f) * 1.1f, 4.1f),
            new Label { Text = name, FontSize = 14, Color = Color.Parse("#5b4048") },
            new BoxCollider { Size = (1, 0.4f) },
            new TapGesture { Tapped = new SceneEvent(tapped) });
}
