namespace Playhouse.Games.Cars;

/// <summary>Draws the line on its object through some others in the same space, which move.</summary>
[HookOrder(2)] // Behind those who place the points.
internal sealed class BeltLine : Component
{
    internal Transform[] _points = [];

    /// <summary>How many pictures longer or shorter the belt may become before their number changes, so that none pops up.</summary>
    private const float Stretch = 0.7f;

    private static readonly NameId _mainTex = "_MainTex";

    private LineRenderer _line = null!;
    private float _picture;
    private float _count;

    protected override void OnWake()
    {
        _line = Get<LineRenderer>()!;
        _line.Points = [.. _points.Select(static point => point.LocalPosition)];
        if (_line.Sprite is { } sprite)
            _picture = _line.Width * sprite.Source.Width / sprite.Source.Height;
    }

    protected override void OnLateFrame()
    {
        var length = 0f;
        for (var i = 0; i < _points.Length; i++)
        {
            _line.Points[i] = _points[i].LocalPosition;
            if (i > 0)
                length += Vector2.Distance(_line.Points[i - 1], _line.Points[i]);
        }
        if (_picture > 0)
            FitPictures(length / _picture);
    }

    /// <summary>Stretches them until a whole number fits in, as a closed belt has no beginning.</summary>
    private void FitPictures(float room)
    {
        if (MathF.Abs(room - _count) > Stretch)
            _count = MathF.Round(room);
        // Mirrored, they go forward along the line as their offset grows.
        _line.Material?.SetScale(_mainTex, (-_count / room, 1));
    }
}
