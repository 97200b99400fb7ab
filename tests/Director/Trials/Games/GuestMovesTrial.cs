using Playhouse.Games.Cooking;
using Stage;

namespace Director.Trials;

/// <summary>
/// The four guests of the café behind its counter, and its mouse. A tap on a name sets that trigger for all of them: "Meal", "Juice" and
/// "Soup" are whole meals.
/// </summary>
internal sealed class GuestMovesTrial : Trial
{
    private const int Columns = 10;

    private static readonly (string Name, string[] Triggers)[] _meals =
    [
        ("Meal", ["OpenMouth", "Eat", "AfterEat"]),
        ("Juice", ["OpenMouth", "Drink", "AfterEat"]),
        ("Soup", ["OpenMouth", "Slurp", "AfterEat"]),
    ];

    private Animator[] _guests = [];

    protected internal override string Pack => "cooking";

    protected internal override IReadOnlyList<string> Packs => [Pack, "shared"];

    protected internal override IReadOnlyList<string> ArtFolders => ["cooking/guests", "cooking/cafe", "shared/particles"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = Color.Parse("#c4ec93") });
        var registry = new GlobalGameplayVisualization();
        root.Add("Registry", registry, new CharacterDependencyContainer { _sourceProvider = registry });
        _guests = [.. Guests.All.Select(guest => AddGuest(root, guest))];
        root.Add(Figure("counter")).Add(new SortingGroup { Order = CafePlaces.CounterOrder });
        root.Add(CounterMouse.Make());

        var buttons = _guests[0].Parameters.Where(parameter => parameter.Kind == ParameterKind.Trigger)
            .Select(parameter => (parameter.Name, Triggers: (string[])[parameter.Name])).Concat(_meals).ToArray();
        for (var i = 0; i < buttons.Length; i++)
            AddButton(root, i, buttons[i].Name, buttons[i].Triggers);
    }

    private static Animator AddGuest(SceneObject root, CafeId guest)
    {
        var body = root.Add(Guests.Make(guest));
        body.Transform.Position = (((int)guest - 1.5f) * 2.95f, CafePlaces.CounterTop);
        return body.Get<Animator>()!;
    }

    private void AddButton(SceneObject root, int index, string name, string[] triggers) => root.Add(name,
        at: ((index % Columns - 4.5f) * 1.8f, -3.4f - index / Columns * 0.5f),
        new Label { Text = name, FontSize = 15, Color = Color.Parse("#5b4048"), Order = CafePlaces.CounterOrder + 1 },
        new BoxCollider { Size = (1.7f, 0.45f) },
        new TapGesture
        {
            Tapped = new SceneEvent(() =>
            {
                foreach (var guest in _guests)
                    foreach (var trigger in triggers)
                        guest.Set(trigger);
            }),
        });
}
