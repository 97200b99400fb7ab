using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A doll's house at whose windows bear, duck and robot come up one by one. It stands behind the road at its origin.</summary>
internal static class ToyHouse
{
    private const float Notices = 34;
    private const float Leaves = 12;

    // How deep they sit behind their sills.
    private const float Depth = 1.04f;

    private static readonly string[] _toys = ["bear", "duck", "robot"];

    private static readonly AnimatorMachine _machine = new()
    {
        States = [new("Quiet", Movements.Still)],
        Above = [.. _toys.Select(static toy => new MachineLayer(toy, new MachineState(toy, Dances(toy))) { Weight = 0 })],
    };

    public static SceneObject Make()
    {
        var house = RoadFigure.Make("cars/toy-house", RoadSortingOrders.Scenery);
        var dance = new ToysHomeController();
        var voices = new Sound { clips = [.. _toys.Select(static toy => Content.Sound($"cars/toy-{toy}"))] };
        var place = RoadFigure.Behind("Toy house", house, new Animator(_machine), dance, voices);
        for (var i = 0; i < _toys.Length; i++)
        {
            var toy = house.Get<Figure>()!.Part(_toys[i]);
            toy.Transform.LocalPosition -= new Vector3(0, Depth);
            toy.Swells($"cars/toy-{_toys[i]}", by: 0.2f);
            place.Add(Calls(toy: i, dance, voices));
        }
        return place;
    }

    /// <summary>Each toy hears the car a little later than the one before it.</summary>
    private static SceneObject Calls(int toy, ToysHomeController dance, Sound voices)
    {
        var later = toy * 7;
        return new SceneObject("Area", CarTriggerZone.Between(later - Notices, later + Leaves), TriggerEventController.OfFrontWheel(
            entered: () =>
            {
                dance.TriggerEnter(toy + 1);
                voices.PlaySoundClip(toy);
            },
            left: () => dance.TriggerExit(toy + 1)));
    }

    private static Clip Dances(string toy) => new(toy, 0.8f, Lift(toy, (0, Depth)), Turn(toy, ToAndFro(0.8f, 1, -7, 7))) { Loops = true };
}
