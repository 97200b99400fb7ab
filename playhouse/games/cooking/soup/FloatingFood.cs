namespace Playhouse.Games.Cooking;

/// <summary>A food that floats: it has plunged in, comes up again, and rocks on the soup.</summary>
internal sealed class FloatingFood : Component
{
    internal SortingGroup _group = null!;
    internal WaterlineMask _waterline = null!;

    /// <summary>How deep the food lies in the soup, in units.</summary>
    private const float Depth = 0.3f;
    private const float SinkTime = 0.45f;

    private Vector2 _away;
    private float _age;
    private float _phase;

    /// <param name="place">The place to which the food belongs at present.</param>
    /// <param name="wildness">0 is a calm soup.</param>
    public void Float(Vector2 place, float wildness)
    {
        if (_age == 0)
        {
            _away = (Vector2)Transform.LocalPosition - place;
            _phase = Chance.Range(0, 6f);
        }
        var seconds = Clock.FrameTime;
        _age += seconds;
        _away *= MathF.Exp(-7 * seconds);
        var plunge = -0.5f * MathF.Exp(-4.5f * _age) * MathF.Sin(11 * _age);
        var wave = MathF.Sin(_age * 2.6f + _phase);
        Transform.LocalPosition = place + _away + (0, plunge + 0.025f * wave);
        Transform.Angle = (5 + 9 * wildness) * MathF.Sin(_age * (1.7f + 5 * wildness) + _phase);
        _waterline._surface = place + _away - (0, Depth);
        _group.Order = (int)(place.Y * -30);
    }

    public void Sink()
    {
        Enabled = false;
        Transform.MoveLocalYTo(Transform.LocalPosition.Y - 1.2f, SinkTime).Ease(Ease.InBack).OnDone(SceneObject.Destroy);
    }
}
