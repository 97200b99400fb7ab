using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringBook;

/// <summary>The sheets of one section, before its backdrop and among its decorations.</summary>
internal sealed class SectionOfPages : Component
{
    /// <summary>Each child is a slot with an <see cref="IconButtonController"/> in it.</summary>
    internal LayoutRect pagesContainer = null!;

    /// <summary>Background color of the camera.</summary>
    internal Color color;

    /// <summary>The images below <see cref="bgParent"/> are multiplied with it.</summary>
    internal Color colorBgObjects = Color.White;
    internal SceneObject bgParent = null!;
    internal BackgroundObjectsAnimation bgObject = null!;
    internal string? _sceneForLoading;

    /// <summary>Seconds before the first sheet pops in.</summary>
    private const float ShowDelay = 0.5f;

    /// <summary>Seconds over which the starts of all sheets are spread.</summary>
    private const float ShowSpread = 0.5f;

    /// <summary>The delay for a child who comes back from a page, in which the lines and paintings of the sheets arrive.</summary>
    private const float ReturnDelay = 0.2f;
    private const float ReturnSpread = 0.2f;
    private const float ShowSeconds = 0.3f;
    private const float HideSeconds = 0.4f;

    private LayoutRect[] _childTransforms = [];
    private IconButtonController[] _iconButtonControllers = [];
    private Image[] _bgPaintedObjects = [];
    private bool _isInit;

    /// <summary>Whether every sheet shows a painting.</summary>
    public bool IsPainted => Array.TrueForAll(_iconButtonControllers, static icon => icon.IsPainted);

    /// <summary>Prepares the sheets. Later calls do nothing.</summary>
    public void Init()
    {
        if (_isInit)
            return;
        _isInit = true;
        _childTransforms = [.. pagesContainer.Children.Cast<LayoutRect>()];
        _iconButtonControllers = [.. _childTransforms.Select(slot => slot.SceneObject.GetBelow<IconButtonController>(Search.All)!)];
        _bgPaintedObjects = [.. bgParent.GetAllBelow<Image>(Search.All)];
        foreach (var (slot, icon) in _childTransforms.Zip(_iconButtonControllers))
        {
            icon.SetLoadingScene(_sceneForLoading);
            slot.SceneObject.Active = false;
        }
    }

    /// <summary>The sheets pop in one after the other, and can be tapped from then on.</summary>
    public void ShowChildTransforms()
    {
        Init();
        bgParent.Active = bgObject.SceneObject.Active = true;
        bgObject.OnAnimationObjects();
        ShowSheets(ShowDelay, ShowSpread);
    }

    /// <summary>Shows everything at once except the sheets, which pop in quickly.</summary>
    public void SkipEntrance()
    {
        bgObject.SkipSlide();
        foreach (var image in _bgPaintedObjects)
            Tweens.Finish(image);
        ShowSheets(ReturnDelay, ReturnSpread);
    }

    /// <summary>Backdrop and decorations need longer to go than the sheets: they end with the section's own object.</summary>
    public void HideChildTransforms()
    {
        bgObject.OnDisableAnimation();
        foreach (var (slot, icon) in _childTransforms.Zip(_iconButtonControllers))
        {
            Tweens.Kill(slot);
            icon.CanTap = false;
            slot.ScaleTo(0, HideSeconds).Ease(Ease.InBack).OnDone(() => slot.SceneObject.Active = false);
        }
    }

    public void ToggleBgObject(float alpha, float duration)
    {
        foreach (var image in _bgPaintedObjects)
        {
            Tweens.Kill(image);
            image.FadeTo(alpha, duration);
        }
    }

    /// <summary>Colors the pictures and makes them invisible until the next <see cref="ToggleBgObject"/>.</summary>
    public void PaintBgObject(Color color)
    {
        foreach (var image in _bgPaintedObjects)
            image.Color = color.WithAlpha(0);
    }

    private void ShowSheets(float delay, float spread)
    {
        foreach (var (i, slot) in _childTransforms.Index())
        {
            var icon = _iconButtonControllers[i];
            Tweens.Kill(slot);
            slot.Scale = Vector3.Zero;
            icon.CanTap = false;
            slot.SceneObject.Active = true;
            slot.ScaleTo(1, ShowSeconds).Ease(Ease.OutBack).Delay(delay + spread * i / _childTransforms.Length)
                .OnDone(() => icon.CanTap = true);
        }
    }
}
