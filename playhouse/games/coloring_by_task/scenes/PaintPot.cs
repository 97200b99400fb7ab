/*
 * Assembles a paint pot as a tree: the button and its behaviour at the root, and below it a body
 * with the glow, the pot, the value and the closed pot. Make creates the parts first and then
 * hands them to the components that animate selecting and closing. Each call gives a new pot
 * without a parent, which the caller has to place.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Builds a pot of paint with a value on it.</summary>
internal static class PaintPot
{
    private static readonly Vector2 _size = (150, 170);

    /// <summary>Place of the value on the widest part of the pot, below its middle.</summary>
    private static LayoutRect ValuePlace => LayoutRect.At(Alignment.Center, (0, -25), (130, 100));

    public static SceneObject Make()
    {
        var look = Content.Figure("paint-pot");
        var (value, glass) = (MakeValue(), new FigureFrame { Figure = look });
        var body = new SceneObject("Body", LayoutRect.Fill());
        var glow = body.Add("Glow", LayoutRect.At(Alignment.Center),
            new Image { Sprite = Content.Art("paint-glow"), TakesPointers = false });
        // Only the selection turns the glow on, so a new pot starts without it.
        glow.Active = false;
        body.Add("Pot", LayoutRect.Fill(), glass);
        body.Add(value.SceneObject);
        var closed = body.Add("Closed", LayoutRect.Fill(), new Image { Sprite = Content.Art("paint-done") });
        closed.Active = false;
        // The open pot, which stands behind, wobbles with it.
        var wobble = body.Add(new ClipPlayer());
        closed.Add(new TouchReaction { _sound = Content.Sound("pot"), _volume = 0.5f, _reaction = () => wobble.Play(Movements.Wobble) });
        AddSelection(body, glow);

        var button = new PressButton();
        var closing = new DeactivationVisualization
        {
            _bounceScaler = body.Add(Scaler(0.4f, 1.12f, 0.94f, 1)),
            _deactivationVisualization = closed,
            _numberObject = value.SceneObject,
            _button = button,
            _raycastImage = glass,
        };
        // A pot may be closed while it is selected, so the glow is put out here too and not only
        // when the selection ends.
        closing._bounceScaler._onScaleComplete.Add(() => glow.Active = false);
        // The root has a scaler of its own, apart from those on the body. Only the part named
        // "paint" is handed on as the image, not the whole pot, so the drawing must contain that
        // part.
        return new SceneObject("Paint", LayoutRect.At(Alignment.Center, size: _size), button, closing,
            Scaler(0.45f, 1.15f, 0.95f, 1),
            new ColoringButtonRichText
            {
                _uiText = value,
                _image = look.Get<Figure>()!.Part("paint").Get<SpriteRenderer>()!,
                _deactivationVisualization = closing,
            },
            body);
    }

    private static Label MakeValue()
    {
        var value = new Label { FontSize = 84, Color = ZoneValues.Ink, Outline = 5, OutlineColor = Color.White, TakesPointers = false };
        // The new object can be discarded because the label leads back to it: Make reaches it
        // through value.SceneObject.
        _ = new SceneObject("Value", ValuePlace, value);
        return value;
    }

    private static void AddSelection(SceneObject body, SceneObject glow)
    {
        // The start scaler ends at 1.12, so a selected pot stays larger than its neighbours until
        // the end scaler brings it back to 1.
        var selection = new ScaleSelectedVisualization { _startScaler = Scaler(0.3f, 1.2f, 1.12f), _endScaler = Scaler(0.2f, 1) };
        selection._startScalerEvent.Add(() => glow.Active = true);
        selection._endScalerEvent.Add(() => glow.Active = false);
        body.Add(selection._startScaler);
        body.Add(selection._endScaler);
        body.Add(selection);
    }

    /// <summary>
    /// Each number becomes an even scale in both directions: 1.12, 0.94, 1 gives (1.12, 1.12),
    /// (0.94, 0.94), (1, 1). The caller still has to add the scaler to an object.
    /// </summary>
    private static BounceScaler Scaler(float seconds, params float[] scales) => new()
    {
        _scaleData = new ScaleData
        {
            _scales = [.. scales.Select(static scale => (Vector2)(scale, scale))],
            _duration = seconds,
            _easeType = Ease.InOutSine,
        },
    };
}
