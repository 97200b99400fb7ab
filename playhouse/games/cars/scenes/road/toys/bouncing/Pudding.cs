using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A sleepy jelly pudding on the lane, which flings the car up. Its middle lies on its origin.</summary>
internal static class Pudding
{
    private static readonly Clip _dozes = new("dozes", 2.4f,
        Scale("body", ToAndFro(2.4f, 1, (1, 1), (1.02f, 0.96f))),
        Show("lids", (0, "closed"), (1.6f, "open"), (2.1f, "closed")))
    { Loops = true };

    private static readonly AnimatorMachine _machine = BouncerFactory.Machine(_dozes, seconds: 0.9f,
        Scale("body",
            (0, 1, 1), (0.07f, 1.2f, 0.55f), (0.2f, 0.88f, 1.25f), (0.34f, 1.1f, 0.84f), (0.48f, 0.95f, 1.1f), (0.62f, 1.03f, 0.95f),
            (0.76f, 0.99f, 1.02f), (0.9f, 1, 1)),
        Show("lids", (0, "open")));

    public static SceneObject Make() =>
        BouncerFactory.Make("jelly", _machine, size: (7, 3), new Jelly(), "jelly-boing").Swells("cars/jelly-boing");
}
