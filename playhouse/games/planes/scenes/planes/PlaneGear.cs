using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Folds the landing gear away, and out again for the road.</summary>
internal static class PlaneGear
{
    private const float Seconds = 0.6f;

    /// <summary>The layer of the landing gear, with the angles at which it is folded away, in degrees to the left.</summary>
    public static MachineLayer Layer(float front, float rear) => new("Gear",
        new MachineState("Stands", new Clip("stands", 1, Turned(0, 0))) { Behaviours = [new ChassisBehaviour()], Transitions = [FoldsUp] },
        new MachineState("GearUp", new Clip("gear-up", 1, Turned(front, rear)))
        {
            Behaviours = [Heard("gear-up")],
            Transitions = [new("GearDown", "Chassis") { Blend = Seconds }],
        },
        new MachineState("GearDown", new Clip("gear-down", 1, Turned(0, 0)))
        {
            Behaviours = [new ChassisBehaviour(), Heard("gear-down")],
            Transitions = [FoldsUp],
        });

    private static Transition FoldsUp => new("GearUp", "!Chassis") { Blend = Seconds };

    private static ClipItem[] Turned(float front, float rear) => [Turn("gear-front", (0, front)), Turn("gear-rear", (0, rear))];

    private static SoundsAndParticlesSwitcher Heard(string sound) => new() { _audio = $"planes/{sound}" };
}
