/*
 * Shows one driver for every state of the driver's machine, in a grid, each with the state's name
 * on the edge in front of him. Build takes the moods from the machine itself, so a new state gets
 * a place without a change here. Add sets up one place, and RepeatsMood keeps its animator in the
 * state whose name it was given.
 */
using Playhouse.Games.Cars;
using Stage;

namespace Director.Trials;

/// <summary>The driver of the cars game in each of his moods, behind a car's edge. Each begins again as soon as it is over.</summary>
internal sealed class DriverTrial : Trial
{
    private const int Columns = 9;
    private const float Size = 0.5f;

    protected internal override IReadOnlyList<string> Packs => ["cars", "shared"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = Color.Parse("#bfe6f7") });
        var moods = DriverMachine.Machine.States;
        for (var i = 0; i < moods.Length; i++)
        {
            // There may be more moods than worlds, so the remainder starts again with the first
            // world's driver.
            var driver = Templates.Find(CarWorld.All[i % CarWorld.All.Count].Driver)!.MakeAsleep();
            // Nine columns run from -8.4 to 8.4, and rows go down by 2.7. Mood 10 is in column 1
            // of row 1, at (-6.3, 0.6). The integer division i / Columns has to come before the
            // product with 2.7.
            Add(root, moods[i].Name, at: (i % Columns * 2.1f - 8.4f, 3.3f - i / Columns * 2.7f), driver);
        }
    }

    private static void Add(SceneObject root, string mood, Vector3 at, SceneObject driver)
    {
        // The mood serves as the object's name, as the label and as the state to play, so it must
        // be the state's exact name.
        var place = root.Add(mood, at, new SortingGroup());
        place.Transform.Scale = new Vector3(Size, Size, 1);
        place.Add("Edge", new PolygonRenderer
        {
            Points = [(-1.8f, 0.5f), (1.8f, 0.5f), (1.8f, -0.6f), (-1.8f, -0.6f)],
            Color = Color.Parse("#ffd34e"),
        });
        place.Add("Name", at: (0, -0.05f), new Label { Text = mood, FontSize = 40, Color = Color.Parse("#5b4048"), Order = 1 });
        place.Add(driver).Add(new RepeatsMood { _mood = mood });
    }

    private sealed class RepeatsMood : Component
    {
        internal string _mood = "";

        private Animator _animator = null!;

        protected internal override void OnStart()
        {
            // Looked up at the start, when the driver is in place, and kept for the check in each
            // frame.
            _animator = SceneObject.GetBelow<Animator>()!;
            // Without it, the moods of speed are over at once.
            foreach (var parameter in _animator.Parameters)
                if (parameter.Kind == ParameterKind.Bool && _mood.StartsWith(parameter.Name, StringComparison.Ordinal))
                    _animator.Set(parameter.Id, true);
        }

        protected internal override void OnFrame()
        {
            // Plays the mood only after the animator has gone to another state. Calling Play in
            // every frame would hold the mood at its beginning.
            if (_animator.Current.StateName != _mood)
                _animator.Play(_mood);
        }
    }
}
