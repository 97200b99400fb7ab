namespace Stage;

// What it shows.
public sealed partial class InputField
{
    private const char Dot = '\u2022';
    private const float BlinkSeconds = 0.53f;

    private readonly CaretPlaces _places = new();
    private float _scroll;
    private float _blinkStart;

    /// <summary>Shows what was typed. Where that is too long it moves, and a <see cref="ClipRect"/> around it cuts it off.</summary>
    public Label? Display { get; set; }

    /// <summary>Seen while nothing is typed.</summary>
    public SceneObject? Placeholder { get; set; }

    /// <summary>Blinks where the next letter will stand. It has to be anchored to the left side of the <see cref="Display"/>.</summary>
    public LayoutRect? Caret { get; set; }

    /// <summary>Stretched over what is selected. Anchored like the <see cref="Caret"/>.</summary>
    public LayoutRect? Selection { get; set; }

    /// <summary>Seen only while it has the focus.</summary>
    public SceneObject? Mark { get; set; }

    internal void Blink()
    {
        var isOn = (Clock.UnscaledTime - _blinkStart) % (BlinkSeconds * 2) < BlinkSeconds;
        Caret.Alive()?.SceneObject.Active = isOn && ThisDevice.HasFocus;
    }

    private void ShowText()
    {
        if (!IsAttached || !IsAwake)
            return;
        var text = Text.Insert(_typed.Caret, _composition);
        if (Placeholder.Alive() is { } placeholder)
            placeholder.Active = text == "";
        if (Display.Alive() is not { } display)
            return;
        display.ReadsMarkup = false;
        display.Text = IsPassword ? new string(Dot, text.Length) : text;
        display.FindCarets(_places);
        ShowCaret();
    }

    /// <summary>What is still composed is marked like a selection.</summary>
    private void ShowCaret()
    {
        _blinkStart = Clock.UnscaledTime;
        var caret = _places[_typed.Caret + _composition.Length];
        if (Caret.Alive() is { } line)
        {
            line.AnchoredPosition = line.AnchoredPosition with { X = caret };
            line.SceneObject.Active = HasFocus;
        }
        if (Selection.Alive() is { } selection)
        {
            var other = _places[_composition == "" ? _typed.Anchor : _typed.Caret];
            selection.AnchoredPosition = selection.AnchoredPosition with { X = MathF.Min(caret, other) };
            selection.Size = selection.Size with { X = MathF.Abs(caret - other) };
            selection.SceneObject.Active = HasFocus;
        }
        if (Display.Alive() is { } display)
            ScrollTo(caret, display.Rect);
    }

    /// <summary>Without the focus it shows its beginning.</summary>
    private void ScrollTo(float caret, LayoutRect display)
    {
        var room = display.Size.X - (Caret?.Size.X ?? 0);
        var scroll = HasFocus ? Calc.Clamp(_scroll, caret - room, caret) : 0;
        // Letters that were deleted leave no gap at the end.
        scroll = Calc.Clamp(scroll, 0, MathF.Max(0, _places.End - room));
        display.AnchoredPosition -= (scroll - _scroll, 0);
        _scroll = scroll;
    }
}
