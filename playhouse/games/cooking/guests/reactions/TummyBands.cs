using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The juice that a guest has drunk: its bands rise in the tummy, and sink again after a while.</summary>
internal sealed class TummyBands : Component
{
    /// <summary>Parent of all layers.</summary>
    internal Transform _juice = null!;
    internal float _height;
    internal float _filling = 1.2f;

    /// <summary>Seconds for which the juice stays up before it sinks.</summary>
    internal float _rest = 12;
    internal float _sinking = 2;

    /// <summary>A layer has the tummy's own shape: widened this much, its round upper edge reaches from side to side.</summary>
    private const float LayerWidth = 2.4f;

    /// <summary>Enough for the layers of any juice to lie over each other.</summary>
    private const int UppermostLayer = 9;

    private Tween? _level;

    /// <summary>The guest's <see cref="SpriteColorSetter"/> takes the colors.</summary>
    public static TummyBands AddTo(SceneObject guest, SceneObject tummy)
    {
        var shape = tummy.Get<SpriteRenderer>()!.Sprite!;
        var height = shape.Shape.Height;
        // A group of its own, or the shape would cut what others have masked.
        var juice = tummy.Add("Bands", new SortingGroup(), new SpriteRenderer { Sprite = shape, Masking = Masking.Mask }).Add("Juice");
        var colors = guest.Add(new SpriteColorSetter { _range = height });
        colors._wantingColorsCount.Add(missing =>
        {
            for (; missing > 0; missing--)
                colors.AddSpriteRenderer(AddLayer(juice, shape));
        });
        return guest.Add(new TummyBands { _juice = juice.Transform, _height = height });
    }

    protected override void OnWake() => Hide();

    public void Fill()
    {
        _level?.Kill();
        _juice.SceneObject.Active = true;
        _juice.LocalPosition = (0, -_height);
        _level = new Sequence()
            .Append(_juice.MoveLocalYTo(0, _filling).Ease(Ease.InOutSine))
            .Interval(_rest)
            .Append(_juice.MoveLocalYTo(-_height, _sinking).Ease(Ease.InOutSine))
            .Call(Hide);
    }

    private void Hide() => _juice.SceneObject.Active = false;

    private static SceneObject AddLayer(SceneObject juice, Sprite shape)
    {
        var layer = juice.Add("Layer", new SpriteRenderer { Sprite = shape, Masking = Masking.Inside, Order = UppermostLayer });
        layer.Transform.Scale = new Vector3(LayerWidth, 1, 1);
        return layer;
    }
}
