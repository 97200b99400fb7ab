namespace Playhouse.Games.Boats;

/// <summary>While it is enabled, fingers reach through the loose toys of the sea to what lies behind them.</summary>
public sealed class ToyTouchDisabler : Component
{
    private readonly List<JointDrag> _toys = [];

    protected override void OnEnable()
    {
        foreach (var toy in Scenes.FindAll<JointDrag>())
            if (IsAdrift(toy))
            {
                toy.Enabled = false;
                _toys.Add(toy);
            }
    }

    protected override void OnDisable()
    {
        foreach (var toy in _toys)
            toy.Alive()?.Enabled = true;
        _toys.Clear();
    }

    private static bool IsAdrift(JointDrag toy) =>
        toy is { isActive: true, IsTouching: false } and not ObjectDrag { IsFree: false } && toy.SceneObject.GetAbove<Island>() == null;
}
