using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Falls to wherever it is asked, below its parent: the deeper, the longer.</summary>
internal sealed class Falling : Component, IPositionSetter
{
    internal readonly SceneEvent _landed = new();

    private const float ShortestTime = 0.1f;

    /// <summary>Acceleration of the fall: units in the first second.</summary>
    private const float Speed = 12;

    public bool HasLanded { get; private set; }

    public void SetPosition(Vector2 position)
    {
        HasLanded = false;
        var seconds = MathF.Max(ShortestTime, MathF.Sqrt(MathF.Max(0, Transform.LocalPosition.Y - position.Y) / Speed));
        Transform.MoveLocalXTo(position.X, seconds).Ease(Ease.Linear);
        Transform.MoveLocalYTo(position.Y, seconds).Ease(Ease.InQuad).OnDone(Land);
    }

    private void Land()
    {
        HasLanded = true;
        _landed.Raise();
    }
}
