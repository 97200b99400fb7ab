using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A curious bee that flies after the car for a while. Her flowers stand behind the road at its origin.</summary>
internal static class CuriousBee
{
    private const float Height = 6;

    // Once the car is past her: so she never turns her back to the driver.
    private const float ComesAfter = 12;

    private static readonly Clip _hums = new("hums", 1,
        Scale("wings", ToAndFro(1, 12, (1, 1), (1, 0.6f))),
        Lift("bee", ToAndFro(1, 1, -0.12f, 0.12f)),
        Show("lids", (0.6f, "closed"), (0.7f, null)))
    { Loops = true };

    private static readonly Clip _leaves = new("leaves", 0.9f,
        Scale("wings", ToAndFro(0.9f, 11, (1, 1), (1, 0.6f))),
        Move("bee", (0, 0, 0), (0.9f, -6, 14)),
        Scale("bee", (0, 1), (0.15f, 1.15f), (0.9f, 0)))
    { StaysAtEnd = true };

    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions(new("Hums", _hums), new MachineState("Leaves", _leaves));

    public static SceneObject Make()
    {
        var bee = new SceneObject("Bee",
            Content.Figure("bee", RoadScenery.Scale).Swells("cars/bee-hum", pitch: 1.5f),
            new SortingGroup { Order = RoadSortingOrders.OnRoad },
            new Animator(_machine),
            CarTriggerZone.Between(ComesAfter, ComesAfter + 2),
            new SoundSource { Clip = Content.Sound("cars/bee-hum"), Loops = true, PlayOnEnable = true, Reach = 40, Volume = 0.5f },
            new Stalker { _hideAnimation = "Leaves" });
        var place = RoadFigure.Behind("CuriousBee", RoadScenery.Picture("flowers", default, RoadSortingOrders.Scenery));
        place.Add(bee, at: (0, Height));
        return place;
    }
}
