namespace Playhouse.Games.Cars;

/// <summary>A ghost car smiles, giggles when it drives, and has the wind in its mouth when it is fast.</summary>
internal static class GhostFaceAnimations
{
    private static readonly Clip _eyesOpen = new("eyes open", 1);
    private static readonly Clip _blinking =
        new("blinking", 3.6f, [.. CarFaceAnimations.Blinks(1.4f, 3.2f)]) { Loops = true, StaggersStart = true };

    private static readonly Clip _flicker = new("flicker", 2.4f,
        Clip.Fade("lights", (0, 1), (0.3f, 0.86f), (0.4f, 1), (1.3f, 0.92f), (1.5f, 1), (1.9f, 0.85f), (2, 0.97f), (2.4f, 1)))
    {
        Loops = true,
    };

    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters = [Parameter.Float("Velocity"), Parameter.Bool("EyeBlink"), Parameter.Bool("IsMoving"), Parameter.Bool("IsFast")],
        States =
        [
            new("Calm", Show("calm", static ghost => ghost.EnableEyeBlink()))
            {
                Transitions = [new("Fast", "IsFast"), new("Happy", "IsMoving")],
            },
            new("Happy", Show("happy", static ghost => ghost.EnableEyeBlink()))
            {
                Transitions = [new("Fast", "IsFast"), new("Calm", "!IsMoving")],
            },
            new("Fast", Show("fast", static ghost => ghost.DisableEyeBlink())) { Transitions = [new("Calm", "!IsFast")] },
        ],
        Above =
        [
            new("Eyes",
                new MachineState("Open", _eyesOpen) { Transitions = [new("Blinking", "EyeBlink")] },
                new MachineState("Blinking", _blinking) { Transitions = [new("Open", "!EyeBlink")] }),
            new("Lights", new MachineState("Flicker", _flicker)),
            CarFaceAnimations.Wind,
        ],
    };

    private static Clip Show(string face, Action<GhostCar> eyes) => new(face, 1, Clip.Show("face", (0, face)), Clip.Call(0, eyes));
}
