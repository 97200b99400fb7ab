namespace Stage;

/// <summary>
/// A line that is typed with the keyboard. A press gives it the focus, and then all keys go to it; Tab leads to the other fields of its
/// canvas.
/// </summary>
public sealed class InputField : InterfaceControl, IDrag
{
    private const char Dot = '\u2022';
    private const float BlinkSeconds = 0.53f;

    private readonly TypedText _typed = new();
    private readonly CaretPlaces _places = new();
    private string _composition = "";
    private float _scroll;
    private float _blinkStart;

    /// <summary>What was typed.</summary>
    public string Text
    {
        get => _typed.Text;
        set => Change(() => _typed.Set(value));
    }

    /// <summary>In characters; what is longer is cut off.</summary>
    public int MaxLength
    {
        get => _typed.MaxLength;
        set
        {
            _typed.MaxLength = value;
            Text = Text;
        }
    }

    /// <summary>Shows dots in place of the letters, and lets nobody copy them.</summary>
    public bool IsPassword
    {
        get;
        set
        {
            field = value;
            ShowText();
        }
    }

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

    /// <summary>Raised with every letter.</summary>
    public SceneEvent<string> Changed { get; set; } = new();

    /// <summary>Enter was pressed in it.</summary>
    public SceneEvent Submitted { get; set; } = new();

    public bool HasFocus => IsAttached && SceneObject.Host.Keyboard.Focused == this;

    internal Rect PlaceInPicture
    {
        get
        {
            var bounds = SceneObject.Rect.WorldBounds;
            if (SceneObject.GetAbove<Canvas>()?.Root is { IsOverlay: true } || Camera.Main is not { } camera)
                return Rect.Between(bounds.Min, bounds.Max);
            return Rect.Between(camera.ToScreen(bounds.Min), camera.ToScreen(bounds.Max));
        }
    }

    /// <summary>All keys go to it from now on. Does nothing while it is switched off.</summary>
    public void Focus()
    {
        if (IsOpen)
            SceneObject.Host.Keyboard.Focus(this);
    }

    /// <summary>Nobody types any more, if it was here.</summary>
    public void Unfocus()
    {
        if (HasFocus)
            SceneObject.Host.Keyboard.Focus(null);
    }

    public void SelectAll()
    {
        _typed.SelectAll();
        ShowText();
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Focus();
        MoveCaret(pointer, selects: false);
    }

    public void OnDrag(PointerEvent pointer) => MoveCaret(pointer, selects: true);

    internal override void Enter()
    {
        base.Enter();
        FocusChanged();
    }

    internal override void Leave()
    {
        Unfocus();
        base.Leave();
    }

    internal void FocusChanged()
    {
        _composition = "";
        if (Mark.Alive() is { } mark)
            mark.Active = HasFocus;
        ShowText();
    }

    internal void Take(KeyInput input)
    {
        if (input.Kind == KeyInputKind.Composition)
        {
            _composition = input.Text;
            ShowText();
        }
        else if (input.Kind == KeyInputKind.Text || _composition == "")
        {
            _composition = "";
            Change(() => Edit(input));
            if (input.Kind == KeyInputKind.Enter)
                Submitted.Raise();
        }
    }

    internal void Blink()
    {
        var isOn = (Clock.UnscaledTime - _blinkStart) % (BlinkSeconds * 2) < BlinkSeconds;
        Caret.Alive()?.SceneObject.Active = isOn && ThisDevice.HasFocus;
    }

    private void Edit(KeyInput input)
    {
        switch (input.Kind)
        {
            case KeyInputKind.Text: _typed.Insert(input.Text); break;
            case KeyInputKind.Left: _typed.MoveLeft(input.Selects); break;
            case KeyInputKind.Right: _typed.MoveRight(input.Selects); break;
            case KeyInputKind.Home: _typed.MoveTo(0, input.Selects); break;
            case KeyInputKind.End: _typed.MoveTo(Text.Length, input.Selects); break;
            case KeyInputKind.Backspace: _typed.DeleteBefore(); break;
            case KeyInputKind.Delete: _typed.DeleteBehind(); break;
            case KeyInputKind.SelectAll: _typed.SelectAll(); break;
            case KeyInputKind.Copy: Copy(); break;
            case KeyInputKind.Cut when Copy(): _typed.Insert(""); break;
            case KeyInputKind.Paste: _typed.Insert(SceneObject.Host.Window.Clipboard); break;
        }
    }

    private bool Copy()
    {
        if (IsPassword || _typed.Selected == "")
            return false;
        SceneObject.Host.Window.Clipboard = _typed.Selected;
        return true;
    }

    private void Change(Action edit)
    {
        var before = Text;
        edit();
        ShowText();
        if (Text != before)
            Changed.Raise(Text);
    }

    private void MoveCaret(PointerEvent pointer, bool selects)
    {
        if (!HasFocus || Display == null || !Display.Rect.PointUnder(pointer, out var point))
            return;
        _typed.MoveTo(_places.Nearest(point.X - Display.Rect.Shape.X), selects);
        ShowCaret();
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
        display.ReadsMarks = false;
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
