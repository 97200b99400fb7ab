namespace Playhouse.Games.ColoringBook;

/// <summary>A cloud of droplets around the finger: large and close in the middle, fine at the rim.</summary>
internal sealed class SprayStroke : FingerStroke
{
    private const int FirstDrops = 120;
    private const float DropsASecond = 3600;
    private const float DropsAPixel = 5;

    private readonly Sheet _sheet;
    private readonly Color32 _color;
    private readonly float _reach;
    private readonly int[] _row;
    private Vector2 _at;
    private float _due;
    private bool _isOver;

    /// <param name="reach">How far the finest droplets fly, in pixels.</param>
    public SprayStroke(Sheet sheet, Vector2 at, Color32 color, float reach)
    {
        _sheet = sheet;
        _at = at;
        _color = color;
        _reach = reach;
        _row = new int[RoundTip.RowLength(sheet.Paint.Width)];
        _due = FirstDrops;
        Spray(at);
    }

    public override bool IsOver => _isOver;

    public override void Continue(Vector2 at, float seconds)
    {
        if (_isOver)
            return;
        _due += seconds * DropsASecond + Vector2.Distance(_at, at) * DropsAPixel;
        Spray(at);
    }

    public override void Lift() => _isOver = true;

    private void Spray(Vector2 to)
    {
        for (; _due >= 1; _due--)
        {
            var (sin, cos) = MathF.SinCos(Chance.Range(0, 2 * MathF.PI));
            var share = Chance.Share();
            var place = Calc.Lerp(_at, to, Chance.Share()) + new Vector2(cos, sin) * (_reach * share);
            LeaveDrop(place, width: Chance.Range(1.2f, 5 - 3.4f * share));
        }
        _at = to;
    }

    private void LeaveDrop(Vector2 at, float width)
    {
        // Its middle pixel is always covered wholly, so that each droplet shows its color.
        at = new Vector2(MathF.Floor(at.X) + 0.5f, MathF.Floor(at.Y) + 0.5f);
        var drop = new RoundTip(at, at, width, fade: 1);
        for (var y = Math.Max(0, drop.Bottom); y < Math.Min(_sheet.Paint.Height, drop.Top); y++)
        {
            var length = drop.Cover(y, _sheet.Paint.Width, _row, out var left);
            if (length <= 0)
                continue;
            var pixels = _sheet.Edit(left, y, length);
            for (var x = 0; x < length; x++)
                Ink.Lay(ref pixels[x], _color, _row[x], StickerPaint.Decorate(_color, pixels[x].A));
        }
    }
}
