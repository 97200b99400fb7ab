namespace Stage;

/// <summary>
/// Chooses a number by pressing or dragging along its rectangle. Beside an <see cref="UiGroup"/> that takes no pointers it only
/// shows one.
/// </summary>
public class Slider : UiControl, IDrag
{
    private float _value;
    private float _wanted;

    public float MinValue
    {
        get;
        set
        {
            field = value;
            Value = _wanted;
        }
    }

    public float MaxValue
    {
        get;
        set
        {
            field = value;
            Value = _wanted;
        }
    } = 1;

    public SliderDirection Direction
    {
        get;
        set
        {
            field = value;
            ShowValue();
        }
    }

    /// <summary>Kept between <see cref="MinValue"/> and <see cref="MaxValue"/>.</summary>
    public float Value
    {
        get => _value;
        set
        {
            if (Set(value))
                Changed.Raise(_value);
        }
    }

    /// <summary>From 0 at the lowest value to 1 at the highest.</summary>
    [NotCopied]
    public float Share
    {
        get => Calc.InverseLerp(MinValue, MaxValue, _value);
        set => Value = Calc.Lerp(MinValue, MaxValue, value);
    }

    /// <summary>
    /// Stretched from the beginning to the value; an image with a <see cref="Image.Fill"/> shows that share of itself instead.
    /// </summary>
    public LayoutRect? Bar
    {
        get;
        set
        {
            field = value;
            ShowValue();
        }
    }

    /// <summary>Stands at the value.</summary>
    public LayoutRect? Handle
    {
        get;
        set
        {
            field = value;
            ShowValue();
        }
    }

    public SceneEvent<float> Changed { get; set; } = new();

    private Axis Along => Direction is SliderDirection.ToRight or SliderDirection.ToLeft ? Axis.X : Axis.Y;

    private bool IsReversed => Direction is SliderDirection.ToLeft or SliderDirection.Down;

    /// <summary>Sets <see cref="Value"/> without telling the listeners.</summary>
    public void SetQuietly(float value) => Set(value);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Follow(pointer);
    }

    public virtual void OnDrag(PointerEvent pointer) => Follow(pointer);

    private void Follow(PointerEvent pointer)
    {
        // The handle moves inside the rectangle that holds it.
        var track = Handle?.Parent as LayoutRect ?? SceneObject.Rect;
        if (!IsInteractable || !track.PointUnder(pointer, out var point) || track.Size.On(Along) == 0)
            return;
        var share = Calc.Clamp01((point - track.Shape.Min).On(Along) / track.Size.On(Along));
        Share = IsReversed ? 1 - share : share;
    }

    private bool Set(float value)
    {
        // Kept as it was asked for: a scene may state the range after the value.
        _wanted = value;
        value = Calc.Clamp(value, MinValue, MathF.Max(MinValue, MaxValue));
        if (value == _value)
            return false;
        _value = value;
        ShowValue();
        return true;
    }

    private void ShowValue()
    {
        var end = IsReversed ? 1 - Share : Share;
        if (Bar?.SceneObject.Get<Image>() is { Fill: not ImageFill.Whole } picture)
        {
            picture.FillAmount = Share;
        }
        else if (Bar != null)
        {
            Bar.LowerAnchor = Bar.LowerAnchor.With(Along, IsReversed ? end : 0);
            Bar.UpperAnchor = Bar.UpperAnchor.With(Along, IsReversed ? 1 : end);
        }
        if (Handle != null)
        {
            Handle.LowerAnchor = Handle.LowerAnchor.With(Along, end);
            Handle.UpperAnchor = Handle.UpperAnchor.With(Along, end);
        }
    }
}
