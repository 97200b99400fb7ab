using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>An egg that cracks as the car comes closer, until a chick peeps out. It lies behind the road at its origin.</summary>
internal static class HatchingEgg
{
    private static readonly float[] _distances = [38, 30, 22];

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [.. Enumerable.Range(1, 3).Select(static step => Parameter.Trigger($"crack{step}"))],
        States =
        [
            new("Whole", Movements.Still),
            new("Crack1", Cracks(1)),
            new("Crack2", Cracks(2)),
            new("Crack3", new Clip("hatches", 0.5f,
                Call<Sound>(0, static sound => sound.PlaySoundClip(1)),
                Switch("crack-1", (0, true)), Switch("crack-2", (0, true)),
                Turn("top", (0, 0), (0.3f, 110)), Fade("top", (0.2f, 1), (0.4f, 0)),
                Lift("chick", (0.05f, 0), (0.25f, 0.14f), (0.5f, 0.06f)))) { Transitions = [new("Hatched")] },
            new("Hatched", new Clip("hatched", 0.7f,
                Switch("crack-1", (0, true)), Switch("crack-2", (0, true)), Fade("top", (0, 0)),
                Lift("chick", ToAndFro(0.7f, 2, 0.06f, 0.12f)), Turn("chick", ToAndFro(0.7f, 1, -6, 6))) { Loops = true }),
        ],
        FromAny = [.. Enumerable.Range(1, 3).Select(static step => new Transition($"Crack{step}", $"crack{step}") { Blend = 0 })],
    };

    public static SceneObject Make()
    {
        var egg = RoadFigure.Make("cars/egg", RoadOrders.Scenery, size: 1.2f);
        egg.Get<Figure>()!.Part("crack-1").Active = egg.Get<Figure>()!.Part("crack-2").Active = false;
        var shell = new CrackAnimation();
        var place = RoadFigure.Behind("Egg", egg.Swells("cars/chick-peep", by: 0.15f), new Animator(_machine), shell,
            new Sound { clips = [Content.Sound("cars/egg-crack"), Content.Sound("cars/chick-peep")] });
        for (var i = 0; i < _distances.Length; i++)
        {
            var step = i + 1;
            place.Add(CarArea.Make(-_distances[i], 0, () => shell.SetIntAnimation(step)));
        }
        return place;
    }

    private static Clip Cracks(int step) => new($"crack-{step}", 0.3f,
        Call<Sound>(0, static sound => sound.PlaySoundClip(0)),
        Switch("crack-1", (0, true)),
        Switch("crack-2", (0, step > 1)),
        Turn("egg", ToAndFro(0.3f, 2, -6, 6)));
}
