namespace Stage;

/// <summary>How the picture of a stroke lies on its ribbon.</summary>
internal readonly struct RibbonUv
{
    private readonly Rect _source = new(0, 0, 1, 1);
    private readonly bool _repeats;
    private readonly float _length;
    private readonly float _shift;

    /// <param name="length">Of the ribbon, in units.</param>
    /// <param name="shift">Units by which a repeated picture is moved along.</param>
    public RibbonUv(Stroke stroke, float length, float shift)
    {
        (_repeats, _length) = (stroke.RepeatsSprite, length);
        if (stroke.Sprite is not { } sprite)
            return;
        var (width, height) = (sprite.Texture.Width, sprite.Texture.Height);
        _source = new Rect(sprite.Source.X / width, sprite.Source.Y / height, sprite.Source.Width / width, sprite.Source.Height / height);
        if (!_repeats)
            return;
        _length = stroke.Width * sprite.Source.Width / sprite.Source.Height;
        _shift = Calc.Repeat(shift, _length);
    }

    /// <summary>The point in the texture, whose first row is its upper one.</summary>
    public Vector2 At(float way, float height)
    {
        var share = _length <= 0 ? 0 : _repeats ? (way + _shift) / _length : Calc.Clamp01(way / _length);
        return new Vector2(_source.X + _source.Width * share, 1 - _source.Y - _source.Height * height);
    }
}
