namespace Playhouse.Shell;

/// <summary>A row of icons. From six on it goes round.</summary>
public sealed class AdPanel : AdRow
{
    /// <summary>Broader pictures have room for <see cref="_spacingForPhone"/>.</summary>
    private const float TabletAspect = 1.4f;

    private const int FullRow = 5;

    internal LineLayout _layoutGroup = null!;

    /// <summary>The camera whose shape counts; by default the scene's main one.</summary>
    internal Camera? _camera;
    internal float _spacingForTablets = 180;
    internal float _spacingForPhone = 280;

    protected override void OnShow()
    {
        base.OnShow();
        ConfigureScroll();
    }

    protected override void ConfigureScroll()
    {
        _scrollRect.Enabled = IconCount >= FullRow;
        SetScrolling(IconCount > FullRow);
        if (IconCount is > 0 and < FullRow)
            _layoutGroup.Spacing = (_camera ?? Camera.Main)?.Aspect < TabletAspect ? _spacingForTablets : _spacingForPhone;
    }
}
