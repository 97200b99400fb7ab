namespace Playhouse.Books;

// The text itself, and the window in which it shows.
public sealed partial class UITextComponent
{
    /// <summary>Units of the book for a pixel of the box.</summary>
    private const float Pixel = 0.041f;

    /// <summary>How quickly letters fade at an edge of the window, for half the screen: softly where the text goes on behind it.</summary>
    private const float SoftEdge = 15;
    private const float SharpEdge = 1000;

    /// <summary>Units by which the text may overlap an edge and still count as ending there.</summary>
    private const float Tolerance = 0.05f;

    private static readonly NameId _textClipRect = "_TextClipRect";
    private static readonly NameId _angle = "_Angle";
    private static readonly NameId _clipFade = "_ClipFade";

    /// <summary>The size of letters that the reader has chosen, in pixels of the box.</summary>
    internal int customFontSize;

    private Label _label = null!;
    private float _textHeight;

    /// <summary>How far the text is moved up, in units.</summary>
    private float _offset;

    /// <summary>How sharply letters end at the left, bottom, right and top edge of the window.</summary>
    private Vector4 _fade;

    private int _pose;
    private int _view;

    public override int RendererSortingOrder
    {
        get => base.RendererSortingOrder;
        set => base.RendererSortingOrder = _label.Order = value;
    }

    private Vector4 WantedFade => (
        SharpEdge, _textHeight - _offset > _mode.extents.Y * Pixel + Tolerance ? SoftEdge : SharpEdge,
        SharpEdge, _offset > Tolerance ? SoftEdge : SharpEdge);

    /// <summary>Shows the scroll bars if there is something to scroll.</summary>
    internal void UpdateScrollButtons()
    {
        scrollButton?.ShowBar(Overflow > 0);
        expandedScrollButton?.ShowBar(Overflow > 0);
    }

    private protected override void ShowProgress(float progress)
    {
        var shown = BookMath.Stretch(progress, 1, 1 / 3f);
        _offset = shown * Overflow;
        scrollButton?.SetProgress(shown);
        expandedScrollButton?.SetProgress(shown);
    }

    private void SetText(int fontSize)
    {
        _label.FontSize = customFontSize = fontSize >= 1 ? fontSize : _mode.fontSize;
        _label.Rect.Size = _mode.extents;
        _textHeight = _mode.HasText && _label.Lines is [.., var last] ? (last.Baseline + last.Descent) * Pixel : 0;
        Overflow = _mode.HasText ? MathF.Max(_textHeight - _mode.extents.Y * Pixel, 0) : 0;
        ShowText();
        SetProgress(Progress);
        UpdateScrollButtons();
    }

    private void ShowText()
    {
        _label.Enabled = meshRenderer!.Enabled && _mode.HasText;
        _label.Color = _color.WithAlpha(color.A / 255f);
    }

    /// <summary>Puts the letters where they have been scrolled, and shows them only in their window.</summary>
    private void Place()
    {
        var corner = _mode.TextPosition + new Vector2(-_mode.extents.X, _mode.extents.Y) / 2;
        _label.Transform.LocalPosition = corner * Pixel + (0, _offset);
        // It may have got copies of its own.
        var letters = Materials[1];
        _label.Material = letters;
        if (node?.scene.sceneCamera?.renderCamera is not { } camera)
            return;
        // At rest they stand on whole pixels, so that they are sharp.
        if (!(Transform.ChangedSince(ref _pose) | camera.Transform.ChangedSince(ref _view)))
            _label.Transform.Position = camera.ToWorld(Rounded(camera.ToScreen(_label.Transform.Position)), _label.Transform.Position.Z);
        var middle = Transform.ToWorld(_mode.TextPosition * Pixel);
        var half = (Vector3)(_mode.extents * (MathF.Abs(Transform.WorldScale.X) * Pixel / 2));
        var (low, high) = (camera.ToViewport(middle - half) * 2, camera.ToViewport(middle + half) * 2);
        letters.SetVector(_textClipRect, (low.X - 1, low.Y - 1, high.X - 1, high.Y - 1));
        letters.SetNumber(_angle, -Transform.Angles.Z);
        _fade += (WantedFade - _fade) * Calc.Clamp01(Clock.FrameTime * 25);
        letters.SetVector(_clipFade, _fade);
    }

    private static Vector2 Rounded(Vector2 point) => (MathF.Round(point.X), MathF.Round(point.Y));
}
