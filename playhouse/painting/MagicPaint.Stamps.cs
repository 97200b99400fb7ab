/*
 * Turns a pixel position into a mark on the picture, in the way that _DrawMode says. Stamp chooses
 * the brush and ink, and DrawLine calls it along the gap that a fast finger leaves. Loose modes
 * first ask IsDue, which remembers the place and time of the last mark for all of them. Brush,
 * colors and pattern must have been set by the choice of the mode; stickers go straight to
 * StampBrush.
 */
namespace Playhouse.Painting;

// What each mode leaves on the picture.
public partial class MagicPaint
{
    private readonly PixelsData _turned = new();
    private readonly PixelsData _scaled = new();
    private Vector2 _lastStampAt;
    /// <summary>
    /// Makes the time since the last stamp infinite at first, so the first one is due even close to
    /// pixel (0, 0).
    /// </summary>
    private float _lastStampTime = float.NegativeInfinity;

    /// <summary>Whether there is a pattern. One that was read for a picture of another size doesn't count.</summary>
    private bool HasPattern => _pattern.Length == _PaintTexture!.Pixels.Length;

    /// <summary>Stamps the sticker once on what is seen at a point of the world, whatever lies over it there.</summary>
    /// <param name="delay">Changes nothing.</param>
    public void Paster(Vector3 pos, float delay = 0)
    {
        if (_DrawMode != DrawMode.Paster || _PaintTexture == null || Camera.Main is not { } camera)
            return;
        // Goes through the screen to find the point at the picture's depth that the camera sees in
        // line with pos.
        var place = camera.ToWorld(camera.ToScreen(pos), Transform.Position.Z);
        if (!Get<MeshCollider>()!.Contains(place))
            return;
        var at = PixelAt(place);
        StampBrush((int)at.X, (int)at.Y);
    }

    private void Stamp(int x, int y)
    {
        switch (_DrawMode)
        {
            case DrawMode.Pencil or DrawMode.Brush: StampBrush(x, y); break;
            case DrawMode.Spray: Spray(x, y); break;
            case DrawMode.Scatter: Scatter(x, y); break;
            case DrawMode.ScatterPro: ScatterPro(x, y); break;
            // Without a pattern of the picture's size, this mode and the next two leave no mark.
            case DrawMode.Rail when HasPattern: StampBrush(x, y, new RailInk(_PaintColor, _pattern)); break;
            case DrawMode.Sand when HasPattern: StampBrush(x, y, new SandInk(_PaintColor, _pattern)); break;
            case DrawMode.Pattern when HasPattern: StampBrush(x, y, new PatternInk(_pattern)); break;
            // The drift comes first, because StampBrush takes _brushColor into its ink.
            case DrawMode.Rainbow:
                DriftRainbow(x, y);
                StampBrush(x, y);
                break;
        }
    }

    private void StampBrush(int x, int y) => StampBrush(x, y, new BrushInk(_brushColor));

    /// <summary>
    /// Centers the brush on the pixel: 4 wide at x = 10, it starts at 8.
    /// </summary>
    private void StampBrush<TInk>(int x, int y, TInk ink) where TInk : struct, IInk =>
        _PaintTexture!.Stamp(_brush, x - _brush.Width / 2, y - _brush.Height / 2, ink);

    private void Spray(int x, int y)
    {
        if (IsDue(x, y, distance: 50, seconds: 0.2f))
            StampBrush(x + Chance.Range(-3, 3), y + Chance.Range(-3, 3));
    }

    private void Scatter(int x, int y)
    {
        if (!IsDue(x, y, distance: 20, seconds: 0.15f))
            return;
        var brightness = Blend.Unit;
        if (_picksColors && _customColors.Length > 0)
            _brushColor = Chance.Pick(_customColors);
        else
            brightness -= 3 * Chance.Range(0, 4);
        StampBrush(x + Chance.Range(-20, 20), y + Chance.Range(-20, 20), new BrushInk(_brushColor, brightness));
    }

    private void ScatterPro(int x, int y)
    {
        if (!IsDue(x, y, distance: 20, seconds: 0.15f))
            return;
        // In radians, to either side: a _rotateValue of 0.5 gives up to 1.57, a quarter turn.
        // Likewise a _scaleValue of 0.5 gives sizes from 0.6 to 1.
        var angle = 3.14f * _rotateValue;
        _turned.TakeTurned(_brushes.Length > 0 ? Chance.Pick(_brushes) : _brush, Chance.Range(-angle, angle));
        _scaled.TakeScaled(_turned, Chance.Range(1 - 0.8f * _scaleValue, 1));
        var color = _picksColors && _customColors.Length > 0 ? Chance.Pick(_customColors) : _PaintColor;
        var left = (int)(x - _scaled.Width / 2f + Chance.Range(-20, 20));
        var bottom = (int)(y - _scaled.Height / 2f + Chance.Range(-20, 20));
        _PaintTexture!.Stamp(_scaled, left, bottom, new BrushInk(color));
    }

    /// <summary>Keeps loose shapes apart, in space or in time.</summary>
    private bool IsDue(int x, int y, float distance, float seconds)
    {
        var at = new Vector2(x, y);
        // Held back only if both near and early. With 20 pixels and 0.15 seconds, a move of 10
        // pixels after 0.1 seconds is dropped, but passes after 0.2. Dropped calls don't move the
        // remembered place, so small moves add up.
        if (Vector2.Distance(at, _lastStampAt) < distance && Clock.Time - _lastStampTime < seconds)
            return false;
        (_lastStampAt, _lastStampTime) = (at, Clock.Time);
        return true;
    }

    /// <summary>Colors the brush for the next stamp. The color that was chosen stays the same.</summary>
    private void DriftRainbow(int x, int y)
    {
        var color = _rainbow.Advance((x, y));
        _brushColor = color;
        Feedback.SetColor(color);
    }

    /// <summary>Stamps on the straight way between two pixels, both included, a bit more than half a brush size apart.</summary>
    private void DrawLine(Vector2 from, Vector2 to)
    {
        int x = (int)from.X, y = (int)from.Y, endX = (int)to.X, endY = (int)to.Y;
        int width = Math.Abs(endX - x), height = Math.Abs(endY - y);
        int stepX = x < endX ? 1 : -1, stepY = y < endY ? 1 : -1;
        var error = width - height;
        for (var sinceStamp = 1; ; sinceStamp++)
        {
            // Counts steps, a diagonal one as one. At size 5 the limit is 2, so the third pixel is
            // stamped and then every third; the ends are stamped only if the count falls on them.
            if (sinceStamp > _BrushSize / 2)
            {
                Stamp(x, y);
                sinceStamp = 0;
            }
            if (x == endX && y == endY)
                return;
            // Taken once for both tests, so that one pass can step both ways. From (0, 0) to (4,
            // 2) the error starts at 2 and the way is (1, 0), (2, 1), (3, 1), (4, 2).
            var doubled = 2 * error;
            if (doubled > -height)
            {
                error -= height;
                x += stepX;
            }
            if (doubled < width)
            {
                error += width;
                y += stepY;
            }
        }
    }
}
