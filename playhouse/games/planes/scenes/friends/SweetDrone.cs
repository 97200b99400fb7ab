/*
 * Builds a drone that flies as a companion and offers a sweet once it has set out. The figure gets
 * its staring eyes and the sweet first; Companion.Make then joins it to FlyingDrone and the
 * machine. Two animations run over each other: the machine leans the Facing part, while the
 * flyer's clips move rotors, claws and face.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A little drone that flies along, with a sweet for the pilot.</summary>
internal static class SweetDrone
{
    // How it flies: it leans the way that it goes.
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Int("Orientation", start: 1), Parameter.Trigger("InitTrigger"), Parameter.Trigger("BrakeTrigger")],
        States =
        [
            Leans("Right", -9), Leans("Left", 9),
            new("Sets out", new Clip("sets-out", 0.9f,
                Turn(Companion.Facing, (0, 0), (0.7f, -360), (0.9f, -369)),
                Scale(Companion.Facing, (0, 1), (0.12f, 1.2f, 0.8f), (0.35f, 0.9f, 1.15f), (0.6f, 1))))
            {
                // The turn ends at -369 degrees, a full circle and the -9 of Right, so that the
                // drone goes over into leaning without a jerk.
                Transitions = [new("Right")],
            },
            new("Brakes", new Clip("brakes", 0.6f, Turn(Companion.Facing, (0, -9), (0.25f, 26), (0.6f, 20)))),
        ],
        FromAny = [new("Sets out", "InitTrigger"), new("Brakes", "BrakeTrigger")],
    };

    private static readonly Flyer _drone = new("sweet-drone", "drone-beeps", Scale: 0.85f)
    {
        Flight = new Clip("flies", 3,
            Scale("rotor-*", ToAndFro(3, 30, (1, 1), (-1, 1))),
            Turn("claws", ToAndFro(3, 2, -7, 7)),
            Lift(Middle, ToAndFro(3, 2, -0.1f, 0.1f)),
            Scale("eye-*", Blinks.At(0.8f, 2.3f)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 1.4f,
            Lift("face", (0, 0), (0.1f, 0.08f), (0.3f, -0.05f), (0.5f, 0.06f), (0.8f, 0)),
            Turn(Middle, (0, 0), (0.15f, 14), (0.4f, -14), (0.65f, 12), (0.9f, -8), (1.2f, 0)),
            Scale("claws", (0, 1), (0.15f, 1.25f, 0.9f), (0.35f, 0.9f, 1.1f), (0.55f, 1.2f, 0.95f), (0.9f, 1)),
            Show("mouth", (0, "open"), (1.2f, null))),
    };

    public static Encounter Friend => new("meet-drone", Make);

    public static SceneObject Make()
    {
        var drone = _drone.MakeFigure();
        drone.WatchPilot();
        var offerSweet = DroneSweet.AddTo(drone, Flyer.Greeting);
        var place = Companion.Make(new FlyingDrone(), _machine, drone, "drone-buzz", volume: 0.25f);
        // AddTo has handed back the offer; hooked up here, it waits for the BotSpawnArea that
        // Companion.Make has put on the place.
        place.Get<BotSpawnArea>()!._setOut.Add(offerSweet);
        return place;
    }

    /// <summary>
    /// Both leaning states can go to either side, so Orientation 1 or -1 decides the lean, and the
    /// blend softens the 18 degrees between them.
    /// </summary>
    private static MachineState Leans(string name, float degrees) => new(name, new Clip(name, 1, Turn(Companion.Facing, (0, degrees))))
    {
        Transitions = [new("Right", "Orientation == 1") { Blend = 0.4f }, new("Left", "Orientation == -1") { Blend = 0.4f }],
    };
}
