namespace Playhouse.Games.Cooking;

/// <summary>Shows as much juice in something as there is.</summary>
internal sealed class JuiceLevel : Component
{
    /// <summary>How full it is, from 0 to 1.</summary>
    internal float _share;

    /// <summary>Parent of all layers of juice.</summary>
    internal Transform _juice = null!;
    internal float _height;

    private Tween? _change;

    /// <param name="inside">A drawn shape. It is seen no more, and cuts off what is beyond it.</param>
    public static JuiceLevel AddTo(SceneObject inside, float share)
    {
        var shape = inside.Get<SpriteRenderer>()!;
        shape.Masking = Masking.Mask;
        // Of its own, or the shape would cut what others have masked.
        inside.Add(new SortingGroup());
        return inside.Add(new JuiceLevel
        {
            _share = share,
            _juice = inside.Add("Juice").Transform,
            _height = shape.Sprite!.Shape.Height,
        });
    }

    protected override void OnWake() => _juice.LocalPosition = (0, (_share - 1) * _height);

    public void GoTo(float share, float seconds)
    {
        _share = share;
        _change?.Kill();
        _change = _juice.MoveLocalYTo((share - 1) * _height, seconds).Ease(Ease.InOutSine);
    }
}
