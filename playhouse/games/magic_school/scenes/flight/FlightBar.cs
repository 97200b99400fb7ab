/*
 * Builds the canvas with the flight's progress bar and the three numbers, and hands out the
 * ProgressBar that gets hold of all these parts. Make nests the fill, its glowing edge and the
 * food's disc in the bar, while MakeNumber puts each number beside the bar on the canvas, so that
 * it has its own way and does not grow with the bar. AddSparks serves both the edge and the
 * numbers.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The bar in the middle of the upper edge, and the numbers that fly to it. Places are in pixels.</summary>
internal static class FlightBar
{
    /// <summary>
    /// Converts sizes meant for the world into the canvas's pixels; AddSparks applies it as a
    /// scale.
    /// </summary>
    private const float PixelsPerUnit = 90;

    /// <summary>The scale of the chosen food's picture in its disc.</summary>
    private const float FoodSize = 0.56f;

    private static readonly Vector2 _size = (820, 112);
    private static readonly Vector2 _insets = (26, 28);

    public static SceneObject Make(out ProgressBar progress)
    {
        var canvas = new SceneObject("Progress", new Canvas { Order = RoomParts.CanvasOrder });
        var place = LayoutRect.At(Alignment.Top, default, _size);
        // The bar is placed and scaled about its middle. At its default height of -96 it reaches
        // from 40 to 152 pixels below the upper edge; focused, at -500 and 1.6 times as large,
        // from about 410 to 590.
        place.Pivot = (0.5f, 0.5f);
        var bar = canvas.Add("Bar", place, Picture("flight-bar"), new UiGroup { TakesPointers = false });

        var filled = Picture("flight-bar-fill");
        filled.Fill = ImageFill.ToRight;
        // The insets come off on both sides, which leaves 768 by 56 pixels for the fill.
        var fill = bar.Add("Fill", LayoutRect.At(Alignment.Center, default, _size - 2 * _insets), filled);
        // The edge is a point without a picture of its own, and the slider's handle: glow, star
        // and sparks hang on it and so travel together.
        var end = LayoutRect.At(Alignment.Left);
        end.Pivot = (0.5f, 0.5f);
        var edge = fill.Add("Edge", end);
        var glow = Picture("flight-glow");
        edge.Add("Glow", LayoutRect.At(Alignment.Center, default, (170, 170)), glow);
        var star = new Image { Sprite = Content.Art("shared/little-star"), Color = Color.Parse("#fff0a8") };
        edge.Add("Star", LayoutRect.At(Alignment.Center, (14, 0), (76, 76)), star);
        bar.Add(new Slider { Bar = fill.Rect, Handle = edge.Rect });

        var food = bar.Add("Food", LayoutRect.At(Alignment.Left));
        food.Add("Disc", LayoutRect.At(Alignment.Center), Picture("flight-disc"));
        // Has no sprite yet; it goes to the ProgressBar as the picture of the selected item.
        var picture = new Image();
        food.Add("Picture", LayoutRect.At(Alignment.Center), picture).Transform.Scale = (FoodSize, FoodSize, 1);

        // The food's filled position is 790 of the bar's 820 pixels from its left end. The
        // numbers' goal, 375, lies 15 pixels inside the right end of the bar at its default place:
        // -20 + 410 = 390.
        progress = bar.Add(new ProgressBar
        {
            selectedItemContainer = food.Rect,
            selectedItemImage = picture,
            _barItemFilledPosition = (790, 0),
            _barDefaultPosition = (-20, -96),
            _barFocusedPosition = (0, -500),
            _barFocusedScale = (1.6f, 1.6f, 1),
            _barEdgeImage = glow,
            _barEdgeParticles = AddSparks(edge, rate: 26),
            _numberOffset = (1.8f, 1.3f, 0),
            _numbers = [MakeNumber(canvas, 1), MakeNumber(canvas, 2), MakeNumber(canvas, 3)],
            _numberFinalPosition = (375, -96),
        });
        return canvas;
    }

    private static ProgressBarNumber MakeNumber(SceneObject canvas, int number)
    {
        var picture = Picture($"flight-number-{number}");
        var place = canvas.Add($"Number {number}", LayoutRect.At(Alignment.Top, default, (101, 112)));
        place.Rect.Pivot = (0.5f, 0.5f);
        // Measured in pixels, as the number is not scaled like its sparks: 46 wide at the number,
        // narrowing to nothing as it fades.
        var trail = place.Add(new TrailRenderer
        {
            Width = 46,
            Widths = Curve.Line((0, 1), (1, 0)),
            Colors = new Gradient { Alphas = [(0, 0.7f), (1, 0)] },
            Color = Color.Parse("#ffe58a"),
            PointDistance = 12,
            Life = 0.35f,
        });
        var sparks = AddSparks(place, ratePerPixel: 0.06f);
        place.Add("Picture", LayoutRect.Fill(), picture);
        return place.Add(new ProgressBarNumber { _rectTransform = place.Rect, _image = picture, _trail = trail, _particle = sparks });
    }

    private static Image Picture(string drawing) => new() { Sprite = FlightRoom.Art(drawing) };

    /// <summary>
    /// The edge gives a rate over time, the numbers one by distance, so that a number sheds sparks
    /// only as it flies: 0.06 makes about 30 over 500 pixels.
    /// </summary>
    private static ParticleEmitter AddSparks(SceneObject place, float rate = 0, float ratePerPixel = 0)
    {
        // Scaled by 90, a size of 0.3 to 0.8 becomes 27 to 72 pixels.
        var sparks = place.Add("Sparks", new ParticleEmitter
        {
            Sprites = [Content.Art("shared/little-star"), Content.Art("shared/twinkle")],
            Rate = rate,
            RatePerUnit = ratePerPixel,
            Shape = new RoundShape { Size = (0.4f, 0.4f) },
            Speed = (0.4f, 1.6f),
            Life = (0.3f, 0.8f),
            Size = (0.3f, 0.8f),
            Turn = (0, 360),
            Force = (0, -2),
            StartColor = ReactionProps.Mix("#ffd34e", "#ffffff", "#ff9fb6"),
            SizeOverLife = Curve.Line((0, 1), (1, 0)),
        });
        // Its sizes and ways are those of the world.
        sparks.Transform.Scale = (PixelsPerUnit, PixelsPerUnit, 1);
        return sparks.Get<ParticleEmitter>()!;
    }
}
