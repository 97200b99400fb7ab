namespace Playhouse.Games.ColoringByTask;

/// <summary>A picture in the menu: white, or colored once the child has painted it to its end.</summary>
internal sealed class ColoringMenuItemVisualization : Component
{
    internal Image? _spriteRenderer;

    /// <summary>Permits when the picture has been painted.</summary>
    internal PrefsFilter _prefsFilter = null!;

    /// <summary>The name of a drawing, with its pack.</summary>
    internal string _defaultSpriteReference = "";

    /// <summary>Angle in degrees that is added to that of the frame.</summary>
    internal float _defaultSpriteRotation;
    internal string _coloredSpriteReference = "";
    internal float _coloredSpriteRotation;

    private ContentLoad? _defaultSpriteLoadOperation;
    private ContentLoad? _coloredSpriteLoadOperation;
    private float _startAngle;

    protected override void OnWake() => _startAngle = _spriteRenderer?.Transform.Angle ?? 0;

    protected override void OnDestroy()
    {
        _defaultSpriteLoadOperation.ReleaseIfValid();
        _coloredSpriteLoadOperation.ReleaseIfValid();
    }

    public void SetState()
    {
        if (_prefsFilter.IsPermitted())
        {
            SetColoredSpriteRotation();
            SetColoredSprite();
        }
        else
        {
            SetDefaultSpriteRotation();
            SetDefaultSprite();
        }
    }

    public void SetDefaultSprite() => Show(_defaultSpriteReference, ref _defaultSpriteLoadOperation);

    public void SetColoredSprite() => Show(_coloredSpriteReference, ref _coloredSpriteLoadOperation);

    public void SetDefaultSpriteRotation() => SetSpriteRotation(_defaultSpriteRotation);

    public void SetColoredSpriteRotation() => SetSpriteRotation(_coloredSpriteRotation);

    public void SetSpriteRotation(float degrees)
    {
        if (_spriteRenderer.Alive() is { } picture)
            picture.Transform.Angle = _startAngle + degrees;
    }

    /// <summary>Takes the first filter on this object or below it.</summary>
    public void SetPrefsFilter() => _prefsFilter = SceneObject.GetBelow<PrefsFilter>()!;

    private void Show(string reference, ref ContentLoad? operation)
    {
        operation.ReleaseIfValid();
        operation = Content.Load(reference);
        ShowOnceLoaded(reference, operation).Forget();
    }

    private async Task ShowOnceLoaded(string reference, ContentLoad operation)
    {
        await operation;
        if (operation is { Valid: true, Failed: false } && _spriteRenderer.Alive() is { } picture)
            picture.Sprite = Content.Art(reference);
    }
}
