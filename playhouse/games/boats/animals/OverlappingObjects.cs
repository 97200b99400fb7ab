namespace Playhouse.Games.Boats;

/// <summary>Hides an animal that is too near to another of its kind, but never before the child's eyes.</summary>
public sealed class OverlappingObjects : Component
{
    internal float _minDistance = 5;
    internal Type _type;

    private const float ListDelay = 0.5f;

    /// <summary>From the middle of the picture: what is farther away isn't seen.</summary>
    private const float SeenDistance = 13;

    private List<SceneObject> _fishesList = [];
    private bool _canCheck;

    private bool IsSeen => Camera.Main is { } camera && MathF.Abs(camera.Transform.Position.X - Transform.Position.X) < SeenDistance;

    protected override void OnStart()
    {
        if (BoatSceneController.instance is not { } sea)
        {
            Enabled = false;
            return;
        }
        _fishesList = _type == Type.Seahorse ? sea.seahorses : sea.fishes;
        _fishesList.Add(SceneObject);
        Delay(GetList, ListDelay);
    }

    protected override void OnFrame()
    {
        if (!_canCheck || IsSeen)
            return;
        foreach (var other in _fishesList)
            if (other != SceneObject && other.Alive() is { ActiveInTree: true } && IsNear(other))
            {
                _fishesList.Remove(SceneObject);
                SceneObject.Active = false;
                return;
            }
    }

    protected override void OnDestroy() => _fishesList.Remove(SceneObject);

    /// <summary>All of its kind are there.</summary>
    public void GetList() => _canCheck = true;

    private bool IsNear(SceneObject other) => MathF.Abs(other.Transform.Position.X - Transform.Position.X) < _minDistance;

    public enum Type
    {
        Fish = 0,
        Seahorse = 1,
    }
}
