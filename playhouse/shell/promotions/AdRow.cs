using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>All promoted apps side by side, each with a picture to tap.</summary>
public abstract class AdRow : AdComponentBase
{
    /// <summary>All that comes and goes; there only with an app to show.</summary>
    internal LayoutRect _content = null!;
    internal UiGroup _group = null!;
    internal ScrollView _scrollRect = null!;
    internal UiScrollBase _scroll = null!;

    /// <summary>The arrows, which are there only while the row scrolls.</summary>
    internal SceneObject _arrows = null!;

    /// <summary>The note that stands there until there is an app to show.</summary>
    internal SceneObject _note = null!;

    /// <summary>Makes an <see cref="AdPanelIcon"/>.</summary>
    internal Template _iconTemplate = null!;
    internal Vector2 _hideContentPosition = (0, -2048);
    internal float _durationTween = 0.3f;
    internal readonly SceneEvent _onHide = new();

    private readonly List<AdPanelIcon> _icons = [];
    private Tween? _move;
    private Tween? _fade;

    protected int IconCount => _icons.Count;

    protected override void OnInit()
    {
        foreach (var container in AdContainers)
        {
            var icon = _iconTemplate.Make(_scrollRect.Content!.SceneObject).Get<AdPanelIcon>()!;
            icon.InitIcon(container, Signals.Get<OpenAppStore>().Dispatch);
            // An app whose picture didn't come would be a gap in the row.
            if (icon.HasPicture)
                _icons.Add(icon);
            else
                icon.SceneObject.DestroyNow();
        }
        _note.Active = _icons.Count == 0;
        _content.SceneObject.Active = _icons.Count > 0;
        ConfigureScroll();
    }

    protected override void OnShow()
    {
        SceneObject.Active = true;
        Move(Vector2.Zero);
        Fade(1);
    }

    protected override void OnHide()
    {
        Move(_hideContentPosition).OnDone(_onHide.Raise);
        Fade(0);
    }

    /// <summary>Few apps fit in and stand still.</summary>
    protected abstract void ConfigureScroll();

    protected void SetScrolling(bool scrolls)
    {
        _arrows.Active = scrolls;
        if (!scrolls)
            return;
        _scroll.Init();
        _scrollRect.CenterOn(_scroll.Items[_scroll.CurrentId]);
    }

    private Tween Move(Vector2 position)
    {
        _move?.Kill();
        return _move = _content.MoveLocalTo(position, _durationTween).InRealTime();
    }

    private void Fade(float alpha)
    {
        _fade?.Kill();
        _fade = _group.FadeTo(alpha, _durationTween).InRealTime();
    }
}
