namespace Playhouse.Games.Boats;

/// <summary>Lets the picture of waves drift.</summary>
public sealed class WaveMover : Component
{
    /// <summary>The share of the picture that it goes in a steady frame.</summary>
    internal float speed = 0.01f;
    internal Renderer _renderer = null!;

    private static readonly NameId _texture = "_MainTex";

    private Material _material = null!;
    private Vector2 _textureOffset = (1, 1);

    protected override void OnWake() => _material = _renderer.OwnMaterial;

    protected override void OnFrame()
    {
        _textureOffset.X += speed * FrameEasing.Frames;
        if (_textureOffset.X >= 1)
            _textureOffset.X = 0;
        _material.SetOffset(_texture, _textureOffset);
    }
}
