using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Three mossy stones that sleep until the car comes, and sing while it passes. They lie behind the road at their origin.</summary>
internal static class SingingStones
{
    private const float Notices = 34;
    private const float SleepsAfter = 30;

    private static readonly Clip _sleeps = new("sleeps", 3, Stretch("stone-*", ToAndFro(3, 1, 1, 1.02f))) { Loops = true };

    private static readonly AnimatorMachine _machine = new()
    {
        States = [new("Sleeps", _sleeps)],
        Above = [.. Enumerable.Range(1, 3).Select(static stone => new MachineLayer($"Voice {stone}", new MachineState($"Sings {stone}", Sings(stone))) { Weight = 0 })],
    };

    public static SceneObject Make()
    {
        var animator = new Animator(_machine);
        return RoadFigure.Behind("Stones", RoadFigure.Make("cars/stones", RoadOrders.Scenery).Swells("cars/stones-sing", by: 0.1f),
            CarArea.Between(-Notices, SleepsAfter), animator, new StoneLandAnimation { stoneland = animator },
            new SoundSource { Clip = Content.Sound("cars/stones-sing") }, new SoundOnTrigger());
    }

    /// <summary>One after the other on long notes.</summary>
    private static Clip Sings(int stone)
    {
        var beat = stone * 0.2f;
        return new Clip($"sings-{stone}", 0.8f,
            Show($"lids-{stone}", (0, "open")),
            Show($"mouth-{stone}", (0, "open"), (beat, "closed"), (beat + 0.15f, "open")),
            Stretch($"stone-{stone}", (beat - 0.2f, 1.1f), (beat + 0.05f, 0.98f), (beat + 0.2f, 1.1f)))
        { Loops = true };
    }
}
