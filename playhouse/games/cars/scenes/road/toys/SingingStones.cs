using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>Three mossy stones that wake and sing while the car passes. They lie behind the road at their origin.</summary>
internal static class SingingStones
{
    private const float Notices = 34;
    private const float SleepsAfter = 30;

    private static readonly Clip _sleeps = new("sleeps", 3, Stretch("stone-*", ToAndFro(3, 1, 1, 1.02f))) { Loops = true };

    private static readonly AnimatorMachine _machine = new()
    {
        States = [new("Sleeps", _sleeps)],
        Above = [Voice(1), Voice(2), Voice(3)],
    };

    public static SceneObject Make()
    {
        var animator = new Animator(_machine);
        return RoadFigure.Behind("Stones", RoadFigure.Make("cars/stones", RoadSortingOrders.Scenery).Swells("cars/stones-sing", by: 0.1f),
            CarTriggerZone.Between(-Notices, SleepsAfter), animator, new StoneLandAnimation { stoneland = animator },
            new SoundSource { Clip = Content.Sound("cars/stones-sing") }, new SoundOnTrigger());
    }

    /// <summary>Each stone takes a breath a little later than the one before it.</summary>
    private static MachineLayer Voice(int stone)
    {
        var breath = stone * 0.2f;
        var sings = new Clip($"sings-{stone}", 0.8f,
            Show($"lids-{stone}", (0, "open")),
            Show($"mouth-{stone}", (0, "open"), (breath, "closed"), (breath + 0.15f, "open")),
            Stretch($"stone-{stone}", (breath - 0.2f, 1.1f), (breath + 0.05f, 0.98f), (breath + 0.2f, 1.1f)))
        { Loops = true };
        return new MachineLayer($"Voice {stone}", new MachineState($"Sings {stone}", sings)) { Weight = 0 };
    }
}
