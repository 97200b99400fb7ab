namespace Stage;

/// <summary>The opaque places of a sprite: inside of its outline, or where something is painted on it.</summary>
internal sealed class OpaquePointSampler
{
    // Pixels from one look to the next.
    private const int Step = 8;

    private const int MinAlpha = 128;

    private readonly List<Vector2> _spots = [];
    private readonly Outline _outline = new();
    private Sprite? _sprite;
    private bool _isHollow;
    private int _version;

    /// <summary>Looks whether there is another picture, or something new was painted on it.</summary>
    public void Follow(Sprite sprite, bool isHollow)
    {
        var version = (sprite.Texture as Bitmap)?.Version ?? 0;
        if (_sprite == sprite && _isHollow == isHollow && _version == version)
            return;
        _sprite = sprite;
        _isHollow = isHollow;
        _version = version;
        _outline.Clear();
        foreach (var line in sprite.Outline)
            _outline.AddClosed(line, Matrix.Identity, default);
        _spots.Clear();
        var area = sprite.Source;
        for (var y = FirstFrom(area.Y); y < area.Top; y += Step)
            for (var x = FirstFrom(area.X); x < area.Right; x += Step)
                if (IsOpaque(sprite, x, y) && !(isHollow && IsInside(sprite, x, y)))
                    _spots.Add((x, y));
    }

    /// <summary>Any point near an opaque pixel, in shares of the sprite from its lower left; false when all is clear.</summary>
    public bool Pick(out Vector2 share)
    {
        share = default;
        if (_spots.Count == 0)
            return false;
        var spot = _spots[Chance.Range(0, _spots.Count)] + new Vector2(Chance.Share() - 0.5f, Chance.Share() - 0.5f) * Step;
        share = _sprite!.Source.ShareOf(spot);
        return true;
    }

    private static int FirstFrom(float edge) => (int)MathF.Ceiling(edge / Step - 0.5f) * Step + Step / 2;

    private bool IsInside(Sprite sprite, int x, int y) =>
        IsOpaque(sprite, x - Step, y) && IsOpaque(sprite, x + Step, y) && IsOpaque(sprite, x, y - Step) && IsOpaque(sprite, x, y + Step);

    private bool IsOpaque(Sprite sprite, int x, int y)
    {
        if (!sprite.Source.Contains((x, y)))
            return false;
        if (sprite.Texture is Bitmap painting)
            return painting[x, y].A >= MinAlpha;
        return sprite.Outline.Length == 0 || _outline.Contains(sprite.Shape.PointAt(sprite.Source.ShareOf((x, y))));
    }
}
