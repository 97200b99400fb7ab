/*
 * Builds a floating ramp that speeds up boats. Make gives the controller a push object that starts
 * inactive, the activator in the "Beginning" area and the disabler in the "End" area, while the
 * controller itself sits in an area that covers the whole way. When it reports an acceleration,
 * the picture runs its lights and the hero cheers. A touch on the picture runs the same lights,
 * with a squeak.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A floating ramp in the colors of the rainbow. A boat that sails to the right speeds up on it, and hops.</summary>
internal static class Springboard
{
    /// <summary>
    /// Set and the touch reaction ask for the state by this name, so both must use the same one as
    /// the machine.
    /// </summary>
    private const string Lights = "lights";

    /// <summary>Seconds from one arrow to the next.</summary>
    private const float Beat = 0.16f;

    // The ends and the height of what feels boats, seen from its middle on the water line.
    private const float Left = -6.8f;
    private const float Right = 2.45f;
    private const float Height = 4;

    /// <summary>It begins below the deepest keels, so that they slide onto it.</summary>
    private static readonly Vector2[] _ramp = [(-6.6f, -1.8f), (Right, 0.75f), (Right, -1.8f)];

    private static readonly Clip _floats = new("floats", 4,
    [
        Turn(Middle, ToAndFro(4, 1, -0.8f, 0.8f)),
        .. Arrow(1, (0, false), (1, true), (1.5f, false)),
        .. Arrow(2, (0, false), (1.3f, true), (1.8f, false)),
        .. Arrow(3, (0, false), (1.6f, true), (2.3f, false)),
    ])
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// Arrow n lights up at beat n - 1 for two beats and again at beat n + 3, so neighbours overlap
    /// for one beat. The clip lasts 8 * 0.16 = 1.28 seconds.
    /// </summary>
    private static readonly Clip _lights = new(Lights, 8 * Beat,
    [
        .. Arrow(1, (0, true), (2 * Beat, false), (4 * Beat, true)),
        .. Arrow(2, (0, false), (Beat, true), (3 * Beat, false), (5 * Beat, true)),
        .. Arrow(3, (0, false), (2 * Beat, true), (4 * Beat, false), (6 * Beat, true)),
        Stretch(Middle, (0, 1), (2 * Beat, 0.9f), (4 * Beat, 1.07f), (6 * Beat, 0.98f), (8 * Beat, 1)),
    ]);

    /// <summary>
    /// Static fields are set from top to bottom, so both clips must stay above the machine.
    /// </summary>
    private static readonly AnimatorMachine _machine =
        AnimatorMachine.Reactions(new MachineState(_floats.Name, _floats), new MachineState(Lights, _lights));

    public static Template AsTemplate() => new("Springboard", Make);

    private static SceneObject Make()
    {
        var board = Slings.Make("Springboard", width: 8);
        var picture = board.Add(Anchored.Picture("springboard", 1, _machine));
        picture.WithTouchReaction(Lights, "springboard-squeak");
        // The ramp is a child of the push, so one switch governs both.
        var push = new SceneObject("Push", Area(Left, Right), new TramplineForceField { forwardForceMultiplyer = 12 },
            new SceneObject("Ramp", new PolygonCollider { Points = _ramp, Friction = 0 }))
        { Active = false };
        // "End" spans 4.25 to 4.45, clear of the ramp's edge at 2.45, and "Whole way" reaches just
        // as far.
        var controller = new TramplineEffectorController
        {
            tramplineEffector = push,
            effectorActivator = board.Add("Beginning", Area(Left, 1.5f)).Add(new TramplineEffectorActivator()),
            effectorDisabler = board.Add("End", Area(Right + 1.8f, Right + 2)).Add(new TramplineEffectorDisabler()),
            accelerationSound = Content.Sound("springboard-whoosh"),
        };
        controller._onAccelerate.Add(() => picture.Get<Animator>()!.Set(Lights));
        controller._onAccelerate.Add(static () => Hero.instance?.Cheer());
        board.Add(push);
        board.Add("Whole way", Area(Left, Right + 2), controller);
        return board;
    }

    /// <summary>
    /// With a height of 4 the offset is 4 / 2 - 1 = 1, so each area reaches from 1 below the water
    /// line to 3 above it.
    /// </summary>
    private static BoxCollider Area(float left, float right) =>
        new() { Size = (right - left, Height), Offset = ((left + right) / 2, Height / 2 - 1), IsTrigger = true };

    private static ClipItem[] Arrow(int number, params ReadOnlySpan<(float, bool)> lit) => [Switch($"arrow-{number}", lit)];
}
