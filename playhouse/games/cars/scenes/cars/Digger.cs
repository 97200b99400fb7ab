using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>What the digger has beside its belt: an arm that says hello, and a drill.</summary>
internal static class Digger
{
    // Over the back of the car, behind its driver.
    private const int ArmOrder = -2;

    // Over the car's windows and eyes.
    private const int DrillOrder = 2;

    private static readonly Clip _hello = new("hello", 2.4f,
        Call<SoundSource>(0, static voice => voice.Play()),
        Turn("arm", (0, 0), (0.5f, 8), (1.9f, 8), (2.4f, 0)),
        Turn("forearm", (0, 0), (0.5f, 60), (1.9f, 60), (2.4f, 0)),
        Turn("bucket", (0, 0), (0.5f, 20), (0.75f, 38), (1, 2), (1.25f, 38), (1.5f, 2), (1.9f, 20), (2.4f, 0)));

    public static void AddTo(SceneObject car)
    {
        CaterpillarBelt.AddTo(car);
        CarVoice.AddTyres(car.Find("Puffs")!, "belt-rattle");
        AddArm(car);
        AddDrill(car);
    }

    private static void AddArm(SceneObject car)
    {
        var arm = car.Add("Crane",
            new SortingGroup { Order = ArmOrder },
            new SoundSource { Clip = Content.Sound("cars/arm-clunk") },
            new Animator(AnimatorMachine.Reactions("still", new MachineState(ConstantsCars.Tap, _hello))),
            new RedCraneCar());
        arm.Add(car.Child("arm")!);
        foreach (var part in (string[])["arm", "forearm", "bucket"])
            car.Get<Figure>()!.Part(part).Add(new BoxCollider { IsTrigger = true });
    }

    private static void AddDrill(SceneObject car)
    {
        var nose = car.Add("Nose", new SortingGroup { Order = DrillOrder });
        var (drill, cover) = (nose.Add(car.Child("drill")!), nose.Add(car.Child("cover")!));
        var thread = new PolygonRenderer
        {
            Sprite = Content.Art("cars/drill-thread"),
            Points = [(0.1f, 0.74f), (1.82f, 0), (0.1f, -0.74f)],
            Order = -1,
        };
        drill.Add("Thread", thread);
        CarVoice.AddTyres(drill, "drill-whirr");
        car.Add(new DrillAnimation { _material = thread.OwnMaterial, mask = cover, drill = drill, offset = (0.025f, 0) });
        drill.Active = false;
        cover.Add(new TouchReaction { _sound = Content.Sound("boing") });
    }
}
