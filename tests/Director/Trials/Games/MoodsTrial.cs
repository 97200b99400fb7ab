using Stage;

namespace Director.Trials;

/// <summary>Shows a vehicle's hero once for each of his moods, side by side. Each mood begins again as soon as it is over.</summary>
internal abstract class MoodsTrial : Trial
{
    private const float Size = 0.5f;
    private const float Width = 18.9f;

    protected abstract AnimatorMachine Machine { get; }

    protected virtual int Columns => 9;

    protected internal sealed override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera { Background = Color.Parse("#bfe6f7") });
        var column = Width / Columns;
        var scale = column / 2.1f;
        foreach (var (i, mood) in Machine.States.Index())
        {
            var at = new Vector2((i % Columns + 0.5f) * column - Width / 2, 5.4f - (i / Columns * 2.7f + 2.1f) * scale);
            var place = root.Add(mood.Name, at, new SortingGroup());
            place.Transform.Scale = new Vector3(Size * scale, Size * scale, 1);
            AddEdge(place);
            place.Add(MakeHero(i)).Add(new RepeatsMood { _mood = mood });
        }
    }

    /// <summary>The hero, with his hips at his origin, and as large as a car's driver.</summary>
    /// <param name="number">Each may wear another hat.</param>
    protected abstract SceneObject MakeHero(int number);

    private static void AddEdge(SceneObject place)
    {
        place.Add("Edge", new PolygonRenderer
        {
            Points = [(-1.8f, 0.5f), (1.8f, 0.5f), (1.8f, -0.6f), (-1.8f, -0.6f)],
            Color = Color.Parse("#ffd34e"),
        });
        place.Add("Name", at: (0, -0.05f), new Label { Text = place.Name, FontSize = 40, Color = Color.Parse("#5b4048"), Order = 1 });
    }

    private sealed class RepeatsMood : Component
    {
        internal MachineState _mood = null!;

        private Animator _animator = null!;

        /// <summary>Sets the bools without which the mood would end at once.</summary>
        protected internal override void OnStart()
        {
            _animator = SceneObject.GetBelow<Animator>()!;
            foreach (var condition in _mood.Transitions.SelectMany(transition => transition.Conditions))
                if (condition.Comparison == Comparison.IsNot)
                    _animator.Set(condition.Parameter, true);
        }

        protected internal override void OnFrame()
        {
            if (_animator.Current.StateName != _mood.Name)
                _animator.Play(_mood.Id);
        }
    }
}
