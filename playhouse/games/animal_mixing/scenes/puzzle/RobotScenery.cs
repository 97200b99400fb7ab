using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The workshop and the stage, with all that stirs in them.</summary>
internal static class RobotScenery
{
    private static readonly Clip _hours = new("hours", 1.1f, Turn("clock-hand", (0, 0), (1.1f, -720)));

    // Seven teeth drive nine: both end as they began.
    private static readonly Clip _gears = new("gears", 1.6f,
        Turn("gear-big", (0, 0), (1.6f, 280)),
        Turn("gear-small", (0, 0), (1.6f, -360)));

    private static readonly Clip _scurry = new("scurry", 2.2f,
        Move("mouse", (0, 0, 0), (0.9f, 1.5f, 0), (1.2f, 1.5f, 0), (2.05f, 0, 0)),
        Scale("mouse", (0.95f, 1, 1), (1.1f, -1, 1), (2.05f, -1, 1), (2.2f, 1, 1)));

    private static readonly Clip _swing = new("swing", 1.6f, Turn("mirror-ball", (0, 0), (0.25f, 16), (0.7f, -11), (1.15f, 6), (1.6f, 0)));

    private static readonly Clip _lights = new("lights", 4,
        Turn("beam-left", (0, -12), (2, 12), (4, -12)),
        Turn("beam-right", (0, 12), (2, -12), (4, 12)))
    { Loops = true };

    public static void AddBackdrops(SceneObject root)
    {
        var backdrops = root.Add("Backdrops", new BackgroundSwitcher());

        var workshop = backdrops.AddBackdrop("robot-workshop");
        workshop.Part("plant").WithTouchReaction(Movements.Wobble, "rustle", Movements.Wobble);
        // The whole clock, which is part of the wall.
        var dial = new CircleCollider { Offset = workshop.Part("clock-hand").Transform.Position, Radius = 0.8f };
        Hold(workshop, "clock-hand").WithTouchReaction(_hours, "robot-tick").Add(dial);
        Hold(workshop, "gear-big", "gear-small").WithTouchReaction(_gears, "robot-ratchet", _gears);
        Hold(workshop, "mouse").WithTouchReaction(_scurry, "robot-squeak", _scurry);

        var stage = backdrops.AddBackdrop("robot-stage");
        Hold(stage, "mirror-ball").WithTouchReaction(_swing, "sparkle", _swing);
        stage.SceneObject.Add(new Animator(new AnimatorMachine { States = [new("lights", _lights)] }));
        stage.SceneObject.Active = false;
    }

    /// <summary>Gives parts a parent of their own: a clip turns a part about its own pivot only from above it.</summary>
    private static SceneObject Hold(Figure backdrop, params string[] parts)
    {
        var holder = backdrop.SceneObject.Add($"{parts[0]} holder");
        foreach (var part in parts)
            backdrop.Part(part).SetParent(holder);
        return holder;
    }
}
