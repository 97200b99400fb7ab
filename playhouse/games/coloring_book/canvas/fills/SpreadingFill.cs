namespace Playhouse.Games.ColoringBook;

/// <summary>
/// A color that spreads in a circle over all that a map marks, behind stickers, also after the finger has lifted. It may have to
/// wait before.
/// </summary>
internal sealed class SpreadingFill : FingerStroke
{
    private const float Seconds = 0.3f;

    /// <summary>How much of the way it has made in the frame of the press.</summary>
    private const float HeadStart = 0.15f;

    private const int EdgeTries = 8;

    private readonly Sheet _sheet;
    private readonly int _x;
    private readonly int _y;
    private readonly Color32 _from;
    private readonly float _farthest;
    private byte[]? _map;
    private float _radius = -1;
    private float _time;

    /// <param name="map">How much of the color that changes is in each pixel, up to 255. The fill gives it back to the sheet.</param>
    public SpreadingFill(Sheet sheet, int x, int y, byte[] map, Color32 from, Color32 to)
    {
        _sheet = sheet;
        _x = x;
        _y = y;
        _map = map;
        _from = from;
        To = to;
        _farthest = FindFarthest(map);
        _time = -sheet.Rests.WaitFor(this);
        Continue((x, y), 0);
    }

    public override bool IsOver => _map == null;

    /// <summary>Whether it has yet to begin.</summary>
    public bool IsWaiting => !IsOver && _time < 0;

    /// <summary>The color that spreads.</summary>
    public Color32 To { get; }

    /// <summary>Whether it paints where another one begins.</summary>
    public bool Covers(SpreadingFill other) => _map?[other._y * _sheet.Paint.Width + other._x] > 0;

    public override void Continue(Vector2 at, float seconds)
    {
        // It is a step of its own, as if it were tapped now.
        if (IsWaiting && _time + seconds >= 0)
            _sheet.FinishFills();
        _time += seconds;
        if (!IsWaiting)
            GrowTo(_farthest * Calc.Lerp(HeadStart, 1, _time / Seconds));
    }

    /// <summary>Does nothing: what has begun to spread goes on by itself.</summary>
    public override void Lift() { }

    public override void Finish() => GrowTo(_farthest);

    /// <summary>Leaves the paint as it is.</summary>
    public void End()
    {
        if (_map != null)
            _sheet.GiveBack(_map);
        _map = null;
    }

    public override Vector2? PickEdge()
    {
        // While it waits, where it will begin.
        var radius = MathF.Max(_radius, _farthest * HeadStart);
        for (var i = 0; _map != null && i < EdgeTries; i++)
        {
            var (sin, cos) = MathF.SinCos(Chance.Range(0, 2 * MathF.PI));
            int x = _x + (int)(cos * radius), y = _y + (int)(sin * radius);
            if (x >= 0 && x < _sheet.Paint.Width && y >= 0 && y < _sheet.Paint.Height && _map[y * _sheet.Paint.Width + x] > 0)
                return new Vector2(x, y);
        }
        return null;
    }

    private float FindFarthest(byte[] map)
    {
        var farthest = 0f;
        for (var y = 0; y < _sheet.Paint.Height; y++)
        {
            var row = map.AsSpan(y * _sheet.Paint.Width, _sheet.Paint.Width);
            var first = row.IndexOfAnyExcept((byte)0);
            if (first < 0)
                continue;
            var width = Math.Max(Math.Abs(first - _x), Math.Abs(row.LastIndexOfAnyExcept((byte)0) - _x));
            farthest = MathF.Max(farthest, new Vector2(width, y - _y).Length);
        }
        // Whole pixels round down.
        return farthest + 1;
    }

    private void GrowTo(float radius)
    {
        if (_map == null)
            return;
        for (var y = Math.Max(0, _y - (int)radius); y <= Math.Min(_sheet.Paint.Height - 1, _y + (int)radius); y++)
        {
            int inner = HalfWidth(_radius, y - _y), outer = HalfWidth(radius, y - _y);
            if (inner < 0)
            {
                Color(_map, y, _x - outer, _x + outer + 1);
            }
            else
            {
                Color(_map, y, _x - outer, _x - inner);
                Color(_map, y, _x + inner + 1, _x + outer + 1);
            }
        }
        _radius = radius;
        if (radius >= _farthest)
            End();
    }

    /// <summary>How far a circle reaches to either side in a row; -1 where it doesn't reach.</summary>
    private static int HalfWidth(float radius, int up) => radius < Math.Abs(up) ? -1 : (int)MathF.Sqrt(radius * radius - up * up);

    private void Color(byte[] map, int y, int left, int end)
    {
        left = Math.Max(0, left);
        end = Math.Min(_sheet.Paint.Width, end);
        if (left >= end)
            return;
        var marks = map.AsSpan(y * _sheet.Paint.Width + left, end - left);
        var first = marks.IndexOfAnyExcept((byte)0);
        if (first < 0)
            return;
        marks = marks[first..(marks.LastIndexOfAnyExcept((byte)0) + 1)];
        var pixels = _sheet.Edit(left + first, y, marks.Length);
        for (var x = 0; x < marks.Length; x++)
            if (marks[x] > 0 && pixels[x].A < 255)
                pixels[x] = StickerPaint.FlowBehind(_sheet.Paint, left + first + x, y, To);
            else if (marks[x] == 255)
                pixels[x] = To;
            else if (marks[x] > 0)
                pixels[x] = Exchange(pixels[x], marks[x]);
    }

    /// <summary>Takes the old color out of a mixture, and puts as much of the new one in.</summary>
    private Color32 Exchange(Color32 pixel, int share) => new(
        Exchange(pixel.R, _from.R, To.R, share), Exchange(pixel.G, _from.G, To.G, share), Exchange(pixel.B, _from.B, To.B, share));

    private static byte Exchange(byte mixed, byte from, byte to, int share) => (byte)Math.Clamp(mixed + (to - from) * share / 255, 0, 255);
}
