namespace Playhouse.Games.Boats;

/// <summary>Lets the picture of waves drift.</summary>
public sealed class WaveMover : Component
{
    /// <summary>The share of the picture that it goes in each of 60 frames a second.</summary>
    internal float speed = 0.01f;
    internal Renderer _renderer = null!;

    private const int FramesASecond = 60;

    private static readonly NameId _texture = "_MainTex";

    private Material _material = null!;
    private Vector2 _textureOffset = (1, 1);

    protected override void OnWake() => _material = _renderer.OwnMaterial;

    protected override void OnFrame()
    {
        _textureOffset.X += speed * Clock.FrameTime * FramesASecond;
        if (_textureOffset.X >= 1)
            _textureOffset.X = 0;
        _material.SetOffset(_texture, _textureOffset);
    }
}
