using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>Small fish of one kind, who swim along with a boat for a while.</summary>
/// <param name="Drawing">The drawing of a single fish.</param>
/// <param name="Side">How far to the right of the boat they swim, so that two shoals have room.</param>
internal sealed record Shoal(string Drawing, float Side)
{
    private const float Height = -4;
    private const float FishSize = 1.05f;
    private const string Rolls = "Rolls";

    private static readonly Vector2[] _places = [(2, 0.05f), (1, 0.72f), (0.75f, -0.6f), (-0.3f, 0.1f), (-1.35f, 0.7f), (-1.5f, -0.5f)];

    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger("TurnLeft"), Parameter.Trigger("TurnRight"), Parameter.Trigger(Rolls)],
        States =
        [
            new("LooksRight", Swim("looks-right", side: 1)),
            new("TurnsLeft", Turnabout("turns-left", from: 1)) { Transitions = [new("LooksLeft")] },
            new("LooksLeft", Swim("looks-left", side: -1)),
            new("TurnsRight", Turnabout("turns-right", from: -1)) { Transitions = [new("LooksRight")] },
        ],
        FromAny = [new("TurnsLeft", "TurnLeft"), new("TurnsRight", "TurnRight")],
        Above =
        [
            new("Joy", new("Calm", new Clip("calm", 1)), new(Rolls, new Clip("rolls", 0.7f,
                Turn(Middle, Key.Linear(0, 0), (0.7f, -360)),
                Lift("fin", (0, 0), (0.3f, 0.1f), (0.7f, 0)))) { Transitions = [new("Calm") { Blend = 0 }] })
            { FromAny = [new(Rolls, Rolls)] },
        ],
    };

    public Template AsTemplate() => new($"Shoal of {Drawing}", Make);

    private SceneObject Make()
    {
        var shoal = DeepAnimal.Place("Shoal");
        shoal.Transform.LocalPosition = (0, Height);
        var fish = Array.ConvertAll(_places, at => DeepAnimal.AddTo(
            shoal, at, Content.Figure(Drawing, FishSize), _machine, "fish-plop", static fish => fish.Set(Rolls)));
        // They pass behind everybody else.
        foreach (var one in fish)
            one.Get<SortingGroup>()!.Order = SeaSortingOrders.DeepAnimals - 1;
        shoal.Add(new BoxCollider { Size = (4, 3.4f), Offset = (0, 1.3f), IsTrigger = true });
        var swimmers = shoal.Add(new Fishes { _fish = fish, _offsetX = Side, _floatDistance = 80, _sailBackTime = 5 });
        // Not whenever the boat comes into its area: on their way together it does so again and again.
        DeepAnimal.AddGreeting(shoal, swimmers._onJoin, "shoal-join", () => Array.ForEach(fish, static fish => fish.Set(Rolls)));
        return shoal;
    }

    private static Clip Swim(string name, float side) => new(name, 2,
        Scale(Middle, (0, side, 1)),
        Lift(Middle, ToAndFro(2, 1, -0.07f, 0.07f)),
        Turn("tail", ToAndFro(2, 5, -14, 14)),
        Turn("fin", ToAndFro(2, 3, -10, 12)),
        Scale("eye", Blinks.At(1.5f)))
    { Loops = true, StaggersStart = true };

    private static Clip Turnabout(string name, float from) => new(name, 0.4f,
        Scale(Middle, (0, from, 1), (0.4f, -from, 1)),
        Turn("tail", (0, 0), (0.2f, 30), (0.4f, 0)));
}
