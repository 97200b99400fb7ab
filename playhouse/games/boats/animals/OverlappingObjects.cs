namespace Playhouse.Games.Boats;

/// <summary>Hides an animal that is too near to another of its kind, but never before the child's eyes.</summary>
public sealed class OverlappingObjects : Component
{
    internal float _minDistance = 5;
    internal Type _type;

    private const float ListDelay = 0.5f;
    private const float CheckInterval = 0.5f;

    /// <summary>Units from the middle of the picture beyond which nothing is seen.</summary>
    private const float SeenDistance = 13;

    private List<SceneObject> _fishesList = [];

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

    protected override void OnDestroy() => _fishesList.Remove(SceneObject);

    /// <summary>All of its kind are there: from now on it looks for neighbors.</summary>
    public void GetList() => Delay(HideNearOthers, 0, CheckInterval);

    private void HideNearOthers()
    {
        if (!SceneObject.ActiveInTree || IsSeen || !_fishesList.Exists(IsNeighbor))
            return;
        _fishesList.Remove(SceneObject);
        SceneObject.Active = false;
    }

    private bool IsNeighbor(SceneObject other) =>
        other != SceneObject && other.Alive() is { ActiveInTree: true }
        && MathF.Abs(other.Transform.Position.X - Transform.Position.X) < _minDistance;

    public enum Type
    {
        Fish = 0,
        Seahorse = 1,
    }
}
