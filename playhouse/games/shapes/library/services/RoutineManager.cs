namespace Playhouse.Games.Shapes;

/// <summary>Seam.</summary>
public sealed class RoutineManager
{
    public void Update(float delta) { }

    public void Start(IEnumerator<object?> routine) { }

    public IEnumerator<object?> StartAction(Action action) => throw new NotSupportedException($"{action}");
}
