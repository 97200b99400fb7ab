namespace Playhouse.Games.Planes;

/// <summary>A column of something soft that always reaches from one place up to another. Its picture is tiled.</summary>
internal sealed class Column : Component
{
    internal Transform _foot = null!;
    internal Transform _top = null!;

    /// <summary>Units a second that it streams upwards. Its foot must be hidden so far down as its picture is high.</summary>
    internal float _flow;

    private SpriteRenderer _picture = null!;
    private float _streamed;

    protected override void OnWake() => _picture = Get<SpriteRenderer>()!;

    protected override void OnLateFrame()
    {
        var tile = _picture.Sprite!.Shape;
        _streamed = (_streamed + _flow * Clock.FrameTime) % tile.Height;
        var foot = _foot.Position - (0, _flow > 0 ? tile.Height - _streamed : 0, 0);
        var height = MathF.Max(0.01f, _top.Position.Y - foot.Y);
        _picture.Size = (tile.Width, height);
        Transform.Position = foot - (0, tile.Y * height / tile.Height, 0);
    }
}
